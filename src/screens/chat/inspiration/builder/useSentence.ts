/*
 * Holds a sentence under construction: `contextKey` and `steps` say what is offered, `chosen` what
 * was picked, and its length points to the current step. It starts on the built-in words and loads
 * the stored ones once on mount. Loading replaces only `vocabulary`, so the steps on show stay
 * until `pickContext` builds new ones.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import type { ContentRecord } from '@/core/data/records/content';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { builtInVocabulary, FEELING } from './builtInVocabulary';
import { type OfferedWord, ownWord, stepsOf } from './sentence';
import { loadVocabulary, saveOwnWord } from './storedVocabulary';

/** The sentence being built. Words that arrive are offered once a context is picked, never under the finger. */
export function useSentence(wanted: string, tips: ContentRecord[]) {
  const gateway = useGateway();
  const user = useSessionUser();
  const [vocabulary, setVocabulary] = useState(builtInVocabulary);
  const [contextKey, setContextKey] = useState(wanted in vocabulary.contexts ? wanted : 'feel');
  // Kept in state because `stepsOf` shuffles; computed on each render, the chips would jump about.
  const [steps, setSteps] = useState(() => stepsOf(vocabulary.contexts[contextKey] ?? FEELING, vocabulary));
  /** Unset until the person has begun. */
  const [chosen, setChosen] = useState<OfferedWord[]>();

  const load = useEffectEvent(async () => {
    const loaded = await loadVocabulary(gateway, user);
    // A vocabulary that lacks the starting context is ignored, and the built-in one stays.
    if (loaded?.contexts[contextKey]) setVocabulary(loaded);
  });
  useEffect(() => {
    load().catch((error) => console.warn('Could not load the words', error));
  }, []);

  // After the third word this is undefined, and no more chips are offered.
  const step = steps[chosen?.length ?? 0];
  const choose = (word: OfferedWord) => setChosen([...(chosen ?? []), word]);

  function pickContext(key: string) {
    setContextKey(key);
    setSteps(stepsOf(vocabulary.contexts[key] ?? FEELING, vocabulary, tips));
    setChosen([]);
  }

  function addWord(typed: string) {
    if (!step) return;
    const word = ownWord(typed);
    const { list } = step;
    // A typed word replaces an offered one with the same key, so typing 'Happy' gives no second
    // 'happy'.
    const words = [...step.words.filter(({ key }) => key !== word.key), word];
    const { lists } = vocabulary;
    // The vocabulary keeps the word for contexts picked later; the steps keep it for a restart.
    setVocabulary({ ...vocabulary, lists: { ...lists, [list]: { ...lists[list], [word.key]: word } } });
    setSteps(steps.map((each) => (each === step ? { ...step, words } : each)));
    choose(word);
    inBackground(gateway, saveOwnWord(gateway, user.uid, list, word), 'SentenceBuilder');
  }

  const restart = () => setChosen(undefined);
  return {
    contexts: vocabulary.contexts,
    contextKey,
    steps,
    step,
    chosen,
    pickContext,
    choose,
    addWord,
    restart,
  };
}
