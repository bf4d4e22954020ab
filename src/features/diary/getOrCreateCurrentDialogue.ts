import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import {
  batch,
  documentIn,
  getAll,
  limit,
  merge,
  query,
  serverTimestamp,
  update,
  where,
} from '@/core/data/gateway/database';
import { inBackground } from '@/core/data/inBackground';
import { SESSION_KINDS, type SessionKind } from '@/core/data/records/dialogue';
import type { Person } from '@/core/data/records/user';
import { experienceOf } from '@/core/data/user/counters';
import { isBrowser } from '@/core/platform/flavour';
import { tabLocks } from '@/core/platform/tabLocks';
import { freshSession, sessionStatus } from './sessionStatus';
import { sessionWindowStart } from './sessionWindows';

interface CurrentDialogue {
  /** The id of the dialogue. */
  currentDialogue: string;
  kind: SessionKind;
}

const pendingLookUps = new Map<string, Promise<CurrentDialogue>>();

/**
 * The dialogue that holds the session that is due. Callers who ask at the same time share one look-up, so that
 * they do not create a dialogue each. Fails when it has to ask the database and cannot.
 */
export async function getOrCreateCurrentDialogue(
  gateway: FirebaseGateway,
  user: Person,
): Promise<CurrentDialogue> {
  const { uid, currentDialogue } = user;
  const fresh = freshSession(user);
  if (currentDialogue && fresh) return { currentDialogue, kind: fresh };

  const lookUp =
    pendingLookUps.get(uid) ?? markedLookUp(gateway, user).finally(() => pendingLookUps.delete(uid));
  pendingLookUps.set(uid, lookUp);
  return lookUp;
}

/** The mark shows how the last look-up went. Nothing is decided by it: a closed page leaves it standing. */
async function markedLookUp(gateway: FirebaseGateway, user: Person) {
  const mark = `dialoguecreation_${user.uid}`;
  localStorage.setItem(mark, 'inprocess');
  try {
    const found =
      reuseDialogue(gateway, user) ?? (await oneTabAtATime(mark, () => findOrCreateDialogue(gateway, user)));
    localStorage.setItem(mark, 'ready');
    return found;
  } catch (error) {
    localStorage.removeItem(mark);
    throw error;
  }
}

/** A browser restores its tabs all at once, and each would create a dialogue. */
async function oneTabAtATime<T>(lock: string, work: () => Promise<T>): Promise<T> {
  return tabLocks()?.request(lock, work) ?? work();
}

function reuseDialogue(gateway: FirebaseGateway, user: Person): CurrentDialogue | undefined {
  const { currentDialogue } = user;
  const timing = sessionStatus(user);
  const kind = SESSION_KINDS.find((kind) => timing[`${kind}InTimeRange`]);
  if (!kind || kind !== user.phase || !currentDialogue) return undefined;

  const status = timing[`${kind}Status`];
  if (status === 'DONE') {
    const reopened = update(gateway.dialogue(currentDialogue), { status: false, extend: 'add' });
    inBackground(gateway, reopened, 'reuseDialogue');
  }
  return status === 'START' ? undefined : { currentDialogue, kind };
}

async function findOrCreateDialogue(gateway: FirebaseGateway, user: Person): Promise<CurrentDialogue> {
  const kind = sessionStatus(user).reflectionInTimeRange ? 'reflection' : 'priming';
  const [found] = await getAll(
    query(
      gateway.dialogues(),
      where('userId', '==', user.uid),
      where('dialogueType', '==', kind),
      where('createdAt', '>=', sessionWindowStart(kind, user)),
      limit(1),
    ),
  );
  if (!found) return { currentDialogue: await createDialogue(gateway, user, kind), kind };

  const remembered = update(gateway.user(user.uid), { currentDialogue: found.id, phase: kind });
  inBackground(gateway, remembered, 'findOrCreateDialogue');
  return { currentDialogue: found.id, kind };
}

/**
 * Many close the app in the middle of a chat. What they said belongs in the diary all the same, and what they promised
 * among the goals. The dialogue keeps its phase, by which staff find the chats that people leave.
 */
function concludeLeftBehind(gateway: FirebaseGateway, dialogueId: string) {
  const end = { phase: 'session_ended_earlier', dialogueEnded: true } as const;
  const concluded = merge(gateway.dialoguePostprocess(dialogueId, 'dialogueEnded'), end);
  inBackground(gateway, concluded, 'concludeLeftBehind');
}

async function createDialogue(gateway: FirebaseGateway, user: Person, kind: SessionKind) {
  const leftBehind = user.dialogueStatus === 'running' ? user.currentDialogue : undefined;
  if (leftBehind) concludeLeftBehind(gateway, leftBehind);

  const dialogue = documentIn(gateway.dialogues());
  await batch(gateway, (writes) => {
    writes.set(dialogue, {
      userId: user.uid,
      coachId: 'agent',
      createdAt: serverTimestamp(),
      dialogueType: kind,
      phase: 'created',
      status: false,
      title: '',
      lastTitle: user.lastTitle && user.lastTitle.length > 1 ? user.lastTitle : undefined,
      currentCategory: user.currentCategory ?? '',
      currentLeadershipQuality: user.currentLeadershipQuality ?? '',
      todaysLeadershipQuality: user.todaysLeadershipQuality ?? '',
      currentExplanation: '',
      xpStart: experienceOf(user),
      channel: isBrowser() ? 'browser' : 'mobile',
    });
    writes.update(gateway.user(user.uid), {
      currentDialogue: dialogue.id,
      phase: kind,
      [`${kind}SessionStartedAt`]: serverTimestamp(),
      lastEngagement: serverTimestamp(),
      ...(leftBehind && { dialogueStatus: 'ended' }),
    });
  });
  return dialogue.id;
}
