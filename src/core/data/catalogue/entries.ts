import type { ModuleRecord, ProgramRecord } from '../records/catalogue';

// Entries pass through the cache as JSON, which a timestamp does not survive.
type Cached<T> = Omit<T, 'createdAt'>;

export interface ProgramEntry extends Cached<ProgramRecord> {
  /** The document id. */
  cid: string;
}

export interface ModuleEntry extends Cached<ModuleRecord> {
  /** The document id. */
  qid: string;
  /** The value up to its first dot. */
  valueID: string;
  /** 0 where the record has none. */
  level: number;
}

export interface CatalogueLists {
  leadershipCategories: ProgramEntry[];
  leadershipQualities: ModuleEntry[];
}
