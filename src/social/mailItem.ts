/*
 * Shows one letter as a cell of the mail list and lets the player collect or delete it. The list
 * calls init with an index, which finds the words through wordsOf and the things through
 * rewardsOf. The two buttons send requests for the letter that init stored last and record their
 * success in mailData, whose growing count of changes tells the open panel to draw anew.
 */
import globalManager from '~/data/globalManager';
import { dateAt } from '~/data/kit/days';
import modelData from '~/data/modelData';
import { two } from '~/data/timeTexts';
import type { Label, Node } from '~/engine';
import { act } from '~/ui/kit/act';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { fillPlaces } from '~/ui/tools/commonUtil/logs';
import Lang from '~/words/Lang';
import type EmailItemItem from './EmailItemItem';
import type EmailUI from './EmailUI';
import mailData, { isNew, isWaiting, type Mail, rewardsOf } from './mailData';

/** Heights for the words: over rewards, and without any. */
const ROOM = 52;
const MUCH_ROOM = 104;
const SIZE = 20;
const SMALLEST = 13;

/** 2024-03-05  08:07:09 */
export function mailTime(seconds: number): string {
  const { year, month, day, hour, minute, second } = dateAt(seconds);
  return `${[year, month, day].map(two).join('-')}  ${[hour, minute, second].map(two).join(':')}`;
}

/** What a letter says: in its own words, or in those of a row of `Mails`. Nothing when that row is missing. */
export function wordsOf({
  title,
  content,
}: Mail): { title: string; under: string; text: string } | undefined {
  // A title such as '竞技场奖励##2' points to row 2, and the content '7|8' then holds the values 7 and
  // 8 for its places. Without '##' the template is undefined, and title and content stand as they
  // are.
  const [, template] = title.split('##');
  if (template === undefined) return { title, under: '', text: content };
  const row = modelData.getMailsById(Number(template));
  const values = content.split('|');
  return row
    ? { title: row.title, under: fillPlaces(row.title2, values), text: fillPlaces(row.value, values) }
    : undefined;
}

/** A letter: its words, what it brings, and a button to take that. */
export default class mailItem extends viewCell {
  title!: Label;
  under!: Label;
  time!: Label;
  text!: Label;
  newicon!: Node;
  attachments!: Node;
  rewards: EmailItemItem[] = [];
  award!: Node;
  yilingqu!: Node;
  private mail?: Mail;
  private panel!: EmailUI;

  init(index: number, { array, listUI }: ListData<Mail> & { listUI: EmailUI }): void {
    const mail = array[index];
    const words = mail && wordsOf(mail);
    // The cell hides both when the index lies past the end of the array and when the letter's row
    // is missing.
    this.node.active = !!words;
    if (!mail || !words) return;
    this.mail = mail;
    this.panel = listUI;
    this.title.string = words.title;
    this.under.string = words.under;
    this.under.node.active = !!words.under;
    this.time.string = mailTime(mail.sendTime);

    const things = rewardsOf(mail);
    this.attachments.active = things.length > 0;
    this.rewards.forEach((cell, i) => void cell.init(i, { array: things }));
    // At most one of the two shows: award while the rewards wait, yilingqu afterwards. A letter
    // whose rewards give no things shows neither.
    this.award.active = things.length > 0 && isWaiting(mail);
    this.yilingqu.active = things.length > 0 && !isWaiting(mail);
    this.newicon.active = isNew(mail);
    this.write(words.text, things.length ? ROOM : MUCH_ROOM);
  }

  /** Long letters are written smaller. */
  private write(words: string, room: number): void {
    const { text } = this;
    text.string = words;
    // Tries the sizes from 20 down to 13 and measures the node after each, so the size has to be
    // set before the height is read. Words too long even at 13 stay at that size.
    for (let size = SIZE; size >= SMALLEST; size--) {
      text.fontSize = size;
      if (text.node.height <= room) return;
    }
  }

  btn_Award(): void {
    // Taken before the request, because init may give this cell another letter before the reply
    // comes.
    const { id } = this.mail!;
    act(
      this.panel,
      {
        send: ['getGameRessageReward', { messageId: id }],
        ok: ({ itemVoList }) => {
          mailData.changeStatus(id);
          globalManager.receiveAndShow(itemVoList);
        },
        toasts: { [-3]: Lang[101817] },
      },
      id,
    );
  }

  btn_Delete(): void {
    const mail = this.mail!;
    const { id } = mail;
    act(
      this.panel,
      {
        check: () => (isWaiting(mail) ? Lang[101818] : undefined),
        send: ['deleteGameMessage', { ids: [id] }],
        ok: () => mailData.removeEmailById([id]),
        toasts: { other: Lang[101814] },
      },
      id,
    );
  }
}
