import { wallClock } from '~/engine/clock';
import { director } from '~/engine/director';
import uicreator from '~/ui/uicreator';

/** Why the player can't go on: no server (0), signed in elsewhere (1), the login has ended (2). */
export type NoticeMode = 0 | 1 | 2;

const PANEL = 'module/mail/emailTip';
/** A notice takes this long at most until it stands on the screen. */
const OPENING = 1000;
let opened = -OPENING;

/** Opens the notice of a connection that ended, one at a time. */
export function showNotice(mode: NoticeMode, retry?: () => void): void {
  const now = wallClock.now();
  const isOpening = now >= opened && now < opened + OPENING;
  if (isOpening || director.canvas?.children.some(panel => panel.resName === PANEL)) return;
  opened = now;
  uicreator.showEmailTip(mode, undefined, retry);
}
