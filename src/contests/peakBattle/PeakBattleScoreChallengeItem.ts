/*
 * Fills one list cell with a rival's name, head, power and server, and hands a press of its button
 * to the panel's challenge.
 */
import type { TopBattlefieldRivalVo } from '~/net/messages.generated';
import type PlayerRow from '~/ui/kit/PlayerRow';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';
import type PeakBattleScoreChallengeUI from './PeakBattleScoreChallengeUI';

/** A rival who can be challenged. */
export default class PeakBattleScoreChallengeItem extends viewCell {
  player!: PlayerRow;
  private fight = () => {};

  init(
    index: number,
    { array, fatherUI }: ListData<TopBattlefieldRivalVo> & { fatherUI: PeakBattleScoreChallengeUI },
  ): void {
    const rival = array[index];
    // An index past the end hides the cell: with 4 rivals, index 4 shows nothing.
    this.node.active = !!rival;
    if (!rival) return;
    const { userName: name, head, vipLv: vip, capacity: power, serverId } = rival;
    this.player.show({ name, head, vip, power, under: uiUtils.getServerInfoById(serverId).name });
    // The rival is handed over as the same object, since the panel drops a beaten one by identity.
    this.fight = () => fatherUI.challenge(rival);
  }

  btn_challenge(): void {
    this.fight();
  }
}
