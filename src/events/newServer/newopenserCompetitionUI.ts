import { type default as MyRadio, messages } from '~/channels/MyRadio';
import modelData from '~/data/modelData';
import { onNewDay } from '~/data/server/newDay';
import { Component, type Label } from '~/engine';
import type { getOpenRankBack, RankVo } from '~/net/messages.generated';
import { format } from '~/ui/format';
import { act } from '~/ui/kit/act';
import type { HeldPlace, RankHolderItem } from '~/ui/kit/RankHolders';
import type TabStrip from '~/ui/kit/TabStrip';
import type TimeLine from '~/ui/kit/TimeLine';
import Lang from '~/ui/Lang';
import type tableView from '~/ui/list/tableView';

const DAYS = 14;
/** The row for all who take part without a place of their own. */
const REST = -1;

/** Contests of a new server: on each of its first fourteen days another ranking. */
export default class newopenserCompetitionUI extends Component {
  days!: TabStrip;
  radio!: MyRadio;
  desc!: Label;
  myRank!: Label;
  time!: TimeLine;
  ranks!: tableView<RankHolderItem>;
  /** The present day, once the server has told it. */
  private today = 0;

  start(): void {
    this.radio.init(messages.newServer);
    this.getInfos();
    onNewDay(this, () => this.getInfos());
  }

  /** Asks for the ranking of a day; without one for the present day's. */
  getInfos(day?: number): void {
    act(
      this,
      {
        send: ['getOpenRank', day ? { type: day } : {}],
        ok: body => {
          if (!this.isValid) return;
          if (!day) this.begin(body.days);
          // Another day may have been chosen meanwhile
          if (body.type === this.days.chosen) this.show(body);
        },
        toasts: { [-1]: Lang[101749], [-2]: Lang[101989] },
      },
      day,
    );
  }

  private begin(today: number): void {
    this.today = today;
    this.time.untilMidnight();
    const sign = (day: number) => (day < today ? 'crown' : day > today ? 'hourglass' : 'glory');
    this.days.show(
      Array.from({ length: DAYS }, (_, i) => ({
        type: i + 1,
        caption: `第${i + 1}天`,
        icon: `sign/${sign(i + 1)}`,
        locked: i + 1 > today ? Lang[101999] : undefined,
      })),
      today,
    );
  }

  choose(day: number): void {
    if (day !== this.today || this.ranks.getData()) this.getInfos(day);
  }

  private show({ type, myRankVo, rankList }: getOpenRankBack): void {
    this.desc.string = modelData.getOpenRankNamess(type)?.desc ?? '';
    this.myRank.string = format(Lang[100826], myRankVo?.rank || Lang[100091]);
    this.ranks.show({ array: heldPlaces(type, rankList) });
  }
}

/** The places of a day, and who holds them: all without one of their own stand together in the last row. */
export function heldPlaces(day: number, players: readonly Partial<RankVo>[]): HeldPlace[] {
  const others = players.filter(({ rank }) => !rank).length;
  return modelData.getOpenRankInfoByDay(day).map(({ rank, minValue, award }) => {
    const holder = rank === REST ? undefined : players.find(one => one.rank === rank);
    const asks = `达到${minValue}可上榜`;
    if (rank === REST)
      return {
        ranking: '参与',
        award,
        who: others ? `${others}${Lang[101990]}` : asks,
        value: `≥${minValue}`,
      };
    return holder
      ? {
          ranking: rank,
          award,
          who: holder.name ?? '',
          value: String(holder.rankValue),
          userId: holder.userId,
        }
      : { ranking: rank, award, who: asks };
  });
}
