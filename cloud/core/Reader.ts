import type { Timestamp } from '@/core/data/records/Timestamp';

/** A record of the app as the back end sees it: plain values, with dates for timestamps. */
export type Plain<T> = T extends Timestamp ? Date : T extends object ? { [K in keyof T]: Plain<T[K]> } : T;

export interface Found<T> {
  id: string;
  path: string;
  data: Plain<T>;
}

export interface Search {
  /** Looks into every collection of this name, at any depth. */
  group?: boolean;
  where?: [
    field: string,
    operator: '==' | '<' | '<=' | '>' | '>=' | 'in' | 'array-contains',
    value: unknown,
  ][];
  orderBy?: [field: string, direction: 'asc' | 'desc'];
  limit?: number;
}

/** Reads the database past the access rules. */
export interface Reader {
  get<T>(path: string): Plain<T> | undefined;
  query<T>(collection: string, search?: Search): Found<T>[];
}
