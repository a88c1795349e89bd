import { director } from '~/engine';
import uicreator from '~/ui/uicreator';

/** Why the player can't go on: no server (0), signed in elsewhere (1), the login has ended (2). */
export type NoticeMode = 0 | 1 | 2;

/** Opens the notice of a connection that ended, unless one is open. */
export function showNotice(mode: NoticeMode, retry?: () => void): void {
  if (!director.canvas?.getChildByName('emailTip')) uicreator.showEmailTip(mode, undefined, retry);
}
