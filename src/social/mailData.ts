import { Store } from '~/data/kit/store';
import type { GameMessageVo as Mail } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';

export type { Mail };

/** One thing that a letter brings. */
export interface MailReward {
  type?: number;
  itemId?: number;
  id?: number;
  num?: number;
  /** What the thing was raised to. */
  param?: number;
}

const WAITING = 0;
const COLLECTED = 2;
const ALL = -1;

const hasRewards = ({ rewards }: Mail): boolean => !!rewards && rewards !== 'null';

/** Nobody has dealt with it yet. */
export const isNew = ({ status }: Mail): boolean => status !== COLLECTED;

/** Whether its rewards wait to be collected: such a letter can't be deleted. */
export const isWaiting = (mail: Mail): boolean => mail.status === WAITING && hasRewards(mail);

/** What a letter brings; nothing where that can't be read. */
export function rewardsOf(mail: Mail): MailReward[] {
  if (!hasRewards(mail)) return [];
  try {
    const things = JSON.parse(mail.rewards);
    return Array.isArray(things) ? things.filter(Boolean) : [];
  } catch {
    console.warn(`the rewards of letter ${mail.id} can't be read`);
    return [];
  }
}

/** The player's letters. */
class MailData {
  private readonly letters = new Store<Mail, Mail>({
    key: ({ id }) => id,
    keyOf: ({ id }) => id,
    make: mail => ({ ...mail }),
    change: Object.assign,
  });
  /** In the order of their arrival, until the panel sorts them. */
  readonly mailList = this.letters.list;
  /** Grows when letters come, go or are emptied: the open panel compares it each frame. */
  changes = 0;

  private changed(): void {
    this.changes++;
    gameContext.mainCity?.refreshEmail?.();
  }

  initEmailData(mails: readonly Mail[]): void {
    this.letters.fill(mails);
    this.changed();
  }

  /** Letters that are new or have changed. */
  addEmailData(mails: readonly Mail[]): void {
    for (const mail of mails) this.letters.add(mail);
    this.changed();
  }

  removeEmailById(ids: readonly number[]): void {
    for (const id of ids) this.letters.remove(id);
    this.changed();
  }

  /** Ids of the letters whose rewards wait; with true of all others, which can be deleted. */
  getAwardCount(others = false): number[] {
    return this.mailList.filter(mail => isWaiting(mail) !== others).map(({ id }) => id);
  }

  /** Notes that a letter has been collected; -1 stands for all. */
  changeStatus(id: number): void {
    for (const mail of this.mailList) if (id === ALL || mail.id === id) mail.status = COLLECTED;
    this.changed();
  }
}

export default new MailData();
