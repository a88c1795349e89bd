/*
 * Lists the own server's bosses, keeps the turns growing with time and asks the server again when
 * the next boss time has passed. Each answer replaces body; draw then renews the list, the opened
 * boss panel and the turns, and sets one countdown that asks anew and so leads to the next draw.
 * showTurns and onBuy change body in place between two answers.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { restore } from '~/data/kit/restore';
import modelData from '~/data/modelData';
import type { Label, Node } from '~/engine';
import ModePanel, { type Mode, state } from '~/modes/ModePanel';
import type TurnsLine from '~/modes/TurnsLine';
import wildBossData from '~/modes/WildBossData';
import type { getWildBossInfoBack } from '~/net/messages.generated';
import { format } from '~/ui/format';
import { countDown } from '~/ui/kit/countDown';
import type tableView from '~/ui/list/tableView';
import timeUtil from '~/ui/timeUtil';
import uicreator from '~/ui/uicreator';
import { listOf } from './fieldBosses';
import type WildBossItem from './WildBossItem';
import type WildBossPanel from './WildBossPanel';

const BUYING = 8;
/** The server's clock may be behind: it isn't asked again at once. */
const PAUSE = 5;
const RULES = [
  '1.每天早上8点-凌晨2点每30分钟刷新一次野外BOSS',
  '2.BOSS刷新10分钟后会逃跑',
  '3.击杀BOSS后，掉落属于拥有归属权的玩家',
  '4.要抢占BOSS，必须击败当前BOSS归属的玩家',
  '5.玩家拥有BOSS归属权3分钟后即算击杀BOSS',
  '6.重复挑战BOSS不需要再消耗挑战次数',
  '7.达到指定VIP等级的玩家，可挑战VIP专属BOSS，奖励更丰厚，稀有掉落概率翻倍！',
].join('\n');

/**
 * A missing entry counts as 0.
 */
const config = (id: number): number => Number(modelData.getConfigById(id)?.value ?? 0);

/** Bosses of the own server: whoever holds one long enough gets what it drops. */
export default class WildBossUI extends ModePanel {
  hours!: Label;
  turns!: TurnsLine;
  list!: tableView<WildBossItem>;
  empty!: Node;
  body!: getWildBossInfoBack;
  /** The boss that is looked at above the list. */
  opened?: WildBossPanel;
  private stop?: () => void;

  get mode(): Mode {
    return {
      title: 'common_wildboss',
      slot: 11,
      state: state(
        ['getWildBossInfo'],
        body => {
          this.body = body;
          wildBossData.wildbosslist.times = body.times;
        },
        { says: '获取信息失败' },
      ),
    };
  }

  /** Asked anew by cells, and when the game is told of a loss. */
  initList(): void {
    this.ask();
  }

  draw(): void {
    const { bossList } = this.body;
    const array = listOf(bossList, id => modelData.getWildBosssById(id), gameRoleDataManager.roleVo.level);
    this.list.renew({ array, fatherUI: this });
    this.empty.active = !array.length;
    // The panel above the list may have been closed since, so it is renewed only while valid.
    if (this.opened?.isValid) this.opened.renew(bossList);
    this.showTurns();
    // The countdown of the last draw has to end first, or each draw would add another one that
    // asks the server.
    this.stop?.();
    // Only the first boss is looked at; with an empty list or a time of 0 no countdown is set.
    const next = bossList[0]?.nextTime;
    // With next at 1000 and the time at 900, the question comes at 1001. If it is 1010 already, it
    // comes at 1015, so an answer that still names a past time doesn't lead to asking without a
    // pause.
    const soonest = timeUtil.getCurTime() + PAUSE;
    this.stop = next
      ? countDown(
          this,
          Math.max(next + 1, soonest),
          () => {},
          () => this.ask(),
        )
      : undefined;
  }

  private showTurns(): void {
    const { times, lastRecoverTime: since } = this.body;
    const most = config(10_171);
    // Without a starting time the interval is passed as 0.
    const grown = restore(times, since, most, since ? config(10_172) : 0, timeUtil.getCurTime());
    // Written back, so that the next call goes on from the grown count and its new start. Once
    // nothing is left to wait for, the start becomes 0.
    Object.assign(this.body, { times: grown.count, lastRecoverTime: grown.left ? grown.since : 0 });
    // The line gets this method as its callback, so the turns are worked out again from body.
    this.turns.show(format('挑战次数：%s/%s', grown.count, most), grown.left, () => this.showTurns());
  }

  onBuy(): void {
    // Bought turns are added to the count that showTurns has already grown; it is then worked out
    // anew if the panel is still there.
    uicreator.showBuyCountUI(BUYING, this.body.buyTimes, count => {
      this.body.times += count;
      this.body.buyTimes += count;
      if (this.isValid) this.showTurns();
    });
  }

  playerdescBtn(): void {
    uicreator.showZhaoXiangPlayDescPanel(RULES);
  }
}
