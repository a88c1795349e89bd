import { type default as MyRadio, messages } from '~/channels/MyRadio';
import modelData from '~/data/modelData';
import { onNewDay } from '~/data/server/newDay';
import { stageMark } from '~/data/stageMark';
import { Component, type Label, type Node } from '~/engine';
import type { getOpenRankBack, RankVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import type { HeldPlace, RankHolderItem } from '~/ui/kit/RankHolders';
import type TabStrip from '~/ui/kit/TabStrip';
import type TimeLine from '~/ui/kit/TimeLine';
import type tableView from '~/ui/list/tableView';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

const DAYS = 14;
const NOBODY = '虚位以待';
/** The row for all who take part without a place of their own. */
const REST = -1;

/** Contests of a new server: on each of its first fourteen days another ranking. */
export default class newopenserCompetitionUI extends Component {
  days!: TabStrip;
  radio!: MyRadio;
  desc!: Label;
  myRank!: Label;
  /** Below the ranking, with the own place. */
  mine!: Node;
  time!: TimeLine;
  ranks!: tableView<RankHolderItem>;
  empty!: Node;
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
        failed: () => !day && this.isValid && this.end(),
        toasts: { [-1]: Lang[101749], [-2]: Lang[101989] },
      },
      day,
    );
  }

  /** The server isn't new any more, perhaps since midnight. */
  private end(): void {
    this.ranks.show({ array: [] });
    for (const node of [this.days.node, this.desc.node, this.time.node, this.mine]) node.active = false;
    this.empty.active = true;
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

const STAGE = 4;
/** What each contest counts; some texts only name it. */
const texts: Readonly<Record<number, string>> = {
  1: Lang[101993],
  2: Lang[101994],
  3: Lang[101995],
  5: Lang[101996],
  6: Lang[101997],
  7: Lang[101998],
  8: Lang[103085],
  9: Lang[103086],
  10: Lang[103087],
  11: `${Lang[104065]}%s`,
  12: `${Lang[104066]}%s`,
  13: `${Lang[104067]}%s`,
  14: `${Lang[104068]}%s`,
};
/** Told in hundredths of a percent, shown in tenths. */
const shares = new Set([5, 6]);

const resultText = (contest: number, value: number): string =>
  contest === STAGE
    ? stageMark(value)
    : format(texts[contest] ?? '%s', shares.has(contest) ? Math.ceil(value / 10) / 10 : value);

/** The places of a day, and who holds them: all without one of their own stand together in the last row. */
export function heldPlaces(day: number, players: readonly Partial<RankVo>[]): HeldPlace[] {
  const others = players.filter(({ rank }) => !rank).length;
  return modelData.getOpenRankInfoByDay(day).map(({ rank, minValue, award, logicType }) => {
    const asks = { award, value: resultText(logicType, minValue) };
    if (rank === REST)
      return { ...asks, ranking: Lang[101992], who: others ? `${others}${Lang[101990]}` : NOBODY };
    const holder = players.find(one => one.rank === rank);
    if (!holder) return { ...asks, ranking: rank, who: NOBODY };
    const { name = '', userId, rankValue = 0 } = holder;
    return { award, ranking: rank, who: name, userId, value: resultText(logicType, rankValue) };
  });
}
