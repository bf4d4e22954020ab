import { fail } from './RulesError';
import { isNumber, type RuleValue, typeOf, type ValueTypes } from './values';

interface ParameterTypes extends ValueTypes {
  number: bigint | number;
  any: RuleValue;
}
type Parameter = keyof ParameterTypes;
type Arguments<Parameters extends Parameter[]> = {
  [Index in keyof Parameters]: ParameterTypes[Parameters[Index]];
};

export interface BuiltIn {
  name: string;
  /** Undefined if the arguments do not fit. */
  tryCall(args: RuleValue[]): RuleValue | undefined;
}

/** One signature of a function or method. The first parameter of a method is the value it is called on. */
export function builtIn<const Parameters extends Parameter[]>(
  name: string,
  parameters: Parameters,
  run: (...args: Arguments<Parameters>) => RuleValue,
): BuiltIn {
  const fit = (args: RuleValue[]): args is Arguments<Parameters> =>
    args.length === parameters.length &&
    args.every((argument, index) => accepts(parameters[index], argument));
  return { name, tryCall: (args) => (fit(args) ? run(...args) : undefined) };
}

function accepts(parameter: Parameter | undefined, argument: RuleValue): boolean {
  return (
    parameter === 'any' || (parameter === 'number' ? isNumber(argument) : parameter === typeOf(argument))
  );
}

/** Calls the signature that fits the arguments. If none does, the evaluation fails, as on the service. */
export function dispatcherOf(builtIns: BuiltIn[]) {
  const byName = new Map<string, BuiltIn[]>();
  for (const entry of builtIns) byName.set(entry.name, [...(byName.get(entry.name) ?? []), entry]);

  return (name: string, args: RuleValue[]): RuleValue => {
    for (const signature of byName.get(name) ?? []) {
      const result = signature.tryCall(args);
      if (result !== undefined) return result;
    }
    return fail(`there is no ${name}(${args.map(typeOf).join(', ')})`);
  };
}
