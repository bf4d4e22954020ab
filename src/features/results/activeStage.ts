import { type DialogueStages, STAGES } from '@/core/data/records/dialogue';

/** The place of the stage after the latest that has ended; 5 when all are done. */
export const activeStage = (stages: DialogueStages) =>
  STAGES.findLastIndex((name) => stages[name]?.phase === 'ended') + 1;
