import type { OnboardingPageRecord } from '@/core/data/records/onboardingPage';
import type { DefaultSet } from '@/core/data/records/signupCode';
import { LIFE_STAGES } from '@/core/data/user/lifeStages';

interface Answer {
  value: string;
  label: string;
}

/** The page with the edition's own sentences, where it has some for it. */
export function brandedPage(page: OnboardingPageRecord, { programIntro }: DefaultSet): OnboardingPageRecord {
  const sentences = page.id && page.id.length > 2 ? programIntro?.[page.id] : undefined;
  if (!sentences?.length) return page;
  const [h3, h4, h5, h6] = sentences;
  return { ...page, h3, h4, h5, h6 };
}

/** The answers that a page offers. An edition with its own names for the life stages offers only those it names. */
export function answersOf(page: OnboardingPageRecord, { programLifeStages }: DefaultSet): Answer[] {
  if (!page.buttonConfirm1) return [{ value: 'Okay', label: 'Okay' }];
  if (page.buttonLandingPage) return [];

  return stockAnswers(page).flatMap((answer) => {
    const stage = LIFE_STAGES.find((row) => row.stage === answer.value)?.stage;
    if (!stage || !programLifeStages) return answer;
    const labels = programLifeStages[stage];
    return labels ? { ...answer, label: labels[0] || answer.label } : [];
  });
}

function stockAnswers({
  buttonConfirm1,
  buttonConfirm2,
  buttonConfirm3,
  buttonConfirm4,
}: OnboardingPageRecord) {
  const answer = (value?: string, label = value): Answer[] => (value && label ? [{ value, label }] : []);
  // A page has room for four answers, so the fifth life stage comes along with "Student".
  const first =
    buttonConfirm1 === 'Student'
      ? [...answer('Teenager', 'Youngster'), ...answer('Student', 'College/Uni Student')]
      : answer(buttonConfirm1);
  const last = buttonConfirm4 === 'Executive' ? answer('Executive', 'Leader') : answer(buttonConfirm4);
  return [...first, ...answer(buttonConfirm2), ...answer(buttonConfirm3), ...last];
}
