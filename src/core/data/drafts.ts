/**
 * Texts that somebody has begun to write. They stay on the device until they are sent, and so outlast their screen, a
 * reload, and an app that the phone has ended. A sign-out removes them.
 */
export const DRAFTS_KEY = 'drafts';

/** Some are never taken up again: their goal is gone, or their day. */
const MOST_DRAFTS = 100;

const followers = new Set<() => void>();

/** Calls back whenever this page has changed a draft. Returns the function that stops it. */
export function followDrafts(follower: () => void): () => void {
  followers.add(follower);
  return () => followers.delete(follower);
}

function allDrafts(): Record<string, string> {
  try {
    return JSON.parse(localStorage.getItem(DRAFTS_KEY) ?? '{}') ?? {};
  } catch {
    return {};
  }
}

/** `subject` names the field and what the text is about, such as "chat/" with the id of the dialogue. */
const nameOf = (uid: string, subject: string) => `${uid}/${subject}`;

export const readDraft = (uid: string, subject: string): string | undefined =>
  allDrafts()[nameOf(uid, subject)];

/** Whether a text that stands in some field is one of them. */
export const isDraft = (text: string): boolean => Object.values(allDrafts()).includes(text);

/** Without a text, the draft is removed. */
export function keepDraft(uid: string, subject: string, text: string | undefined): void {
  const name = nameOf(uid, subject);
  const { [name]: before, ...others } = allDrafts();
  if (text === before) return;
  const drafts = Object.entries(text === undefined ? others : { ...others, [name]: text });
  localStorage.setItem(DRAFTS_KEY, JSON.stringify(Object.fromEntries(drafts.slice(-MOST_DRAFTS))));
  for (const follower of followers) follower();
}
