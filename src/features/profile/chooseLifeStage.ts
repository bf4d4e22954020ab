import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import type { LifeStage } from '@/core/data/records/signupCode';
import type { Person } from '@/core/data/records/user';
import { LIFE_STAGES } from '@/core/data/user/lifeStages';
import { changeProfile } from './changeProfile';

/** What the choice says: in the person's own words, or as a coach would describe a client. */
export function lifeStageSentence(stage: LifeStage, byCoach = false): string {
  const sentence = LIFE_STAGES.find((row) => row.stage === stage)?.sentence ?? stage;
  return byCoach ? sentence : `I am a ${sentence}`;
}

/** The stage takes the place of any earlier one; the other answers of the welcome chat stay. */
export function chooseLifeStage(gateway: FirebaseGateway, user: Person, stage: LifeStage, byCoach = false) {
  const isStage = (answer: string) => LIFE_STAGES.some((row) => row.stage === answer);
  const otherAnswers = user.onboardingResponses?.filter((answer) => !isStage(answer)) ?? [];
  const statement = {
    question: 'What is your current role or stage in your life?',
    answer: lifeStageSentence(stage),
    utteranceClass: 'utter_ask_job',
  };
  return changeProfile(gateway, user, {
    fields: { onboardingResponses: [...otherAnswers, stage] },
    statement: byCoach ? undefined : statement,
  });
}
