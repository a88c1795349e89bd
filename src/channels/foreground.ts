/** Calls back when the player leaves the game's page and when they come back to it. */
export function onForeground(back: () => void, away: () => void): void {
  globalThis.document?.addEventListener('visibilitychange', () => {
    if (document.hidden) away();
    else back();
  });
}
