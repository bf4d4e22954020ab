import { DEFAULT_PERSONA, PERSONAS, type Persona } from './personas';

const LONGEST_SPOKEN = 399;
const REMEMBERED = 15;

interface SpeechDevices {
  fetchAudio(sentence: string, voice: Persona, signal: AbortSignal): Promise<Blob>;
  /** Settles when the sound has ended or `signal` has stopped it, and fails when it cannot be played. */
  play(audio: Blob, signal: AbortSignal): Promise<void>;
}

/** The coach's voice for one visit of the chat. It never fails: what cannot be spoken stays silent. */
export function createSpeech({ fetchAudio, play }: SpeechDevices) {
  let voice = DEFAULT_PERSONA;
  let muted = false;
  /** The latest sentences, spoken or passed over. They outlast the views, so that none is heard twice. */
  let spoken: string[] = [];
  let playing: AbortController | undefined;
  const requests = { typing: new AbortController(), readOut: new AbortController() };

  function passOver(sentence: string) {
    if (!spoken.includes(sentence)) spoken = [...spoken, sentence].slice(-REMEMBERED);
  }

  async function fetchAndPlay(sentence: string, signal: AbortSignal) {
    const audio = await fetchAudio(sentence, voice, signal);
    // Late audio is dropped: queued, it would fall ever further behind the text.
    if (signal.aborted || playing) return;
    const player = new AbortController();
    playing = player;
    try {
      await play(audio, player.signal);
    } finally {
      if (playing === player) playing = undefined;
    }
  }

  function abandon(kind: keyof typeof requests) {
    requests[kind].abort();
    requests[kind] = new AbortController();
  }

  function stop() {
    abandon('readOut');
    playing?.abort();
    playing = undefined;
  }

  return {
    isMuted: () => muted,
    /** A sentence that is playing plays to its end. */
    setMuted(value: boolean) {
      muted = value;
    },
    /** An unknown name leaves the voice as it is. */
    setVoiceId(name: string | undefined) {
      voice = PERSONAS.find((persona) => persona === name) ?? voice;
    },
    say(sentence: string, { fromTyping = false } = {}) {
      const isNew = !spoken.includes(sentence);
      passOver(sentence);
      if (muted || !isNew || sentence.length < 2 || sentence.length > LONGEST_SPOKEN) return;
      const { signal } = requests[fromTyping ? 'typing' : 'readOut'];
      fetchAndPlay(sentence, signal).catch((error) => {
        if (!signal.aborted) console.warn('The coach stays silent:', error);
      });
    },
    passOver,
    /** Ends the sound. A typed sentence whose audio is still on its way will be heard. */
    stop,
    /** Ends the sound, and all that is on its way. */
    cancel() {
      abandon('typing');
      stop();
    },
  };
}

export type Speech = ReturnType<typeof createSpeech>;
