import { wallClock } from '~/engine/clock';
import { director } from '~/engine/director';
import type { Node } from '~/engine/node';
import Lang from '~/ui/Lang';
import uicreator from '~/ui/uicreator';

/** Why the player can't go on: no server (0), signed in elsewhere (1), the login has ended (2). */
export type NoticeMode = 0 | 1 | 2;

/** A panel takes this long at most until it stands on the screen. */
const OPENING = 1000;
const opened = new Map<string, number>();

const stands = (path: string, node: Node | undefined = director.canvas): boolean =>
  !!node && (node.resName === path || node.children.some(child => stands(path, child)));

/** Opens a panel, unless one of its kind is there or on its way. */
function openOne(path: string, open: () => void): void {
  const now = wallClock.now();
  const before = opened.get(path) ?? Number.NEGATIVE_INFINITY;
  const isOpening = now >= before && now < before + OPENING;
  if (isOpening || stands(path)) return;
  opened.set(path, now);
  open();
}

/** Tells that a connection has ended for good. */
export const showNotice = (mode: NoticeMode, retry?: () => void): void =>
  openOne('module/mail/emailTip', () => uicreator.showEmailTip(mode, undefined, retry));

/** Asks whether to try again. A player who closes the question is asked anew after the next attempts. */
export const askToReconnect = (onSure: () => void): void =>
  openOne('panel/confirmLayer', () => uicreator.showDoneLayer(Lang[100002], onSure));
