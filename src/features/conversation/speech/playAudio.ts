import { player } from '@/core/platform/player';

const VOLUME = 0.7;

/** Plays from memory. Settles when the sound is over, for whatever reason; fails when the browser refuses it. */
export async function playAudio(audio: Blob, signal: AbortSignal): Promise<void> {
  const address = URL.createObjectURL(audio);
  player.src = address;
  player.volume = VOLUME;
  try {
    await new Promise<void>((resolve, reject) => {
      player.onended = () => resolve();
      // The system pauses a player for a call, or when the headphones come off. The news of an earlier pause may be late.
      player.onpause = () => player.paused && resolve();
      signal.onabort = () => resolve();
      player.onerror = () => reject(new Error('Audio creation error'));
      player.play().catch(reject);
    });
  } finally {
    URL.revokeObjectURL(address);
    // The next sound may have begun already.
    if (player.src === address) {
      player.pause();
      player.removeAttribute('src');
      player.load();
    }
  }
}
