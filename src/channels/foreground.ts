import globalManager from '~/data/globalManager';
import audioPlayer from '~/ui/sound/audioPlayer';

/** Calls back when the player leaves the game's page and when they come back to it. */
export function onForeground(back: () => void, away: () => void): void {
  globalThis.document?.addEventListener('visibilitychange', () => {
    if (document.hidden) away();
    else back();
  });
}

/** The player has left: the game is silent and its line may end. */
export function rest(): void {
  audioPlayer.pauseBgMusic();
  globalManager.stopHeartBeat();
}

/** The player is here again. */
export function wake(): void {
  globalManager.reLogin();
  audioPlayer.resumeBgMusic();
}

let followed: unknown;

/** Rests whenever the player is away from the page. Told twice, it still happens once. */
export function restWhileAway(): void {
  if (followed === globalThis.document) return;
  followed = globalThis.document;
  onForeground(wake, rest);
}
