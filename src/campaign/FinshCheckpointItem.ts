/*
 * Shows an item with its count, the VIP level it needs and the time it has left, and sends the
 * request to use or discard it. `init` keeps what it is given and must run before `start`, which
 * fills the labels and begins the countdown to `end`. `onClicked` checks level and time for using
 * only. Both ways finish in `done`, which tells the opener and closes the panel.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import timeUtil from '~/data/timeUtil';
import type ItemVo from '~/data/vo/ItemVo';
import { Component, type Label } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import { countDown } from '~/ui/kit/countDown';
import type ItemFace from '~/ui/kit/ItemFace';
import uicreator from '~/ui/uicreator';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';

const USE = 1;

/** An item that can be used for a time only. */
export default class FinshCheckpointItem extends Component {
  face!: ItemFace;
  nameT!: Label;
  describeT!: Label;
  vipT!: Label;
  timeT!: Label;
  itemVo!: ItemVo;
  fatherUI?: unknown;
  callBack?: () => void;

  init(itemVo: ItemVo, fatherUI?: unknown, callBack?: () => void): void {
    Object.assign(this, { itemVo, fatherUI, callBack });
  }

  start(): void {
    const { xmlInfo, num } = this.itemVo;
    this.face.show({ info: xmlInfo, count: num });
    this.nameT.string = `${xmlInfo.name} x${num}`;
    this.describeT.string = xmlInfo.desc;
    this.vipT.string = `VIP${xmlInfo.needVipLv ?? 0}`;
    this.vipT.node.color = this.isVip ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_RED;
    // Text and colour are written together, so the time left is always green and the notice at the
    // end always red.
    const write = (text: string, color: number) => {
      this.timeT.string = text;
      this.timeT.node.color = color;
    };
    countDown(
      this,
      this.end,
      left => write(timeUtil.second2Str(left), ColorType.TAVRIN_GREEN),
      () => write(Lang[100239], ColorType.TAVRIN_RED),
    );
  }

  private get isVip(): boolean {
    // An item that names no level needs level 0. The level itself is enough: VIP 3 may use what
    // needs 3, but not 4.
    return gameRoleDataManager.roleVo.vipLv >= (this.itemVo.xmlInfo.needVipLv ?? 0);
  }
  private get end(): number {
    // Gained at 1000 with a validity of 600, it ends at 1600. Without a validity it ends at the
    // moment it was gained.
    return this.itemVo.gainTime + (this.itemVo.xmlInfo.validity ?? 0);
  }

  /** Uses it, or throws it away. */
  onClicked(_event: unknown, button: string | number): void {
    // One piece goes at a time, however many the item holds.
    const fields = { itemId: this.itemVo.xmlId, num: 1 };
    const done = () => {
      this.callBack?.();
      gameContext.closePanel(this.node);
    };
    if (Number(button) === USE)
      act(this, {
        // The level is looked at first, so a player who fails both tests reads about the level. At
        // the very moment of `end` the time is already over.
        check: () => {
          if (!this.isVip) return Lang[100236];
          return this.end > timeUtil.getCurTime() ? undefined : Lang[100237];
        },
        send: ['useItemSend', fields],
        // `done` is handed on to the reward display here, while discarding calls it directly after
        // its toast.
        ok: ({ itemVoList }) => globalManager.receiveAndShow(itemVoList, false, done, undefined, 1),
      });
    else
      act(this, {
        send: ['discardItem', fields],
        ok: () => {
          uicreator.showToast(Lang[100238]);
          done();
        },
      });
  }
}
