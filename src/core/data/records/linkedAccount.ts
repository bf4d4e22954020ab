import type { Timestamp } from './Timestamp';

/** users/{uid}/accounts/{id}: a tie to an outside service, or a request to the back end about the account. */
export interface LinkedAccountRecord {
  category?: 'alexa' | 'plenta';
  userId?: string;
  createdAt?: Timestamp;
  status?: 'REQUEST';
  /** In the document "plenta": the name for the account at the assessment partner. */
  username?: string;
  skillId?: string;
  /** The client id that the linking uses. */
  storeId?: string;
  stage?: 'live' | 'development';
  /** In the document "alexa": the random value that the answer to the latest request must bring back. */
  linkState?: string;
  /** The code that Amazon returned, or the one that the app issued to the voice assistant. */
  codeTempAmazon?: string;
  /** In the document "anonymous": asks the back end to take the person's address out of the record. */
  makeAnonymous?: boolean;
}
