/*
 * Shows one tower as a list of floors and lets the player sweep it or begin it anew. The record of
 * each tower lives in killGeneralData; the panel reads it through a getter, changes it in place
 * when the server agrees, and then draws again from it. Sweeping and resetting share one path:
 * check on the spot, ask in a panel of their own, send, update the record, redraw. A climb comes
 * in from outside, as the challenge panel changes the same record and calls draw.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import type { KillGeneralRow } from '~/data/rows';
import type { Digits, Label, Node } from '~/engine';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { convertMainTopNum2Str } from '~/words/shortNumbers';
import type { ContestHub } from '../contests';
import ModePanel, { type Mode, state } from '../ModePanel';
import { resetObjection } from '../resets';
import type KillGeneralItem from './KillGeneralItem';
import killGeneralData, { type TowerInfo } from './killGeneralData';

/** A floor of the tower as it stands in the list: a layer, or the roof above them all. */
export interface Floor {
  /**
   * Missing for the roof, which is how the list's items tell it from a layer.
   */
  row?: KillGeneralRow;
  /** Counted from the ground. */
  number: number;
}

const SINK = 0.6;
/** Floors that are seen above the present one. */
const ABOVE = 2;

/** A tower of generals, climbed layer by layer. */
export default class KillGeneral extends ModePanel {
  best!: Label;
  power!: Digits;
  list!: tableView<KillGeneralItem>;
  sweepDot!: Node;
  type = 1;
  /** Where the tower stood when it was drawn last. */
  private seen?: number;

  init(hub?: ContestHub, type = 1): void {
    super.init(hub);
    this.type = type;
  }

  /**
   * The type is taken into the closure, so that the answer is filed under the tower it was asked
   * for even if the record names none.
   */
  get mode(): Mode {
    const { type } = this;
    return {
      title: 'title_killGeneral',
      slot: 0,
      state: state(['getKillGeneralInfo', { type }], body => killGeneralData.initData(body, type), {
        says: '获取修炼之塔信息失败',
        closes: true,
      }),
    };
  }

  /**
   * Looked up at each use, since a later answer may put another object in its place. Before the
   * first answer this is a fresh empty object, and anything written to it is lost.
   */
  get info(): TowerInfo {
    return killGeneralData.of(this.type) ?? {};
  }

  draw(): void {
    const { layer = 0, maxLayer = 0 } = this.info;
    this.best.string = String(maxLayer);
    this.power.text = `-${convertMainTopNum2Str(gameRoleDataManager.roleVo.capacity, 9)}`;
    this.sweepDot.active = killGeneralData.judgeTypeRed(this.info);

    // Numbers are given from the ground up before the list is turned round, so the roof ends at
    // index 0. With 50 layers there are 51 floors, and after layer 2 the next one, number 3,
    // stands at index 50 - 2 = 48.
    const rows = Object.values(modelData.getAllKillGenerals() ?? {}).filter(({ type }) => type === this.type);
    const array: Floor[] = rows.map((row, i) => ({ row, number: i + 1 }));
    array.push({ number: rows.length + 1 });
    array.reverse();
    this.list.renew({ array, fatherUI: this });
    this.sinkTo(rows.length - layer, layer);
  }

  /** The tower sinks until the next layer is before the player. */
  private sinkTo(floor: number, layer: number): void {
    // Two floors are kept in view above the next layer: index 48 scrolls to 46. Near the roof the
    // result would be negative and is held at 0.
    const y = Math.max(0, floor - ABOVE) * (this.list.cell?.height ?? 0);
    // The first draw places the list by index; later ones glide, and only if the layer has
    // changed, so a mere redraw leaves the player's own scrolling alone.
    if (this.seen === undefined) this.list.scrollToIndex(Math.max(0, floor - ABOVE), true);
    else if (this.seen !== layer) this.list.scrollToOffset({ y }, SINK);
    this.seen = layer;
  }

  sweep(): void {
    const { type, info } = this;
    if (!killGeneralData.judgeTypeRed(info)) {
      uicreator.showToast(Lang[100996]);
      return;
    }
    uicreator.showKillGeneralPanel(info.maxLayer ?? 0, () =>
      act(this, {
        send: ['moppingKillGeneral', { type }],
        ok: ({ itemVoList }) => {
          // The record may be a newer one than at the tap
          this.info.layer = this.info.maxLayer;
          globalManager.receiveAndShow(itemVoList);
        },
        redraw: () => this.draw(),
      }),
    );
  }

  reset(): void {
    const { type, info } = this;
    const { maxLayer = 0, resetCount = 0 } = info;
    // A VIP level without a row allows no resets.
    const allowed = Number(
      modelData.getVipItemByVipLv(gameRoleDataManager.roleVo.vipLv)?.resetKillGeneralTimes ?? 0,
    );
    // A tower never climbed is turned away first, before resets are counted against what the VIP
    // level allows.
    const objection = maxLayer ? resetObjection(resetCount, allowed) : '没有需要重置的塔层';
    if (objection) {
      uicreator.showToast(objection);
      return;
    }
    uicreator.showKillGeneralSurePanel(this, resetCount, allowed, () =>
      act(this, {
        send: ['resetKillGeneral', { type }],
        ok: () => {
          // maxLayer stays, so a tower with a record of 5 can be swept from 0 to 5 at once. The
          // count is read again here, because the record may have been replaced since the tap.
          Object.assign(this.info, { layer: 0, resetCount: (this.info.resetCount ?? 0) + 1 });
          uicreator.showToast(Lang[100994]);
        },
        redraw: () => this.draw(),
        toasts: { [-1]: '不需要重置', [-1000]: '重置所需钻石不足' },
      }),
    );
  }

  showRules(): void {
    uicreator.showHowToPlay(Lang[100989]);
  }
  showRanking(): void {
    uicreator.showKillGeneralRank(this.type);
  }
  showDrops(): void {
    uicreator.showKillGeneralAwardUI(this.type);
  }
}
