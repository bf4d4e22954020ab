import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { fitList } from '@/core/data/gateway/fitList';
import type { OnboardingPageRecord } from '@/core/data/records/onboardingPage';
import type { UserRecord } from '@/core/data/records/user';
import { isCoach } from '@/core/data/session/roles';

export interface TutorialTopic {
  /** The heading that its pages share or, where they have none, their family. */
  key: string;
  hasTab: boolean;
  pages: OnboardingPageRecord[];
}

const GENERAL = 'total';

/** The values of `programs` under which a page is meant for this person. */
export function tutorialProgramKeys({ programs = [], hidePublicContent }: UserRecord): string[] {
  const publicEdition = programs.includes(PUBLIC_EDITION) && !hidePublicContent ? ['velmo'] : [];
  return fitList([...new Set(['default', ...publicEdition, ...programs])]);
}

const keyOf = ({ h1, badgeFamily }: OnboardingPageRecord) =>
  badgeFamily?.length === 1 ? GENERAL : h1 || badgeFamily || GENERAL;

/** Groups pages by their heading, and finds the topic to start on. Team topics have a tab only for coaches. */
export function tutorialTopics(
  pages: OnboardingPageRecord[],
  requested: string | undefined,
  user: UserRecord,
) {
  const family = requested && requested.length > 2 ? requested : GENERAL;
  const showsTeams = family === 'teams' || isCoach(user);
  const isListed = (page: OnboardingPageRecord) =>
    keyOf(page) === page.h1 && page.h1.length > 2 && (showsTeams || page.badgeFamily !== 'teams');

  const topics = [...new Set(pages.map(keyOf))].map((key): TutorialTopic => {
    const own = pages.filter((page) => keyOf(page) === key);
    return { key, hasTab: own.some(isListed), pages: own };
  });
  const tabs = topics.filter((topic) => topic.hasTab);

  const topicOf = (wanted: string) => {
    const titled = pages.find((page) => page.badgeFamily === wanted && keyOf(page) !== wanted);
    return topics.find(({ key }) => key === (titled ? keyOf(titled) : wanted));
  };
  return { tabs, first: topicOf(family) ?? topicOf(GENERAL) ?? tabs[0] };
}
