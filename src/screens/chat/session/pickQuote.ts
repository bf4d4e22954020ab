import type { SelectedContent } from '@/core/data/records/content';
import type { UserRecord } from '@/core/data/records/user';
import { countsAsFilled } from '@/core/data/storedText';
import { pickOne } from '@/core/platform/chance';

export interface Quote {
  text: string;
  title: string;
  source: string;
}

/** A sentence of the two best tips that was not shown yet; else the person's own vision, if there is one. */
export function pickQuote(
  tips: Partial<SelectedContent>[],
  shown: string[],
  user: UserRecord,
): Quote | undefined {
  const bestTips = tips[0]?.explanation?.length ? tips.slice(0, 2) : [];
  for (const { explanation = [], title = '', source = '' } of bestTips) {
    const text = pickOne(explanation.filter((sentence) => !shown.includes(sentence)));
    if (text) return { text, title, source: countsAsFilled(source) ? source : '' };
  }
  if (!user.achievementGoal) return undefined;
  const source = user.achievementSelf?.text ?? '';
  return { text: user.achievementGoal, title: source ? 'Future-Self' : 'North Star Goal', source };
}
