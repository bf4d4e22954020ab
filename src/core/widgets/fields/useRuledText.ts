import { type ChangeEvent, type CompositionEvent, useRef, useState } from 'react';
import { retype } from './retype';

export interface RuledText {
  value: string;
  /** What the field makes of a typed text. Applied to its own result it changes nothing. */
  rule(typed: string, isPasted: boolean): string;
  /** The text has passed the rule; `typed` has not. */
  onChange(text: string, typed: string): void;
}

type Field = HTMLInputElement | HTMLTextAreaElement;

/**
 * Binds a text field whose text has a rule. Phones compose every word, and an input method builds its signs out of
 * letters: a text that changes meanwhile is garbled. So the field shows what is being composed, or was undone, as it
 * is. Its host always gets the text that has passed the rule.
 */
export function useRuledText({ value, rule, onChange }: RuledText) {
  const [raw, setRaw] = useState<{ typed: string; text: string }>();
  const isRetyping = useRef(false);

  function take(field: Field, isUnfinished: boolean, isPasted = false) {
    if (isRetyping.current) return;
    const typed = field.value;
    const text = rule(typed, isPasted);
    setRaw(isUnfinished ? { typed, text } : undefined);
    if (!isUnfinished) {
      isRetyping.current = true;
      retype(field, text);
      isRetyping.current = false;
    }
    onChange(text, typed);
  }

  return {
    // A host that has another text by now, such as a dictated one, wins.
    value: raw?.text === value ? raw.typed : value,
    onChange({ target, nativeEvent }: ChangeEvent<Field>) {
      const { isComposing = false, inputType = '' } = nativeEvent as InputEvent;
      take(target, isComposing || inputType.startsWith('history'), inputType === 'insertFromPaste');
    },
    onCompositionEnd: ({ target }: CompositionEvent) => take(target as Field, false),
    onBlur: () => setRaw(undefined),
  };
}
