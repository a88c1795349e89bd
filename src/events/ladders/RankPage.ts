import gameRoleDataManager from '~/data/gameRoleDataManager';
import type { SpendingRankRow } from '~/data/rows';
import type { Kids, Label } from '~/engine';
import TabPage from '~/events/hub/TabPage';
import type { RankVo } from '~/net/messages.generated';
import type { callbackRequests } from '~/net/schema.generated';
import serviceProxy from '~/net/serviceProxy';
import { pair, rich, skin } from '~/ui/kit';
import type { Answer } from '~/ui/kit/act';
import { type HeldPlace, type RankHolderItem, rankHolders } from '~/ui/kit/RankHolders';
import type tableView from '~/ui/list/tableView';
import { lookAtTeam } from '~/ui/otherTeam';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

const CLOSED = -3;

/** Commands that ask for a ranking without saying more. */
type Question = {
  [Q in keyof typeof callbackRequests]: Answer<Q> extends { myRank: number; rankList: RankVo[] } ? Q : never;
}[keyof typeof callbackRequests];
type SumOf<Q extends Question> = {
  [K in keyof Answer<Q>]: Answer<Q>[K] extends number ? K & string : never;
}[keyof Answer<Q>];

/** What a place earns, and the least that gets it. */
type Prize = Pick<SpendingRankRow, 'ranking' | 'minNeed' | 'award'>;

/** A ranking of an event, as its page reads it. */
export interface RankRules {
  event: number;
  question: Question;
  /** The answer's field with the player's own sum. */
  sum: string;
  /** What the places earn, single places first; some events have several groups of them. */
  prizes(group: number): readonly Prize[];
  /** What is counted: "累计充值：%s元". */
  value: string;
  isMoney?: boolean;
}

/** Checks the field against the answer that holds it. */
export const rankRules = <Q extends Question>(
  rules: Omit<RankRules, 'question' | 'sum'> & { question: Q; sum: SumOf<Q> },
): RankRules => rules;

/** Who stands where: single places have a holder, or say what they ask for; so do ranges. */
export function heldPlaces(
  prizes: readonly Prize[],
  ranked: readonly RankVo[],
  write: (value: number) => string,
): HeldPlace[] {
  const holders = new Map(ranked.map(one => [one.rank, one]));
  return prizes.map(({ ranking: [first = 0, last], minNeed, award }) => {
    const place = { ranking: last === undefined ? first : `${first}:${last}`, award };
    const holder = last === undefined ? holders.get(first) : undefined;
    if (!holder)
      return { ...place, who: last === undefined ? '虚位以待' : '上榜要求', value: write(minNeed) };
    const { userId, name, serverId, head, vipLv, rankValue } = holder;
    const server = serverId ? gameRoleDataManager.getNameByServerId(serverId) : '';
    return {
      ...place,
      who: [name, server].filter(Boolean).join(' '),
      value: write(rankValue),
      head,
      vipLv,
      userId,
      look: () => lookAtTeam({ userId }),
    };
  });
}

/**
 * Who pays or spends most while an event runs: what each place earns and who holds it. Prizes come by letter.
 *
 *     export default class feedRankUI extends RankPage {
 *       readonly ranking = rankRules({ event: 35, question: 'getConsumeRankActivityInfo', … });
 *     }
 *
 * Below a title or a picture its prefab has `...rankBody({ sum: '我的累计消费：', rule: '…' })`.
 */
export default abstract class RankPage extends TabPage {
  ranks!: tableView<RankHolderItem>;
  sum!: Label;
  place!: Label;
  protected abstract readonly ranking: RankRules;
  /** It was told that the event is over. */
  private isClosed = false;

  init(): void {}

  /** Who stands where; some pages can do something for them. */
  protected places(...told: Parameters<typeof heldPlaces>): HeldPlace[] {
    return heldPlaces(...told);
  }

  /** Asks anew: places change whenever somebody pays. */
  protected draw(): void {
    const { event, question, sum, prizes, value, isMoney } = this.ranking;
    this.showTime(event);
    const ask = serviceProxy[question] as typeof serviceProxy.getRechargeRankActivityInfo;
    const figure = (amount: number) => (isMoney ? commonUtil.moneyTransfer(amount) : amount);
    const write = (amount: number) => format(value, figure(amount));
    ask(({ head: { result }, body }) => {
      if (result === CLOSED && !this.isClosed) uicreator.showToast(Lang[100077]);
      this.isClosed = result === CLOSED;
      if (result !== 1 || !this.isValid) return;
      this.sum.string = String(figure((body as unknown as Record<string, number>)[sum]!));
      this.place.string = body.myRank > 0 ? String(body.myRank) : Lang[100091];
      const array = this.places(prizes(body.groupId), body.rankList, write);
      if (this.ranks.getData()) this.ranks.renew({ array });
      else this.ranks.show({ array });
    });
  }
}

/** The player's own line, the places, and how one gets there. */
export const rankBody = <C extends RankPage>({ sum, rule }: { sum: string; rule: string }): Kids<C> =>
  [
    skin<RankPage>(
      'panelInset',
      { h: 48, dir: 'row', pad: [0, 16], justify: 'between', align: 'center' },
      pair(sum, 'sum', '0'),
      pair(Lang[100411], 'place', Lang[100091], { justify: 'end' }),
    ),
    rankHolders<RankPage>('ranks'),
    rich<RankPage>('', rule, { size: 18, align: 'center', self: 'center', w: 560 }),
  ] as Kids<RankPage> as Kids<C>;
