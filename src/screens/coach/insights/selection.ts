/** What the tab "User Insights" shows. It holds names, codes and uids, never a copy of a record. */
export interface Selection {
  organisation?: string;
  /** The coach looks at the own record, in place of an organisation. */
  isMyself?: boolean;
  /** The organisation's clients have yet to arrive, and one of them to be opened. */
  awaitsClients?: boolean;
  /** The code of the open team. */
  team?: string;
  /** Whose card shows. */
  uid?: string;
  /** The team from whose list that card was opened. */
  openedFrom?: string;
  /** Staff have searched for this person, who need not be their client. */
  isSearched?: boolean;
  /** A team's card covers the person's. It is read anew with each `opening`. */
  statistics?: { code: string; opening: number };
}

export type Choice =
  | { type: 'nothing' }
  | { type: 'myself'; uid: string }
  | { type: 'organisation'; name: string }
  | { type: 'preselected'; uid: string; team: string | undefined }
  | { type: 'team'; code: string | undefined }
  | { type: 'statistics'; code: string }
  | { type: 'client'; uid: string; code: string }
  | { type: 'searched'; uid: string | undefined };

export function select(before: Selection, choice: Choice): Selection {
  const { organisation, isMyself, team, statistics } = before;
  const place = { organisation, isMyself };

  switch (choice.type) {
    case 'nothing':
      return {};
    case 'myself':
      return { isMyself: true, uid: choice.uid };
    case 'organisation':
      return { organisation: choice.name, awaitsClients: true };
    case 'preselected':
      return { ...place, uid: choice.uid, team: choice.team, openedFrom: choice.team };
    case 'team':
      return { ...place, statistics, team: choice.code };
    case 'statistics':
      return { ...before, statistics: { code: choice.code, opening: (statistics?.opening ?? 0) + 1 } };
    case 'client':
      return { ...place, team, uid: choice.uid, openedFrom: choice.code };
    case 'searched':
      return { ...place, team, uid: choice.uid, isSearched: true };
  }
}
