/*
 * Shows one rival of the list and starts the fight against him. The list hands each cell the
 * shared array and the panel it sits in, and the cell keeps both for later. A fight changes only
 * the shared data, namely the turns and the rival's status, and the panel then redraws all its
 * cells from there.
 */
import timeUtil from '~/data/timeUtil';
import type { Digits, Label, Node, Sprite } from '~/engine';
import type { PVPPlayerVo } from '~/net/messages.generated';
import { addVipFrame } from '~/ui/badges';
import { playBattle } from '~/ui/kit/playBattle';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { lookAtTeam } from '~/ui/otherTeam';
import uiUtils from '~/ui/uiUtils';
import { convertMainTopNum2Str } from '~/words/shortNumbers';
import resourceContentionData from './ResourceContentionData';
import type ResourceContentionUI from './ResourceContentionUI';

const TOO_FEW = -2;
/** Row of `Configs`: the title from which only the result is shown. */
const SKIPS = 10_283;

/** A rival for treasures. */
export default class ResourceContentionItem extends viewCell {
  power!: Digits;
  playerName!: Label;
  head!: Sprite;
  vipFrame!: Sprite;
  vipNumber!: Node;
  challengeButton!: Node;
  beaten!: Node;
  private rival!: PVPPlayerVo;
  private panel!: ResourceContentionUI;

  init(index: number, { array, fatherUI }: ListData<PVPPlayerVo> & { fatherUI: ResourceContentionUI }): void {
    const rival = array[index];
    // A cell beyond the end of the array is hidden and left as it was.
    this.node.active = !!rival;
    if (!rival) return;
    Object.assign(this, { rival, panel: fatherUI });
    this.power.text = `-${convertMainTopNum2Str(rival.capacity, 9)}`;
    this.playerName.string = rival.userName;
    uiUtils.loadPlayerIcon(rival.head, this.head);
    addVipFrame(rival.vipLv, this.vipFrame, this.vipNumber);
    this.challengeButton.active = !rival.status;
    this.beaten.active = !!rival.status;
  }

  look(): void {
    lookAtTeam(this.rival);
  }

  challenge(): void {
    const { panel } = this;
    const { userId: target } = this.rival;
    playBattle(panel, {
      // Zero turns and turns not yet told are refused alike.
      check: () => (resourceContentionData.count ? undefined : '[次数不足，请稍候再来挑战]'),
      send: ['btFight', { target }],
      toasts: { [TOO_FEW]: '次数不够！', other: '操作过于频繁！' },
      skips: () => timeUtil.titleOpen(SKIPS),
      ok(_, isWon) {
        // A turn is spent whether the fight is won or lost; only a victory marks the rival.
        resourceContentionData.spend();
        if (isWon) resourceContentionData.updataByUserId(target);
      },
      ended() {
        // The panel may have been closed while the battle ran.
        if (panel.isValid) panel.draw();
      },
    });
  }
}
