/** shopArticles/{id} of the store "accountLinking": a voice assistant's skill that an account can be linked to. */
export interface AccountLinkItemRecord {
  active: boolean;
  store: string;
  category: string;
  /** Selects the skill's stage: live or development. */
  production: boolean;
  /** Only orders the items. */
  price: number;
  /** "alexaSkills" is the only group shown. */
  groupId?: string;
  /** The id of the skill, not of the document. */
  id?: string;
  /** The skill's client id for the login. */
  storeId?: string;
  /** Leave it empty: everybody who is signed in can read it. */
  storePwd?: string;
  imageUrl?: string;
  description?: string;
  button?: string;
}
