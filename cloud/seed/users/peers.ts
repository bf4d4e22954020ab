import type { Document } from '../Document';
import { person } from '../people';
import { engagementsOf } from './insights';
import { progressOf } from './progress';
import { peerOf } from './users';

/** Ordinary people who fill the podium of Maya's program. */
export const PEERS: (ReturnType<typeof person> & { points: Record<string, number> })[] = [
  { ...person('Priya Nair', 'demo-peer-1', 'priya'), points: { focus: 260, habits: 190, strengths: 162 } },
  { ...person('Tomas Novak', 'demo-peer-2', 'tomas'), points: { focus: 245, prioritizing: 186 } },
  { ...person('Lena Fischer', 'demo-peer-3', 'lena'), points: { focus: 171, habits: 104 } },
];

export const PEER_DOCUMENTS = PEERS.flatMap(({ label, uid, email, points }): Document[] => {
  const engagements = engagementsOf(points);
  const user = peerOf({ username: label, email, engagementCounter: engagements.total?.points.points });
  return [[`users/${uid}`, user], ...progressOf(uid, user, { engagements })];
});
