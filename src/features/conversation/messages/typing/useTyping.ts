import { useEffect, useEffectEvent, useState } from 'react';
import { wantsLessMotion } from '@/core/platform/screen/motion';
import type { Speech } from '@/features/conversation/speech/createSpeech';
import { spokenPart, type TypingStep, typingSchedule } from './typingSchedule';

export interface TypingProps {
  /** From `useSpeech`. Without it the coach is silent, and the pauses are shorter. */
  speech?: Speech;
  /** Shows everything at once, and speaks nothing. */
  typingBotFinishTypingNow?: boolean;
  /** A sentence has started. */
  showTextInputHandler?: () => void;
  /** The last sentence is fully shown. May come more than once for one message. */
  typingDoneHandler?: () => void;
}

/** How many sentences have started, and how many of them stand complete. */
interface TypingProgress {
  started: number;
  completed: number;
}

const NOTHING: TypingProgress = { started: 0, completed: 0 };
const EVERYTHING: TypingProgress = { started: Infinity, completed: Infinity };

/** Plays one message from its first drawing on. The state moves sentence by sentence, never letter by letter. */
export function useTyping(sentences: string[], props: TypingProps): TypingProgress {
  const { speech, typingBotFinishTypingNow: isFast = false } = props;
  const [schedule] = useState(() => typingSchedule(sentences, speech?.isMuted() ?? true));
  const [isStill] = useState(wantsLessMotion);
  const [progress, setProgress] = useState(NOTHING);
  // What has been shown at once is not typed again when the owner takes the flag back.
  const [wasFast, setWasFast] = useState(isFast);
  if (isFast && !wasFast) setWasFast(true);

  const atOnce = wasFast || isStill || schedule.length === 0;
  const isDone = atOnce || progress === EVERYTHING;

  const take = useEffectEvent((step: TypingStep) => {
    const { kind, index } = step;
    // With less motion the text stands at once, and the voice keeps its own pace.
    if (kind === 'start') speak(speech, sentences[index] ?? '');
    if (atOnce) return;
    if (kind === 'start') {
      setProgress({ started: index + 1, completed: index });
      props.showTextInputHandler?.();
    } else {
      setProgress(step === schedule.at(-1) ? EVERYTHING : { started: index + 1, completed: index + 1 });
    }
  });
  const passOver = useEffectEvent(() => {
    speech?.stop();
    for (const sentence of sentences) speech?.passOver(sentence);
  });
  const reportDone = useEffectEvent(() => {
    if (atOnce) props.showTextInputHandler?.();
    props.typingDoneHandler?.();
  });

  useEffect(() => {
    if (wasFast) return passOver();
    const timers = schedule.map((step) => setTimeout(() => take(step), step.at));
    return () => timers.forEach(clearTimeout);
  }, [schedule, wasFast]);

  // The voice ends with its message. After a quick answer it would otherwise crowd out the reply's first sentence.
  useEffect(() => speech?.cancel, [speech]);

  useEffect(() => {
    if (isDone) reportDone();
  }, [isDone]);

  return isDone ? EVERYTHING : progress;
}

function speak(speech: Speech | undefined, sentence: string) {
  speech?.say(spokenPart(sentence), { fromTyping: true });
  speech?.passOver(sentence);
}
