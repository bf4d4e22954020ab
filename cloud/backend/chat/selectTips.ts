import { loadModule, loadTips } from '@cloud/agents/knowledge';
import { tipsAbout } from '@cloud/agents/tipsAbout';
import type { Plain, Reader } from '@cloud/core/Reader';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import type { UserRecord } from '@/core/data/records/user';
import type { Exchange } from './exchanges';

const SELECTED_TIPS = 5;
const BY_MODULE_ALONE = 3;

/** A dialogue's `contentSelection`: the tips that fit its module and what has been said in it. */
export function selectTips(reader: Reader, dialogue: Plain<DialogueRecord>, exchanges: Exchange[]) {
  const user = reader.get<UserRecord>(`users/${dialogue.userId}`) ?? {};
  const ranked = tipsAbout(loadTips(reader, user, dialogue.userRoleFilter), {
    text: exchanges.map(({ answer }) => answer).join(' '),
    topics: exchanges.flatMap(({ reading }) => reading.topic ?? []),
    modules: loadModule(reader, user).keys,
  });
  // A module with many tips must leave room for those about what was said.
  const surplus = ranked.filter((tip) => !tip.overlap_length).slice(BY_MODULE_ALONE);
  return [...ranked.filter((tip) => !surplus.includes(tip)), ...surplus].slice(0, SELECTED_TIPS);
}
