/*
 * Supplies what the cross-server bosses need on top of FieldBossesUI: the request, the rows, the
 * rules and the line of turns. The reply is kept as body, which the inherited drawing and buying
 * work on, and its number of turns is also written to the shared store.
 */
import modelData from '~/data/modelData';
import type { FieldBossRow } from '~/data/rows';
import wildBossData from '~/data/stores/WildBossData';
import type { getCrossWildBossInfoBack } from '~/net/messages.generated';
import { format } from '~/words/format';
import { type Mode, state } from '../ModePanel';
import FieldBossesUI from './FieldBossesUI';

const RULES = [
  '1.每天8点-次日2点开放。',
  '2.击杀BOSS后，掉落属于拥有归属权的玩家。',
  '3.等级越高的BOSS复活时间越长。',
  '4.未击杀BOSS则不消耗挑战次数。',
  '归属权：',
  '1.首次攻击BOSS可获得BOSS归属权。',
  '2.要抢占归属权，必须击败当前BOSS归属的玩家。',
  '3.占领满30分钟仍未击杀boss将会失去该boss的归属权',
].join('\n');

/** Bosses whom players of all servers fight for. */
export default class CrossServerWildbossUI extends FieldBossesUI {
  body!: getCrossWildBossInfoBack;
  protected readonly buying = 11;
  protected readonly rules = RULES;

  get mode(): Mode {
    return {
      title: 'common_crosswildboss',
      slot: 15,
      state: state(
        ['getCrossWildBossInfo'],
        body => {
          this.body = body;
          wildBossData.corssWildbosslist.times = body.times;
        },
        { says: '获取信息失败' },
      ),
    };
  }

  protected rowOf(id: number): FieldBossRow | undefined {
    return modelData.getCrossWildBosssById(id);
  }

  protected showTurns(): void {
    // Without a config row the maximum reads 0. No wait for a next turn is counted here: the time
    // left is 0 and the callback does nothing.
    const most = modelData.getConfigById(10_278)?.value ?? 0;
    this.turns.show(format('挑战次数：%s/%s', this.body.times, most), 0, () => {});
  }
}
