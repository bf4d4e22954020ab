/*
 * Finds the active questionnaires of a person's editions and sorts out which of them to offer as
 * tiles. The query narrows by edition in the database; category and leadership tie are then
 * checked in memory on what it found. The two questionnaires named in the settings are handled
 * apart from the rest, as a pair.
 */
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { query, where } from '@/core/data/gateway/database';
import { fitList } from '@/core/data/gateway/fitList';
import type { UserRecord } from '@/core/data/records/user';
import { settings } from '@/core/settings';
import type { Questionnaire } from './run/runRecords';

const OFFERED_CATEGORIES = ['OCEAN', 'PLENTA', 'PERMA-V', 'CUSTOM'];

/**
 * The public edition is always asked for, also when the person has no programs. The Set drops an
 * edition that is listed twice.
 */
export const questionnairesQuery = (gateway: FirebaseGateway, { programs = [] }: UserRecord) =>
  query(
    gateway.questionnaires(),
    where('active', '==', true),
    where('program', 'in', fitList([...new Set([PUBLIC_EDITION, ...programs])])),
  );

export interface OfferedQuestionnaires {
  /** Those of the person's own editions first, the test and the survey last. */
  tiles: Questionnaire[];
  /**
   * These two are set whenever they are among the offered ones, even if tiles leaves them out.
   */
  ocean?: Questionnaire;
  perma?: Questionnaire;
}

/** Which of those that the query has found are meant for this person. */
export function offeredQuestionnaires(
  found: Questionnaire[],
  { currentCategory }: UserRecord,
): OfferedQuestionnaires {
  const { oceanQuestionnaireId, permaQuestionnaireId } = settings;
  // Only public questionnaires can be ruled out here. A tie of three characters or fewer, or to
  // default, counts as none.
  const isForOtherProgram = ({ program, leadership_category: tiedTo = '' }: Questionnaire) =>
    program === PUBLIC_EDITION && tiedTo.length > 3 && tiedTo !== 'default' && tiedTo !== currentCategory;
  // An edition's questionnaire leads unless it is tied to the person's current category; then it
  // stays with the others.
  const leads = ({ program, leadership_category: tiedTo }: Questionnaire) =>
    program !== PUBLIC_EDITION && !(tiedTo && tiedTo === currentCategory);

  // A questionnaire without a category matches nothing in the list and is dropped.
  const offered = found.filter(
    (one) => OFFERED_CATEGORIES.includes(one.category ?? '') && !isForOtherProgram(one),
  );
  const pair = offered.filter(({ id }) => id === oceanQuestionnaireId || id === permaQuestionnaireId);
  const others = offered.filter((one) => !pair.includes(one));
  // Reversing in place touches only the fresh array from filter. The pair is copied instead, and
  // has tiles only when both halves were found.
  return {
    tiles: [
      ...others.filter(leads).reverse(),
      ...others.filter((one) => !leads(one)),
      ...(pair.length === 2 ? pair.toReversed() : []),
    ],
    ocean: pair.find(({ id }) => id === oceanQuestionnaireId),
    perma: pair.find(({ id }) => id === permaQuestionnaireId),
  };
}
