/*
 * Draws one spot of the map from the spot itself, the map's chapters and rival, and the stage
 * reached in `instanceData`. `initPrefab` settles the picture, the label, the tip, the head and at
 * last the hopping signs. It sets each of them for both cases, shown and hidden, so a gate can be
 * filled again with another spot. A click has an effect on chests only.
 */
import type User from '~/city/player/User';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import type { StageSpot } from '~/data/lookups/worldRows';
import instanceData from '~/data/stores/InstanceData';
import instanceLimitData from '~/data/stores/InstanceLimitData';
import { Component, delay, forever, type Label, moveBy, type Node, type Sprite, sequence } from '~/engine';
import uicreator from '~/ui/uicreator';
import type NewWorldMapUI from './NewWorldMapUI';

const CHEST = 2;
/** One sign after the other hops. */
const HOP = 0.12;
const HEIGHT = 10;

/** A stage on the world map, or the chest at a chapter's end. */
export default class GateItem extends Component {
  mark!: Sprite;
  label!: Label;
  /** Who stands there: the player, or one who is ahead. */
  head!: User;
  /** Tell that the heroes fight here now. */
  signs: Node[] = [];
  tip!: Node;
  tipT!: Label;
  private spot?: StageSpot;
  private map?: NewWorldMapUI;

  initPrefab(_index: number, spot: StageSpot, map: NewWorldMapUI): void {
    Object.assign(this, { spot, map });
    const { cityVo, size } = spot;
    const { taskCityId } = instanceData;
    const isChest = size === CHEST;
    const isReached = cityVo.id <= taskCityId;
    // With 12 as the reached stage, 12 is open and 13 locked. A chest opens earlier, as soon as
    // its chapter is the map's target.
    const isOpen = isReached || (isChest && cityVo.chapter === map.tarVo?.chapter);
    this.mark.setFrame('tavrin_newWorld', `${isOpen ? 'priority' : 'lock'}${size}`);
    // Takes the first character after the double dash: `3--5` gives `5`. Text without the dashes
    // gives an empty place.
    const place = cityVo.chapter2.split('--')[1]?.[0] ?? '';
    this.label.string = isReached && !isChest ? `${cityVo.chapter}-${place}` : '';

    // Meant for the chest of the chapter right after the current one. Without a current chapter
    // that is chapter 1. An empty text hides the tip.
    const tip =
      isChest && !isReached && cityVo.chapter === (map.nowCityVo?.chapter ?? 0) + 1
        ? instanceLimitData.showPointLock()
        : '';
    this.tip.active = !!tip;
    this.tipT.string = tip;

    const isHere = isReached && !isChest && cityVo.id === taskCityId;
    // On a stage where both stand, the rival's head is shown and not the player's. A chest has no
    // head.
    const rival = !isChest && map.otherInfo?.rankValue === cityVo.id ? map.otherInfo : undefined;
    const traveller = rival ?? (isHere ? { userId: gameRoleDataManager.roleVo.userId ?? 0 } : undefined);
    this.head.node.active = !!traveller;
    if (traveller) this.head.initPrefab(0, traveller, map);
    this.showOnHooking(isHere);
  }

  private showOnHooking(isShown: boolean): void {
    const { length } = this.signs;
    this.signs.forEach((sign, i) => {
      sign.active = isShown;
      // A gate may be filled again in the middle of a hop; without the stop and the reset, loops
      // would pile up and signs stay raised.
      sign.stopAllActions();
      sign.y = 0;
      if (!isShown) return;
      const hop = [moveBy(HOP, 0, HEIGHT), moveBy(HOP, 0, -HEIGHT)];
      // Waits before and after the hop make all rounds equally long. With three signs a round
      // takes 0.72 s, and the second sign waits 0.24 s, hops for 0.24 s and waits 0.24 s again.
      sign.runAction(forever(sequence(delay(2 * HOP * i), ...hop, delay(2 * HOP * (length - 1 - i)))));
    });
  }

  /** The chest shows what its chapter brings. */
  onClicked(): void {
    const { spot, map } = this;
    if (spot?.size === CHEST)
      uicreator.showMapRewardPanel(spot.cityVo, undefined, undefined, map?.rewordPanel);
  }
}
