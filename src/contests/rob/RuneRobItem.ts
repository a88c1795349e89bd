/*
 * Shows one player whose runes can be robbed and starts the fight against him. The fight's result
 * goes into the shared data: a turn less, perhaps one more successful rob, perhaps a beaten rival.
 * Afterwards the panel is redrawn from that data and may fetch new rivals.
 */
import timeUtil from '~/data/timeUtil';
import type { Digits, Label, Node } from '~/engine';
import type { PVPPlayerVo } from '~/net/messages.generated';
import { playBattle } from '~/ui/kit/playBattle';
import { showHero } from '~/ui/kit/showHero';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import audioPlayer from '~/ui/sound/audioPlayer';
import { convertMainTopNum2Str } from '~/words/shortNumbers';
import runeRobData from './RuneRobData';
import type RuneRobUI from './RuneRobUI';

/** The runes of each place. */
const runes = ['3-6星符文', '2-5星符文', '2-3星符文'];
const TOO_FEW = '次数不足，请稍候再来挑战';
const TOO_FEW_LEFT = -2;
/** Row of `Configs`: the title from which only the result is shown. */
const SKIPS = 10_284;

/** Somebody whose runes can be robbed. */
export default class RuneRobItem extends viewCell {
  runes!: Label;
  power!: Digits;
  playerName!: Label;
  hero!: Node;
  challengeButton!: Node;
  robbed!: Node;
  private rival!: PVPPlayerVo;
  private panel!: RuneRobUI;

  init(index: number, { array, fatherUI }: ListData<PVPPlayerVo> & { fatherUI: RuneRobUI }): void {
    const rival = array[index];
    this.node.active = !!rival;
    if (!rival) return;
    Object.assign(this, { rival, panel: fatherUI });
    // The text depends on the place in the list, not on the rival; a place beyond the third gets
    // none.
    this.runes.string = runes[index] ?? '';
    this.power.text = `-${convertMainTopNum2Str(rival.capacity, 9)}`;
    this.playerName.string = rival.userName;
    this.challengeButton.active = !rival.status;
    this.robbed.active = !!rival.status;
    showHero(this.hero, rival.head);
  }

  challenge(): void {
    const { panel } = this;
    const { userId: target } = this.rival;
    playBattle(panel, {
      // Also refuses while the number of turns isn't known yet.
      check: () => (runeRobData.count ? undefined : TOO_FEW),
      send: ['robRuneFight', { target }],
      toasts: { [TOO_FEW_LEFT]: TOO_FEW },
      skips: () => timeUtil.titleOpen(SKIPS),
      ok({ fixedReward }, isWon) {
        audioPlayer.loadSound('audio/worldMap_seal');
        runeRobData.spend();
        // Progress towards the treasures hangs on a fixed reward in the answer, while the mark on
        // the rival hangs on the victory.
        if (fixedReward.length) runeRobData.totalRobTimes++;
        if (isWon) runeRobData.updataByUserId(target);
      },
      ended() {
        if (!panel.isValid) return;
        panel.draw();
        // Needs the rival's new status: with the third of three beaten, this is what brings the
        // next ones.
        panel.renewRobbed();
      },
    });
  }
}
