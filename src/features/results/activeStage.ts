import type { DialogueStages, StageName } from '@/core/data/records/dialogue';

export const STAGES: StageName[] = ['mindset', 'awareness', 'activities', 'insights', 'end'];

/** The place of the stage after the latest that has ended; 5 when all are done. */
export const activeStage = (stages: DialogueStages) =>
  STAGES.findLastIndex((name) => stages[name]?.phase === 'ended') + 1;
