import { loadModule, loadTips } from '@cloud/agents/knowledge';
import { scoreTips } from '@cloud/agents/tipsAbout';
import type { Plain, Reader } from '@cloud/core/Reader';
import dayjs from 'dayjs';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import type { UserRecord } from '@/core/data/records/user';
import type { Exchange } from './exchanges';

const SELECTED_TIPS = 5;
const BY_MODULE_ALONE = 3;
const REMEMBERED_DAYS = 14;

/** A dialogue's `contentSelection`: the tips that fit its module and what has been said in it, and are not worn out. */
export function selectTips(reader: Reader, dialogue: Plain<DialogueRecord>, exchanges: Exchange[]) {
  const user = reader.get<UserRecord>(`users/${dialogue.userId}`) ?? {};
  const freshness = freshnessOfTips(reader, dialogue);
  const ranked = scoreTips(loadTips(reader, user, dialogue.userRoleFilter), {
    text: exchanges.map(({ answer }) => answer).join(' '),
    topics: exchanges.flatMap(({ reading }) => reading.topic ?? []),
    modules: loadModule(reader, user).keys,
    program: user.currentCategory,
  })
    .map(({ tip, score }) => ({ tip, worth: score * freshness(tip.contentId) }))
    .sort((a, b) => b.worth - a.worth)
    .map(({ tip }) => tip);
  // A module with many tips must leave room for those about what was said.
  const surplus = ranked.filter((tip) => !tip.overlap_length).slice(BY_MODULE_ALONE);
  return [...ranked.filter((tip) => !surplus.includes(tip)), ...surplus].slice(0, SELECTED_TIPS);
}

/** 0 for a tip of the session before, 1 for one that no session of the last two weeks has shown. */
function freshnessOfTips(reader: Reader, { userId, createdAt = new Date() }: Plain<DialogueRecord>) {
  const earlier = reader.query<DialogueRecord>('dialogues', {
    where: [
      ['userId', '==', userId],
      ['createdAt', '>=', dayjs(createdAt).subtract(REMEMBERED_DAYS, 'day').toDate()],
      ['createdAt', '<', createdAt],
    ],
    orderBy: ['createdAt', 'asc'],
  });
  const shownAt = new Map(
    earlier.flatMap(({ data }) =>
      (data.contentSelection ?? []).map((tip) => [tip.contentId, data.createdAt] as const),
    ),
  );
  return (contentId: string) =>
    Math.min(1, dayjs(createdAt).diff(shownAt.get(contentId) ?? 0, 'day', true) / REMEMBERED_DAYS);
}
