import type { ProgramEntry } from '@/core/data/catalogue/entries';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { batch, documentIn, serverTimestamp } from '@/core/data/gateway/database';
import { isSignedInAs } from '@/core/data/gateway/isSignedInAs';
import { inBackground } from '@/core/data/inBackground';
import type { Person } from '@/core/data/records/user';
import { storedBigFive } from '@/core/data/traits';
import { noteChoice } from '@/features/diary/noteChoice';
import { offeredVision } from '../model/offeredVision';
import { writePlan } from '../model/writePlan';
import type { Recommendation } from './recommendPrograms';

/** Notes the pick and the scores behind it. Only a newcomer's plan changes by that; others go on to choose a module. */
export function pickProgram(
  gateway: FirebaseGateway,
  user: Person,
  { question, scores = {} }: Recommendation,
  program: ProgramEntry,
): void {
  // A coach who picks for a client leaves no trace in her records, only the module that he goes on to choose.
  if (!isSignedInAs(gateway, user.uid)) return;
  const answer = `${program.text}. ${program.answerQuestionInterest}`;
  noteChoice(gateway, user, {
    answer,
    question,
    utteranceClass: 'utter_ask_challenges',
    category: 'onboarding',
  });

  if (!user.onboardingDone) {
    void writePlan(gateway, user, {
      program: program.value,
      modules: program.initialLevelQuality ? [program.initialLevelQuality] : [],
      fields: {
        ctaText: program.explanationShort,
        ...offeredVision(user, program.answerQuestionIssueLongTerm),
      },
    });
  }

  const traits = {
    ...storedBigFive(scores),
    userId: user.uid,
    quality: 1,
    createdAt: serverTimestamp(),
  } as const;
  const stored = batch(gateway, (writes) => {
    writes.merge(gateway.personalityTrait(user.uid), { ...traits, type: 'average' });
    writes.set(documentIn(gateway.personalityTraitArchive(user.uid)), { ...traits, type: 'onboardingQuiz' });
  });
  inBackground(gateway, stored, 'pickProgram');
}

export function noteWishToBrowse(gateway: FirebaseGateway, user: Person): void {
  noteChoice(gateway, user, {
    answer: 'Show me the personal development programs, Velmo.',
    question: 'Please choose a suggested soft skill category.',
    utteranceClass: 'utter_ask_feedback',
    category: 'onboarding',
  });
}
