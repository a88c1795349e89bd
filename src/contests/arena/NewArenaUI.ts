import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import summonVo from '~/data/player/SummonVo';
import type { Label, Node } from '~/engine';
import type { ArenaPlayerVo, getArenaInfoBack } from '~/net/messages.generated';
import type RewardStrip from '~/ui/kit/RewardStrip';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type { ContestHub } from '../contests';
import ModePanel, { state } from '../ModePanel';
import GetAwardByRank from './GetAwardByRank';
import type NewArenaItem from './NewArenaItem';
import { withSelf } from './places';

const FREE_DARES = 10_022;
const BUYING = 2;
const RANKING = 4;
const RANKINGS_FROM = 35;
/** Entries that are seen above the own one. */
const ABOVE = 2;
/** Seconds in which the ladder sinks past somebody who has climbed. */
const CLIMB = 0.8;

/** The server's ladder, with the player among those whom he can fight for their places. */
export default class NewArenaUI extends ModePanel {
  readonly mode = {
    title: 'common_arena',
    slot: 3,
    shop: 2,
    state: state(['getArenaInfo'], body => this.take(body)),
  } as const;

  list!: tableView<NewArenaItem>;
  own!: Label;
  /** What the own place earns each night. */
  earns!: Node;
  reward!: RewardStrip;
  count!: Label;
  body?: getArenaInfoBack;
  /** Challenges that are left, the own place (0 for none) and the best one ever. */
  failCount = 0;
  rank = 0;
  rankMax = 0;
  private callBack?: () => void;
  /** The place at which the ladder was drawn last. */
  private seen = 0;

  init(hub?: ContestHub, callBack?: () => void): void {
    super.init(hub);
    this.callBack = callBack;
  }

  /** Loads the ladder anew. */
  reInit(): void {
    this.ask();
  }

  private take(body: getArenaInfoBack): void {
    this.body = body;
    summonVo.arenaBuyTimes = body.buyTimes;
    summonVo.arenaRank = this.rank = body.rank;
    summonVo.arenaRemainDareTimes = this.failCount = Math.max(0, body.remainDareTimes);
    this.rankMax = body.rankMax;
  }

  draw(): void {
    const { userId = 0, userName, vipLv, capacity, headIcon } = gameRoleDataManager.roleVo;
    const { rank, seen } = this;
    const me: ArenaPlayerVo = {
      userId,
      userName,
      vipLv,
      capacity,
      rank,
      generalXmlId: Number(headIcon),
      canDare: 0,
    };
    const ladder = withSelf(this.body?.arenaPlayerList ?? [], me);
    // An empty place at each end leaves room around the first and the last
    const array = [undefined, ...ladder, undefined];
    const at = Math.max(0, array.findIndex(one => one?.userId === userId) - ABOVE);
    this.list.renew({ array, listUI: this });
    const height = this.list.cell?.height ?? 0;
    const hasClimbed = seen && rank < seen;
    this.list.scrollToIndex(hasClimbed ? at + ABOVE : at, true);
    if (hasClimbed) this.list.scrollToOffset({ y: at * height }, CLIMB);
    this.seen = rank;

    this.own.string = `${Lang[100411]}${rank || Lang[100091]}`;
    const award = GetAwardByRank.returnAwardList(rank);
    this.earns.active = !!award;
    if (award) this.reward.show(award.award);
    this.refreshFailCount();
  }

  refreshFailCount(): void {
    this.count.string = format('%s/%s', this.failCount, modelData.getConfigById(FREE_DARES)?.value ?? 0);
  }

  /** Sells more challenges for today. */
  bugBtn(): void {
    // The price follows from what was bought before
    if (!this.body) return;
    uicreator.showBuyCountUI(BUYING, summonVo.arenaBuyTimes, bought => {
      summonVo.arenaRemainDareTimes += bought;
      summonVo.arenaBuyTimes += bought;
      this.failCount += bought;
      if (this.isValid) this.refreshFailCount();
    });
  }

  rankBtn(): void {
    if (gameRoleDataManager.roleVo.level < RANKINGS_FROM) uicreator.showToast(Lang[100177]);
    else uicreator.showRankMain(RANKING);
  }

  /** What places earn (1), or the fights of late (2). */
  btn_arenaInfoUI(_touch: unknown, tab: number): void {
    uicreator.showArenaInfoUI(tab, this);
  }

  afterClose(): void {
    super.afterClose();
    this.callBack?.();
  }
}
