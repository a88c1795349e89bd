import gameRoleDataManager from '~/data/gameRoleDataManager';
import summonVo from '~/data/player/SummonVo';
import { type Digits, type Label, Layout, type Node, type Sprite } from '~/engine';
import type { ArenaPlayerVo } from '~/net/messages.generated';
import type PlaceMark from '~/ui/kit/PlaceMark';
import { playBattle } from '~/ui/kit/playBattle';
import { showHero } from '~/ui/kit/showHero';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { lookAtTeam } from '~/ui/otherTeam';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type NewArenaUI from './NewArenaUI';
import { MOVED } from './places';

const SIZE = 0.9;
/** For name and badge. */
const ROOM = 180;
/** From here on power is told in ten thousands. */
const LONG = 1_000_000;

/** A place on the arena's ladder, by turns at the left and at the right. */
export default class NewArenaItem extends viewCell {
  /** The hero on his platform, and what is told beside him. */
  stage!: Node;
  info!: Node;
  platform!: Sprite;
  hero!: Node;
  place!: PlaceMark;
  nameLine!: Node;
  userName!: Label;
  vip!: Digits;
  power!: Digits;
  challenge!: Node;
  oneKey!: Node;
  defence!: Node;
  private player?: ArenaPlayerVo;
  private panel?: NewArenaUI;
  private sides?: readonly [left: number, right: number];

  init(index: number, { array, listUI }: ListData<ArenaPlayerVo | undefined> & { listUI: NewArenaUI }): void {
    const player = array[index];
    this.node.active = !!player;
    Object.assign(this, { player, panel: listUI });
    if (!player) return;
    const { userId, rank, userName, vipLv, capacity, generalXmlId, canDare } = player;
    const isOwn = userId === gameRoleDataManager.roleVo.userId;
    const isBelow = rank > summonVo.arenaRank || !summonVo.arenaRank;

    this.sides ??= [this.stage.x, this.info.x];
    const [left, right] = this.sides;
    [this.stage.x, this.info.x] = index % 2 ? [left, right] : [right, left];

    this.platform.setPicture(`arena/platform_${isOwn ? 'self' : 'other'}`);
    showHero(this.hero, generalXmlId, { size: SIZE });
    this.place.show(rank, rank ? format(Lang[101436], rank) : undefined);
    this.userName.string = userName;
    this.vip.text = vipLv ? `V${vipLv}` : '';
    // With a long name it gets smaller, so that the badge stays on the card
    this.nameLine.getComponent(Layout)!.updateNow();
    this.nameLine.scale = Math.min(1, ROOM / this.nameLine.width);
    this.power.text = `-${capacity > LONG ? `${Math.floor(capacity / 10_000)}w` : capacity}`;
    this.defence.active = isOwn;
    this.oneKey.active = !isOwn && isBelow;
    this.challenge.active = !isOwn && !isBelow && canDare === 1;
  }

  /** Fights for the place of somebody above. */
  challengeBtn(): void {
    const { player, panel } = this;
    if (!player || !panel) return;
    if (summonVo.arenaRemainDareTimes <= 0) {
      panel.bugBtn();
      return;
    }
    playBattle(panel, {
      send: ['arenaDare', { hitUserId: player.userId, targetRank: player.rank, num: 1 }],
      ok: () => {
        summonVo.arenaRemainDareTimes--;
      },
      // Their place, or the own one, is another by now
      failed: () => panel.isValid && panel.reInit(),
      toasts: { other: MOVED },
      ended: body => {
        if (body.rankChange && body.rank === body.maxRank) uicreator.showRecordHighUI(body);
        if (panel.isValid) panel.reInit();
      },
    });
  }

  /** Many fights at once against somebody below, without a look at them. */
  oneKeyChallenge(): void {
    const { player, panel } = this;
    if (!player || !panel) return;
    uicreator.showNewArenaOneKey(player, summonVo.arenaBuyTimes, left => {
      panel.failCount = left;
      if (panel.isValid) panel.reInit();
    });
  }

  checkHeroBtn(): void {
    uicreator.createNewGeneral(0);
  }

  look(): void {
    if (this.player && !this.defence.active) lookAtTeam(this.player);
  }
}
