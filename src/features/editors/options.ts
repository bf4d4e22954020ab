import { inWriting } from '@/core/data/storedValues';

export type OptionValue = string | number | boolean;

export interface Option<Value extends OptionValue = OptionValue> {
  value: Value;
  /** Without it the value itself is shown. */
  text?: string;
  /** A multi-select cuts a long text, unless it is its end that tells the options apart. */
  isUncut?: boolean;
  /** The folding section of a multi-select in which the option stands. */
  group?: string;
}

/** A bare value stands for an option without a text. */
export type Options<Value extends OptionValue = OptionValue> = readonly (Option<Value> | Value)[];

/** Options from their texts by value: `optionsOf({ mon: 'Monday', tue: 'Tuesday' })`. */
export const optionsOf = (texts: Readonly<Record<string, string>>): Option<string>[] =>
  Object.entries(texts).map(([value, text]) => ({ value, text }));

/** The options in full, each once. */
export function listOptions<Value extends OptionValue>(options: Options<Value> = []): Option<Value>[] {
  const once = new Map<string, Option<Value>>();
  for (const given of options) {
    const option = typeof given === 'object' && given !== null ? given : { value: given };
    const key = JSON.stringify([option.group, option.value]);
    if (!once.has(key)) once.set(key, option as Option<Value>);
  }
  return [...once.values()];
}

export const textOf = ({ value, text }: Option): string => text || String(value);

export const isOffered = (options: Option[], value: unknown) =>
  options.some((option) => option.value === value);

/** How a stored value is shown. */
export const displayText = (options: Option[], value: unknown): string =>
  options.find((option) => option.value === value)?.text || inWriting(value);
