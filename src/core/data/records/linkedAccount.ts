/** users/{uid}/accounts/{id}: a tie to an outside service, or a request to the back end about the account. */
export interface LinkedAccountRecord {
  /** In the document "anonymous": asks the back end to take the person's address out of the record. */
  makeAnonymous?: boolean;
}
