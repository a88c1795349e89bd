import { wallClock } from '~/engine/clock';
import { director } from '~/engine/director';
import type { Node } from '~/engine/node';
import gameContext from '~/ui/gameContext';
import type ConfirmLayer from '~/ui/panels/ConfirmLayer';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

/** Why the player can't go on: no server (0), signed in elsewhere (1), the login has ended (2). */
export type NoticeMode = 0 | 1 | 2;

type Test = (node: Node) => boolean;

/** A panel takes this long at most until it stands on the screen. */
const OPENING = 1000;
const opened = new Map<Test, number>();

function find(is: Test, node: Node | undefined = director.canvas): Node | undefined {
  if (!node || is(node)) return node;
  for (const child of node.children) {
    const found = find(is, child);
    if (found) return found;
  }
  return undefined;
}

/** Opens a panel, unless it is there or on its way. */
function openOne(is: Test, open: () => void): void {
  const now = wallClock.now();
  const before = opened.get(is) ?? Number.NEGATIVE_INFINITY;
  const isOpening = now >= before && now < before + OPENING;
  if (isOpening || find(is)) return;
  opened.set(is, now);
  open();
}

const isNotice: Test = node => node.resName === 'module/mail/emailTip';
/** Other questions may be open in the same box. */
const isQuestion: Test = node => {
  const box = node.getComponent('ConfirmLayer') as ConfirmLayer | undefined;
  return !!box?.nameTipsRT.string.includes(Lang[100002]);
};

/** Tells that a connection has ended for good. */
export const showNotice = (mode: NoticeMode, retry?: () => void): void =>
  openOne(isNotice, () => uicreator.showEmailTip(mode, undefined, retry));

/** Asks whether to try again. A player who closes the question is asked anew after the next attempts. */
export const askToReconnect = (onSure: () => void): void =>
  openOne(isQuestion, () => uicreator.showDoneLayer(Lang[100002], onSure));

/** The line is there again. A question that was asked while the page slept opens only with its next step. */
export const closeQuestion = (): void =>
  director.events.on(
    'step',
    () => {
      const question = find(isQuestion);
      if (question) gameContext.closePanel(question);
    },
    {},
    true,
  );
