import modelData from '~/data/modelData';
import type { FieldBossRow } from '~/data/rows';
import wildBossData from '~/data/stores/WildBossData';
import timeUtil from '~/data/timeUtil';
import type { getWildBossInfoBack } from '~/net/messages.generated';
import { format } from '~/words/format';
import { type Mode, state } from '../ModePanel';
import { returningTurns } from '../returningTurns';
import FieldBossesUI from './FieldBossesUI';
import { wildBossReturns } from './fieldBosses';
import type WildBossPanel from './WildBossPanel';

const RULES = [
  '1.每天早上8点-凌晨2点每30分钟刷新一次野外BOSS',
  '2.BOSS刷新10分钟后会逃跑',
  '3.击杀BOSS后，掉落属于拥有归属权的玩家',
  '4.要抢占BOSS，必须击败当前BOSS归属的玩家',
  '5.玩家拥有BOSS归属权3分钟后即算击杀BOSS',
  '6.重复挑战BOSS不需要再消耗挑战次数',
  '7.达到指定VIP等级的玩家，可挑战VIP专属BOSS，奖励更丰厚，稀有掉落概率翻倍！',
].join('\n');

/** Bosses of the own server: whoever holds one long enough gets what it drops. */
export default class WildBossUI extends FieldBossesUI {
  body!: getWildBossInfoBack;
  protected readonly buying = 8;
  protected readonly rules = RULES;
  /** The boss that is looked at above the list. */
  opened?: WildBossPanel;

  get mode(): Mode {
    return {
      title: 'common_wildboss',
      slot: 11,
      state: state(
        ['getWildBossInfo'],
        body => {
          this.body = body;
          // No shared record: purchases are counted in both
          const { times, lastRecoverTime, bossList } = body;
          Object.assign(wildBossData.wildbosslist, { times, lastRecoverTime, bossList });
        },
        { says: '获取信息失败' },
      ),
    };
  }

  /** Asked anew by cells, and when the game is told of a loss. */
  initList(): void {
    this.ask();
  }

  protected rowOf(id: number): FieldBossRow | undefined {
    return modelData.getWildBosssById(id);
  }

  draw(): void {
    super.draw();
    const { bossList } = this.body;
    if (this.opened?.isValid) this.opened.renew(bossList);
    const next = bossList[0]?.nextTime;
    if (next) this.askLater(next + 1 - timeUtil.getCurTime());
  }

  protected showTurns(): void {
    const { count, most, left } = returningTurns(this.body, wildBossReturns);
    this.turns.show(format('挑战次数：%s/%s', count, most), left, () => this.showTurns());
  }
}
