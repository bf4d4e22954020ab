/**
 * The one player of the app's own sounds. WebKit lets a player sound at any time once it was used within a tap, and a
 * new one only for some seconds after each tap.
 */
export const player = new Audio();

/** Uses the player within every tap while it has nothing to play. */
export function readyPlayer(): void {
  document.addEventListener('click', () => player.hasAttribute('src') || player.load(), true);
}
