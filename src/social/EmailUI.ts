/*
 * Lists the player's letters and takes or deletes many of them at once. The letters live in
 * mailData, whose change counter is compared in update, so that a redraw follows whoever changed
 * them. The two buttons for all letters send a request and change mailData only after it has
 * succeeded, which then brings the redraw by the same way.
 */
import globalManager from '~/data/globalManager';
import { down, order } from '~/data/kit/order';
import { together } from '~/data/server/rewards';
import { type Button, Component, type Label, type Node } from '~/engine';
import { act } from '~/ui/kit/act';
import { reloadInPlace } from '~/ui/list/reloadInPlace';
import type tableView from '~/ui/list/tableView';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import mailData, { type Mail } from './mailData';
import type mailItem from './mailItem';
import { wordsOf } from './mailItem';

/**
 * Letters sent at the same time are ordered by id, so their order doesn't depend on how they came
 * in.
 */
const newest = order<Mail>(
  down(({ sendTime }) => sendTime),
  down(({ id }) => id),
);

/** The player's letters, the newest first. */
export default class EmailUI extends Component {
  list!: tableView<mailItem>;
  empty!: Node;
  des!: Label;
  dot!: Node;
  takeAll!: Button;
  /** The state of the letters that is shown. */
  private shown = 0;

  init(): void {
    this.list.show({ array: this.letters, listUI: this });
    this.refreshDesT();
  }

  update(): void {
    // Comparing one number is cheap enough to do all the time; the list is built again only when
    // it differs.
    if (this.shown !== mailData.changes) this.refresh();
  }

  /** Letters have come, gone or been emptied: what is being read stays where it is. */
  refresh(): void {
    reloadInPlace(this.list, { array: this.letters, listUI: this });
    this.refreshDesT();
  }

  /**
   * Letters for which wordsOf gives nothing get no row. The filter also makes a new array, so the
   * list doesn't hold the one in mailData.
   */
  private get letters(): readonly Mail[] {
    return mailData.mailList.sort(newest).filter(wordsOf);
  }

  refreshDesT(): void {
    // Both init and refresh end here, so what they have drawn counts as shown and update doesn't
    // draw it a second time.
    this.shown = mailData.changes;
    const waiting = mailData.getAwardCount().length;
    const all = mailData.mailList.length;
    this.empty.active = !all;
    this.dot.active = waiting > 0;
    this.takeAll.isIdle = !mailData.getAwardCount().length;
    this.des.string = format(Lang[101811], waiting, all);
  }

  oneKeyToGet(): void {
    act(this, {
      check: () => (mailData.getAwardCount().length ? undefined : Lang[101812]),
      send: ['getGameRessageReward', { messageId: -1 }],
      // The request names all letters by -1, and the same -1 marks them all here.
      ok: ({ itemVoList }) => {
        mailData.changeStatus(-1);
        globalManager.receiveAndShow(together(itemVoList));
      },
      toasts: { other: Lang[100139] },
    });
  }

  oneKeyToRemove(): void {
    // Taken once and used for the check, the request and the removal: a letter that comes while
    // the answer is on its way isn't removed with the others.
    const ids = mailData.getAwardCount(true);
    act(this, {
      check: () => (ids.length ? undefined : Lang[101813]),
      send: ['deleteGameMessage', { ids }],
      ok: () => mailData.removeEmailById(ids),
      toasts: { other: Lang[101814] },
    });
  }
}
