import { isValid, timers } from '~/engine';
import uicreator from '~/ui/uicreator';
import type BroadcastUI from './BroadcastUI';

interface Message {
  /** Markup. */
  msg: string;
  priority: number;
}

/** So many messages wait at most. */
const MOST = 5;
/** Seconds after which a banner that hasn't come won't. */
const LATEST = 5;

/** What waits to run through the banner over everything. */
class BroadcastManager {
  /** The most important first, and of equals the oldest. */
  readonly broadcastList: Message[] = [];
  inBroadcast = false;
  /** Kept while its scene stands; between messages it is hidden. */
  brocastUI?: BroadcastUI;

  showMsg(msg: string, priority = 0): void {
    this.broadcastList.push({ msg, priority });
    this.rankMsg();
    this.broadcast();
  }

  /** When too many wait, the oldest of the least important goes: it is no news any more. */
  rankMsg(): void {
    const list = this.broadcastList;
    list.sort((a, b) => b.priority - a.priority);
    const least = list.at(-1)?.priority;
    if (list.length > MOST)
      list.splice(
        list.findIndex(({ priority }) => priority === least),
        1,
      );
  }

  broadcast(): void {
    if (this.inBroadcast) return;
    this.cleartBroadcast();
    const next = this.broadcastList.shift();
    if (!next) return;
    this.inBroadcast = true;
    const banner = this.brocastUI;
    if (banner && isValid(banner.node)) {
      banner.node.active = true;
      banner.init([next.msg], this.ended);
    } else {
      uicreator.showBroadcast([next.msg], this.ended);
      timers.scheduleOnce(this, this.giveUp, LATEST);
    }
  }

  cleartBroadcast(): void {
    if (isValid(this.brocastUI?.node)) this.brocastUI!.node.active = false;
  }

  /** It has run through, or went with its scene: the next one comes once another stands. */
  private readonly ended = (): void => {
    this.inBroadcast = false;
    timers.unschedule(this, this.giveUp);
    timers.nextStep(this, this.next);
  };
  private readonly next = (): void => this.broadcast();

  private readonly giveUp = (): void => {
    if (!isValid(this.brocastUI?.node)) this.ended();
  };
}

export default new BroadcastManager();
