/*
 * Lists the bosses that all servers share, with the turns that are left and a way to buy more. The
 * answer to the request named in mode is kept in body, and draw fills the list and the line of
 * turns from it. A purchase changes the same body and redraws only that line.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import type { Label, Node } from '~/engine';
import ModePanel, { type Mode, state } from '~/modes/ModePanel';
import type TurnsLine from '~/modes/TurnsLine';
import wildBossData from '~/modes/WildBossData';
import type { getCrossWildBossInfoBack } from '~/net/messages.generated';
import { format } from '~/ui/format';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import type CrossServerWildbossItem from './CrossServerWildbossItem';
import { listOf } from './fieldBosses';

const BUYING = 11;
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
export default class CrossServerWildbossUI extends ModePanel {
  hours!: Label;
  turns!: TurnsLine;
  list!: tableView<CrossServerWildbossItem>;
  empty!: Node;
  body!: getCrossWildBossInfoBack;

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

  draw(): void {
    const { level } = gameRoleDataManager.roleVo;
    // The role's level goes into the choice of bosses; if none comes out, the empty note shows.
    const array = listOf(this.body.bossList, id => modelData.getCrossWildBosssById(id), level);
    this.list.renew({ array, fatherUI: this });
    this.empty.active = !array.length;
    this.showTurns();
  }

  private showTurns(): void {
    // If the config entry is missing, the most is 0, and 3 turns show as 3/0.
    const most = modelData.getConfigById(10_278)?.value ?? 0;
    // No turn grows back with time here, so there is nothing to count down and nothing to do at
    // its end.
    this.turns.show(format('挑战次数：%s/%s', this.body.times, most), 0, () => {});
  }

  onBuy(): void {
    // The counts are raised in place without asking the server again: times 2 and buyTimes 1
    // become 5 and 4 after buying 3. The panel may be gone by then, so only the drawing depends on
    // isValid.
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
