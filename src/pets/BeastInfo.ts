/*
 * Fills the first page of the pet panel, in one of two ways by the level of the chosen pet. Above
 * level 0 it shows the totals of all pets and the chosen pet's dragon balls; at level 0 it shows
 * the price in fragments and lets the player activate the pet. A successful activation goes back
 * through the panel's `took`, which draws the page again.
 */
import attrData from '~/data/attr/AttrData';
import { petPower } from '~/data/attr/power';
import { dragonBalls } from '~/data/bag/stores';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { isPaid } from '~/data/growth';
import { player } from '~/data/growth/player';
import { canImprove } from '~/data/kit/socket';
import { BALL_DAYS, ballPlaces, ballSockets } from '~/data/sockets';
import type { Label, Node } from '~/engine';
import type Attributes from '~/ui/kit/Attributes';
import { act } from '~/ui/kit/act';
import type CostLine from '~/ui/kit/CostLine';
import type SlotCell from '~/ui/kit/SlotCell';
import { ownedThing } from '~/ui/kit/things';
import uicreator from '~/ui/uicreator';
import BeastTab from './BeastTab';
import { teamLines } from './summary';

/** What all pets give together; of one that the player lacks, what wakes it. */
export default class BeastInfo extends BeastTab {
  beastActivated!: Node;
  attributes!: Attributes;
  awake!: Label;
  fighting!: Label;
  power!: Label;
  /** Places for dragon balls, or what opens them. */
  balls: SlotCell[] = [];
  noBalls!: Node;

  beastNoActivated!: Node;
  told!: Label;
  price!: CostLine;
  red!: Node;

  protected draw(): void {
    const { level } = this.panel.dataVo;
    this.beastActivated.active = level > 0;
    this.beastNoActivated.active = level <= 0;
    if (level > 0) this.showAll();
    else this.showPrice();
  }

  /** Another player's pets count with his bonds and dragon balls. */
  private showAll(): void {
    const { petList, teamVo } = this.panel;
    const bonds = (teamVo ?? gameRoleDataManager.roleVo).petPartnerIds;
    // Finds the balls whose ids the given pets wear, among the other player's balls or one's own.
    const wornBy = (pets: typeof petList) => {
      const ids = new Set(pets.flatMap(pet => pet.dragoBallList));
      return (teamVo?.dragonBallList ?? dragonBalls.list).filter(({ id }) => ids.has(id));
    };
    // Each pet is counted with its own balls only; passing all worn balls for every pet would
    // count them many times over.
    const power = petList.reduce((sum, pet) => sum + petPower(pet, wornBy([pet])), 0);
    const awake = petList.filter(pet => pet.level > 0);
    const fights = petList.some(pet => this.panel.isFighting(pet));
    // Here all pets are taken together, so all balls they wear go in at once.
    this.attributes.show(teamLines(attrData.getPetAttr(petList, bonds, wornBy(petList))));
    this.awake.string = `${awake.length}/${petList.length}`;
    this.fighting.string = `${fights ? 1 : 0}/1`;
    this.power.string = String(Math.trunc(power));
    this.showBalls();
  }

  private showBalls(): void {
    const { dataVo: pet, teamVo } = this.panel;
    // The days are those of the player who looks, even when the pet belongs to someone else.
    const isOpen = gameRoleDataManager.roleVo.openDays >= BALL_DAYS;
    const places = isOpen ? ballPlaces(pet) : [];
    const owned = teamVo?.dragonBallList ?? dragonBalls.list;
    this.balls.forEach((slot, i) => {
      // A place without a row needs 0 stars, but it is hidden by the next line anyway.
      const opens = places[i]?.needEnhanceLv ?? 0;
      slot.node.active = i < places.length;
      const ball = owned.find(({ id }) => id === pet.dragoBallList[i]);
      // A ball already worn is shown whatever the stars. An empty place that needs 3 stars is
      // locked for a pet with 2 and open for one with 3.
      const isLocked = !ball && pet.intensifyLevel < opens;
      const { isOther } = this.panel;
      const hasDot = !isOther && canImprove(ballSockets, { location: pet.id, position: i });
      const thing = ball && ownedThing(ball);
      slot.show(isLocked ? { locked: `升至${opens}星` } : { thing, closed: isOther, dot: hasDot });
      slot.taps = [() => this.chooseBall(i, isLocked)];
    });
    // Before the opening day there are no places either, but then this note stays hidden too.
    this.noBalls.active = isOpen && !places.length;
  }

  private chooseBall(position: number, isLocked: boolean): void {
    const { panel } = this;
    if (panel.isOther) return;
    // The place counts from 0 here and from 1 in the chooser, so the first slot is passed as 1.
    if (isLocked) uicreator.showToast('龙珠位置未解锁');
    else uicreator.shoChoiceDragonBall(panel.dataVo, position + 1, panel);
  }

  private showPrice(): void {
    const { fragmentId: id, needNum: num, desc } = this.panel.dataVo.xmlInfo;
    const price = { items: [{ id, num }] };
    this.told.string = desc;
    this.price.show(price);
    this.red.active = isPaid(price, player);
  }

  toActivate(): void {
    const { panel } = this;
    const pet = panel.dataVo;
    act(this, {
      check: () => this.price.missing(),
      send: ['petActivate', { petId: pet.id }],
      toasts: { [-1]: '已经激活', [-1000]: '道具不足' },
      ok: ({ petVo }) => {
        panel.took(petVo);
        uicreator.showBeastStarSuccess(pet, true, panel);
      },
    });
  }
}
