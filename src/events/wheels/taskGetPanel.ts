/*
 * Lists the tasks of the tree event with their progress, and lets the player claim coupons or go
 * where a task is done. A row joins the progress from the store with the type, target and reward
 * from the tables, while `kinds` gives its text and its way. The panel follows the store, so
 * claims and newly fetched progress come back through `draw`.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import rechargeInfo from '~/data/player/RechargeInfo';
import type { SkyDragonTaskRow } from '~/data/rows';
import timeUtil from '~/data/timeUtil';
import { Component } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type { RewardText } from '~/ui/kit/RewardRow';
import type { RewardList } from '~/ui/kit/rewardList';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import dracoSendPoData, { stateOf } from './DracoSendPoData';

const COUPON = 20_173;
const RECHARGING = 6;
const CASH = 5;
const SHOP = 1;
const ARENA = 4;
const TASKS_FROM = 24;

/** What a task asks for by its type, and what leads there; false where it isn't open yet. */
const kinds: Record<number, { text: string; go(back: () => void): unknown } | undefined> = {
  1: {
    text: Lang[103049],
    // Below level 24 the explicit false keeps the task panel open under the toast.
    go(back) {
      if (gameRoleDataManager.roleVo.level >= TASKS_FROM) return uicreator.showTaskUI(back);
      uicreator.showToast(Lang[100246]);
      return false;
    },
  },
  2: {
    text: Lang[103050],
    // A closed function makes the whole expression false, which also leaves the panel open.
    go: back => timeUtil.functionOpen(ARENA, true).isOpen && uicreator.showNewArena(undefined, back),
  },
  3: { text: Lang[103051], go: back => uicreator.showHangUpUI(back) },
  4: { text: Lang[103052], go: back => uicreator.WelfareUI(CASH, back) },
  5: { text: Lang[103053], go: back => uicreator.showShopping(SHOP, back) },
  6: { text: Lang[103054], go: back => rechargeInfo.choseRecharge(undefined, back) },
};

/** Tasks that give coupons for the treasure tree. */
export default class taskGetPanel extends Component {
  list!: RewardList;

  init(_page?: Component): void {}

  start(): void {
    this.draw();
    dracoSendPoData.follow(this, () => this.draw());
    // Asked for after `follow`, so the answer can't slip past the panel; until then it shows what
    // the store already knows.
    dracoSendPoData.initData();
  }

  private draw(): void {
    const array = dracoSendPoData.getAllTask().flatMap((task): RewardText | [] => {
      const row = modelData.getSendPoTaskInfoById(task.id);
      const kind = kinds[row?.type ?? 0];
      // The empty array makes `flatMap` drop tasks without a table row or a known type.
      if (!row || !kind) return [];
      // Target and progress take the same conversion, so both stand in one unit.
      const [needed, done] = [row.parm, task.param].map(
        row.type === RECHARGING ? commonUtil.moneyTransfer : Number,
      );
      // The count is left out for a single coupon: 1 gives undefined, 3 gives 3.
      return {
        text: format(kind.text, needed, done, needed),
        rewards: [{ id: COUPON, count: row.rewards > 1 ? row.rewards : undefined }],
        state: stateOf(task),
        claim: () => this.claim(row),
        go: () => {
          // Compared with false itself, because an opener that returns nothing has still opened
          // something. The callback fetches the tasks again on the way back.
          if (kind.go(() => dracoSendPoData.initData()) !== false) gameContext.closePanel(this.node);
        },
      };
    });
    this.list.renew({ array });
  }

  private claim({ id, rewards }: SkyDragonTaskRow): void {
    act(
      this,
      {
        send: ['skyDragonTaskActivity', { id }],
        // The store hears of the claim even if the panel was closed meanwhile; only the toast
        // depends on the panel.
        ok: () => {
          dracoSendPoData.claimed(id);
          if (this.isValid) uicreator.showToast(`${Lang[100267]}${rewards}${Lang[103055]}`);
        },
      },
      id,
    );
  }
}
