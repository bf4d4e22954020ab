import { createContext, type ReactNode, useContext } from 'react';
import type { Changes, DocumentReference } from '@/core/data/gateway/database';

/** A module's editor tells the module's program as `category`, and leaves it to the host to store it. */
type WithProgram<T> = Omit<{ category?: string }, keyof T>;

/** The record that cards show, and what happens when they save. */
export interface Binding<T> {
  /** While it is missing, no card is drawn. */
  content: T | undefined;
  /** Without it nothing is written, and the cards only report to `updateState`: see `useDraftRecord`. */
  dbUpdateLink?: DocumentReference<unknown>;
  /** False makes the cards read-only. */
  access?: boolean;
  /** The path of what the record is about, where its place may be given to another: no edit may fit that one. */
  subject?: string;
  /** Goes into each write. A function gets the field that is saved; a removed one is undefined. */
  updateExtraChange?:
    | Changes<NoInfer<T>>
    | ((change: Partial<NoInfer<T>> & WithProgram<NoInfer<T>>) => Changes<NoInfer<T>> | undefined);
  /** Follows each stored write: what was written, markers included, and the record as it is now. */
  updateState?(change: Changes<NoInfer<T>> & WithProgram<NoInfer<T>>, record: NoInfer<T>): void;
}

/** Behind the hosts' typed props, a record is just fields. */
export type AnyRecord = Record<string, unknown>;

const BindingContext = createContext<Binding<AnyRecord>>({ content: undefined });

/** Binds the cards inside it to one record. A host without a reference turns to another record by `key`. */
export function EditedRecord<T extends object>({
  children,
  ...binding
}: Binding<T> & { children: ReactNode }) {
  return <BindingContext value={binding as Binding<AnyRecord>}>{children}</BindingContext>;
}

/** A card's own props over those of the record around it. One that brings its `content` takes only `access`. */
export function useBinding<Own extends Partial<Binding<AnyRecord>>>(own: Own): Own & Binding<AnyRecord> {
  const around = useContext(BindingContext);
  const inherited = 'content' in own ? { content: undefined } : around;
  return { ...inherited, ...own, access: own.access ?? around.access };
}
