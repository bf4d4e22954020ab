import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { QUESTION_UTTER_ORDER } from '@/features/conversation/vocabulary/utteranceClasses';
import { byClass } from '../lines/byClass';
import { linesFrom } from '../lines/lineQueries';
import { seesHits } from '../lines/manager/textSearch';
import { useLines } from '../lines/useLines';

/** The lines that sort next to a text, and of those the questions by class. */
function useNeighbours(text: string) {
  const gateway = useGateway();
  const lines = useLines(text ? linesFrom(gateway, text) : undefined);
  const questions = lines.data.filter((line) => QUESTION_UTTER_ORDER.includes(line.utterance_class ?? ''));
  return { ...lines, groups: byClass(seesHits(useSessionUser()) ? questions : []) };
}

/** Questions like a text: those that begin with it, and those that begin with its first two fifths. */
export function useReferences(text: string) {
  const trimmed = text.trim();
  return {
    close: useNeighbours(trimmed),
    vague: useNeighbours(trimmed.slice(0, Math.floor((trimmed.length * 2) / 5))),
  };
}

export type References = ReturnType<typeof useReferences>;
