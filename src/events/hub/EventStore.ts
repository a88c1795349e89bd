import { Followers } from '~/data/kit/followers';
import activeData from '~/data/stores/activeData';
import type { Reply } from '~/net/SendData';
import serviceProxy from '~/net/serviceProxy';
import type { Answer, Request } from '~/ui/kit/act';

/**
 * What the server tells of an event. One line in `information.ts` calls `initData` at login and on a new day; panels and hubs
 * `follow` it and are drawn whenever it has changed. What follows from it, such as dots, is worked out when asked.
 *
 *     class HolidayActivityData extends EventStore<'getNationalDayInfo'> {
 *       override readonly flags = { 0: () => this.told.sevenDaysTime === 0 };
 *     }
 *     export default new HolidayActivityData('getNationalDayInfo', 78);
 */
export default class EventStore<Q extends Request> {
  /** The last answer; empty before, and once the event is over. */
  told: Partial<Answer<Q>> = {};
  /** Whether something waits behind a tab of its hub, by the tab's number. */
  protected readonly flags: { readonly [tab: number]: () => unknown } = {};
  private readonly followers = new Followers();
  readonly follow = this.followers.follow;

  /** Without an event it is always open. `asks` are the fields of the question, where it has some. */
  constructor(
    readonly question: Q,
    readonly event?: number,
    private readonly asks?: object,
  ) {}

  /** Asks anew while the event is open; `known` runs after a good answer. */
  readonly initData = (known?: () => void): void => {
    if (this.event !== undefined && !activeData.judgeActiveOnByType(this.event)) {
      this.take({});
      return;
    }
    const ask = serviceProxy[this.question] as (...args: unknown[]) => void;
    const answer = ({ head, body }: Reply<Answer<Q>>) => {
      if (head.result !== 1) {
        this.refused?.(head.result);
        return;
      }
      this.take(body);
      known?.();
    };
    if (this.asks) ask(this.asks, answer);
    else ask(answer);
  };

  /** The server has no answer, and why. */
  protected refused?(result: number): void;

  /** A whole new answer. */
  take(body: Partial<Answer<Q>>): void {
    this.told = body;
    this.changed();
  }

  /** What the player did, or a message has told: `this.note({ sevenDaysTime: 1 })`. */
  note(fields: Partial<Answer<Q>>): void {
    Object.assign(this.told, fields);
    this.changed();
  }

  /** Draws what shows it. Hubs with a button in the city light it here, too. */
  changed(): void {
    this.followers.tell();
  }

  readonly getStateByType = (tab: number | string): boolean => !!this.flags[Number(tab)]?.();
  get isLit(): boolean {
    return Object.values(this.flags).some(flag => flag());
  }
}
