/*
 * Draws one place as a cell, locked or open by the player's title, and sends the player exploring
 * there. The answer holds either an event, which gets its own panel, or plain items. Afterwards
 * the page that owns the list redraws its stock and asks again for the waiting events.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import summonVo from '~/data/player/SummonVo';
import type { LookforShowRow } from '~/data/rows';
import type { Label, Node, Sprite } from '~/engine';
import { act } from '~/ui/kit/act';
import type RewardStrip from '~/ui/kit/RewardStrip';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import shaderUtil from '~/ui/tools/shaderUtil';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import Lang from '~/words/Lang';
import { showFind } from './finds';
import type XunFangUI from './XunFangUI';

/** A place to explore, and what can be found there. */
export default class XunFangItem extends viewCell {
  ground!: Sprite;
  rewards!: RewardStrip;
  goBtn!: Node;
  /** Tells which title opens it. */
  locked!: Node;
  title!: Label;
  private place?: LookforShowRow;
  private fatherUI!: XunFangUI;

  init(index: number, { array, fatherUI }: ListData<LookforShowRow> & { fatherUI: XunFangUI }): void {
    const place = array[index];
    this.node.active = !!place;
    Object.assign(this, { place, fatherUI });
    if (!place) return;
    // The limit itself is enough: with a titleLimit of 3, title 2 is locked out and title 3 may
    // go.
    const isLocked = gameRoleDataManager.roleVo.title < place.titleLimit;
    uiUtils.loadImg(`bg/ZhengZhaoBG/xunfang_itembg${place.type}`, this.ground);
    shaderUtil.setShader(this.ground.node, isLocked ? 1 : 0);
    this.rewards.show(place.show);
    this.goBtn.active = !isLocked;
    this.locked.active = isLocked;
    this.title.string = place.title;
  }

  showXunFang(): void {
    const { place, fatherUI } = this;
    if (!place) return;
    // Tied to the page rather than the cell, as the redraw below concerns the whole page.
    act(fatherUI, {
      send: ['lookFor', { type: place.type }],
      ok: ({ info, itemVoList }) => {
        // Lowers the count held here by one, never below zero, so that drawStock has the new
        // number to show.
        summonVo.lookForTimes = Math.max(0, summonVo.getLookFor().count - 1);
        if (info) showFind(info, fatherUI);
        else uicreator.showXunFangPanelOne(itemVoList);
      },
      redraw: () => {
        fatherUI.drawStock();
        fatherUI.refresh();
      },
      toasts: { [-1]: Lang[100392] },
    });
  }
}
