/** The active programs and modules of the staff member's own editions, as options. They fill in as they arrive. */
import { useMemo } from 'react';
import { orderBy, type Query, query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import type { ModuleRecord, ProgramRecord } from '@/core/data/records/catalogue';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { inWriting } from '@/core/data/storedValues';
import type { Option } from '@/features/editors/options';

/** "(priority) Focus", ordered by program, or "Focus (priority)", ordered by title. */
const MODULE_FORMS = {
  byProgram: {
    order: ['category', 'text'],
    label: ({ category, text }: ModuleRecord) => `(${inWriting(category)}) ${inWriting(text)}`,
  },
  byTitle: {
    order: ['text'],
    label: ({ category, text }: ModuleRecord) =>
      category ? `${inWriting(text)} (${inWriting(category)})` : inWriting(text),
  },
};

/**
 * Stands outside the hook so that it stays the same function between renders, on which the
 * `useMemo` in `useOwnOptions` depends.
 */
const titleOf = ({ text }: ProgramRecord) => inWriting(text);

export function useProgramOptions(): Option<string>[] {
  return useOwnOptions(useGateway().leadershipCategories(), ['text'], titleOf);
}

/**
 * The form picks the query's order together with the label, so the list is sorted by what its
 * labels begin with.
 */
export function useModuleOptions(form: keyof typeof MODULE_FORMS = 'byProgram'): Option<string>[] {
  const { order, label } = MODULE_FORMS[form];
  return useOwnOptions(useGateway().leadershipQualities(), order, label);
}

/** The active modules of one program, whichever edition they belong to. */
export function useModuleOptionsOf(program: string): Option<string>[] {
  // The program is compared here and not in the query, so this shares its query with the
  // "byProgram" form above. The result is a new array on each render.
  const { order, label } = MODULE_FORMS.byProgram;
  return useActive(useGateway().leadershipQualities(), order)
    .filter(({ category }) => category === program)
    .map((module) => ({ value: module.value, text: label(module) }));
}

/**
 * Firestore leaves out records that lack a field they are ordered by: with `category` and `text`,
 * a module without a category is missing from the options.
 */
const useActive = <T>(collection: Query<T>, order: string[]) =>
  useQuery(query(collection, where('active', '==', true), ...order.map((field) => orderBy(field)))).data;

function useOwnOptions<T extends ProgramRecord | ModuleRecord>(
  collection: Query<T>,
  order: string[],
  label: (record: T) => string,
) {
  // While `programs` is undefined no record passes the filter, so the options are empty and not
  // those of all editions.
  const { programs } = useSessionUser();
  const data = useActive(collection, order);
  return useMemo(
    () =>
      data
        .filter(({ program }) => programs?.includes(program))
        .map((record) => ({ value: record.value, text: label(record) })),
    [data, programs, label],
  );
}
