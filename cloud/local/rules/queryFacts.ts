// Rules are no filters: a query is admitted only if its own filters prove the condition for every document
// that it could return. So the condition is judged against a document of which only these facts are known.
// Everything else fails to evaluate, and a failure refuses unless the other side of && or || decides.

import { NAME_FIELD, parseFieldPath } from '../firestore/fields/fieldPaths';
import type { Condition } from '../firestore/query/alternatives';
import { attempt, RulesError } from './evaluation/RulesError';
import { equal, type FilteredField, identical, order, PartialMap, type RuleValue } from './evaluation/values';
import type { Comparison } from './syntax/tree';
import { fromStored } from './toRuleValue';

interface Fact {
  operator: Condition['operator'];
  value: RuleValue;
}

type Side = 'below' | 'at' | 'above';

/** Where x may lie, seen from a point, if `x OPERATOR point` holds. */
const SIDES: Record<Comparison, Side[]> = {
  '<': ['below'],
  '<=': ['below', 'at'],
  '==': ['at'],
  '>=': ['at', 'above'],
  '>': ['above'],
  '!=': ['below', 'above'],
};

/** What one alternative of a query says of every document it finds. */
export function queryFacts(conditions: Condition[]): { data: PartialMap; name?: string } {
  const data = new PartialMap();
  for (const field of new Set(conditions.map((condition) => condition.field))) {
    if (field === NAME_FIELD) continue;
    const facts = conditions
      .filter((condition) => condition.field === field)
      .map(({ operator, value }) => ({ operator, value: fromStored(value) }));
    setKnown(data, parseFieldPath(field), knownValue(facts));
  }
  const name = conditions.find(({ field, operator }) => field === NAME_FIELD && operator === '==');
  return { data, name: name?.value.referenceValue };
}

function setKnown({ known }: PartialMap, [key, ...innerKeys]: string[], value: RuleValue) {
  if (key === undefined) return;
  if (!known.has(key)) known.set(key, innerKeys.length > 0 ? new PartialMap() : value);
  const inner = known.get(key);
  if (inner instanceof PartialMap) setKnown(inner, innerKeys, value);
}

function knownValue(facts: Fact[]): RuleValue {
  const [first] = facts;
  if (facts.length === 1 && first?.operator === '==') return first.value;
  return {
    type: 'filteredField',
    // Like the service, this looks at one filter at a time.
    proves: (operator, other) => facts.some((fact) => implies(fact, operator, other)),
    provesElement: (item) =>
      facts.some((fact) => fact.operator === 'contains' && identical(fact.value, item)),
  } satisfies FilteredField;
}

/** Does `x OPERATOR other` follow from the fact about x? */
function implies(fact: Fact, operator: Comparison, other: RuleValue): boolean {
  if (fact.operator === 'contains') return false;
  // Neither a range nor "!=" lets null through.
  if (other === null && fact.operator !== '==') return operator === '!=';
  if (fact.operator === '!=') return operator === '!=' && equal(fact.value, other);

  const position = attempt(() => order(fact.value, other));
  if (position instanceof RulesError || Number.isNaN(position)) return false;
  const allowed = SIDES[fact.operator];
  if (position === 0) return allowed.every((side) => SIDES[operator].includes(side));
  const [sideOfLimit, towardsOther]: [Side, Side] = position > 0 ? ['above', 'below'] : ['below', 'above'];
  return !allowed.includes(towardsOther) && SIDES[operator].includes(sideOfLimit);
}
