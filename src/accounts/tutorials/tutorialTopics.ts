import type { WithId } from '@/core/data/gateway/database';
import type { OnboardingPageRecord } from '@/core/data/records/onboardingPage';
import type { UserRecord } from '@/core/data/records/user';
import { isCoach } from '@/core/data/session/roles';

export type TutorialPage = WithId<OnboardingPageRecord>;

export interface TutorialTopic {
  title: string;
  pages: TutorialPage[];
}

const MOST_FILTER_VALUES = 30;

/** The values of `programs` under which a page is meant for this person. */
export function tutorialProgramKeys({ programs = [], hidePublicContent }: UserRecord): string[] {
  const publicEdition = programs.includes('default') && !hidePublicContent ? ['velmo'] : [];
  return [...new Set(['default', ...publicEdition, ...programs])].slice(0, MOST_FILTER_VALUES);
}

/** Groups pages by their heading, with the requested family's topic first. Team pages are for coaches. */
export function tutorialTopics(pages: TutorialPage[], family: string, user: UserRecord): TutorialTopic[] {
  const showsTeams = family === 'teams' || isCoach(user);
  const topics = new Map<string, TutorialTopic>();
  for (const page of pages) {
    if (page.badgeFamily === 'teams' && !showsTeams) continue;
    const title = page.h1 || 'Info';
    topics.set(title, { title, pages: [...(topics.get(title)?.pages ?? []), page] });
  }
  const rank = (topic: TutorialTopic) => (topic.pages.some((page) => page.badgeFamily === family) ? 0 : 1);
  return [...topics.values()].sort((a, b) => rank(a) - rank(b));
}
