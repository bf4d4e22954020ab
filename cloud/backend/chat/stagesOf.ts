import { stepReached } from '@cloud/agents/questionClasses';
import { type DialogueStages, STAGES } from '@/core/data/records/dialogue';

const STAGES_ENDED = {
  opening: 0,
  mindset: 0,
  awareness: 1,
  activity: 2,
  deepening: 2,
  commitment: 3,
  feedback: 4,
  end: 5,
};

/**
 * How far the latest round has come, by the classes of the coach's sentences. An open chat has no stages.
 */
export function stagesOf(classes: string[]): DialogueStages | undefined {
  const step = stepReached(classes);
  if (!step || step === 'openChat') return undefined;
  const ended = STAGES_ENDED[step];
  return Object.fromEntries(
    STAGES.slice(0, ended + 1).map((name, index) => [name, { phase: index < ended ? 'ended' : 'started' }]),
  );
}
