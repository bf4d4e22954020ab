const VOLUME = 0.7;

/** Plays from memory. Settles when the sound is over, for whatever reason; fails when the browser refuses it. */
export async function playAudio(audio: Blob, signal: AbortSignal): Promise<void> {
  const address = URL.createObjectURL(audio);
  const player = new Audio(address);
  player.volume = VOLUME;
  try {
    await new Promise((resolve, reject) => {
      player.onended = resolve;
      // The system pauses a player for a call, or when the headphones come off.
      player.onpause = resolve;
      signal.onabort = resolve;
      player.onerror = () => reject(new Error('Audio creation error'));
      player.play().catch(reject);
    });
  } finally {
    player.pause();
    player.removeAttribute('src');
    player.load();
    URL.revokeObjectURL(address);
  }
}
