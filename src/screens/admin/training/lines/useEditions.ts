/*
 * Listens to the programs and modules of the user's editions and derives from them the picker
 * choices and the check on who may change a line. Both lists are cleaned into `holdings` first,
 * which the pickers and the check then share.
 */
import { useMemo } from 'react';
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import { type Query, query, where } from '@/core/data/gateway/database';
import { portionsOf } from '@/core/data/gateway/fitList';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { together } from '@/core/data/live/together';
import { useQuery } from '@/core/data/live/useQuery';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { editionChoices, editionsOf, mayChange, onOffer } from './editions';
import type { LineFields } from './Line';

/** The programs and modules of the signed-in person's editions, the pickers made of them, and the rights rule. */
export function useEditions() {
  const gateway = useGateway();
  const user = useSessionUser();
  // Firestore limits how many values an `in` filter takes, so the edition codes are split into
  // portions with one query each.
  const within = <T>(records: Query<T>) =>
    portionsOf(editionsOf(user)).map((codes) => query(records, where('program', 'in', codes)));
  const programs = useQuery(within(gateway.leadershipCategories()));
  const modules = useQuery(within(gateway.leadershipQualities()));

  // Records whose value is not a string are dropped before `stripValueVariant` reads it. The memo
  // keeps `holdings` the same object between changes, on which the memo of the pickers depends.
  const holdings = useMemo(
    () => ({
      programs: programs.data.filter(hasValue),
      modules: modules.data
        .filter(hasValue)
        .map((module) => ({ ...module, valueID: stripValueVariant(module.value) })),
    }),
    [programs.data, modules.data],
  );
  const pickers = useMemo(() => editionChoices(user, onOffer(holdings), holdings.programs), [user, holdings]);

  return {
    ...together([programs, modules]),
    holdings,
    pickers,
    mayChange: (line: LineFields) => mayChange(user, holdings, line),
  };
}

export type Editions = ReturnType<typeof useEditions>;

const hasValue = ({ value }: { value: unknown }) => typeof value === 'string';
