/*
 * Shows one miner with his hero, power and remaining life, or an empty place. `CrossMineFightUI`
 * calls `show` for each visible place on every draw, and `look` uses the id kept from there.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Component, type Label, type Node, type ProgressBar } from '~/engine';
import type { MineOccupyInfoVO } from '~/net/messages.generated';
import { showHero } from '~/ui/kit/showHero';
import { lookAtTeam } from '~/ui/otherTeam';
import { convertMoneyNum2Str } from '~/words/shortNumbers';

/** A place in a mine: a player who digs, or room for one. */
export default class MinerPlace extends Component {
  filled!: Node;
  free!: Node;
  hero!: Node;
  who!: Label;
  vip!: Label;
  power!: Label;
  life!: ProgressBar;
  share!: Label;
  beaten!: Node;
  mine!: Node;
  private userId = 0;

  show(miner: MineOccupyInfoVO | undefined): void {
    const player = miner?.playerVo;
    this.filled.active = !!player;
    this.free.active = !player;
    if (!player) return;
    const { userId, name, vipLv, capacity, heroXmlId } = player;
    // A negative value would upset the bar and the test for a beaten miner, so it counts as 0.
    const life = Math.max(0, miner.percent);
    this.userId = userId;
    showHero(this.hero, heroXmlId, { size: 0.85 });
    this.who.string = name;
    this.vip.string = vipLv ? `VIP${vipLv}` : '';
    this.power.string = convertMoneyNum2Str(capacity);
    this.life.progress = life;
    // Rounded down, so that a life of 0.996 reads 99% and not 100%.
    this.share.string = `${Math.floor(100 * life)}%`;
    this.beaten.active = !life;
    this.mine.active = userId === gameRoleDataManager.roleVo.userId;
  }

  look(): void {
    // The id is 0 until a miner was shown here.
    if (this.userId) lookAtTeam({ userId: this.userId });
  }
}
