import config from '~/boot/config';
import type { InstanceCityRow } from '~/data/rows';
import instanceData from '~/data/stores/InstanceData';
import { Component, type Figure, type Label, type Node, picture, type Sprite } from '~/engine';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

/** The panel that the slots stand on. */
export interface StageMap {
  showItemInfo(chosen: { dataVo: InstanceCityRow; pos: number }): void;
}

interface Slot {
  dataVo: InstanceCityRow;
  fatherUI: StageMap;
}

/** One of the five stages of a chapter; the last is its boss. */
export default class FightPanelItem extends Component {
  /** The medal: gold up to the present stage, grey beyond. */
  fighted!: Sprite;
  bossFlag!: Sprite;
  /** Over a stage that has been passed. */
  passed!: Node;
  /** Round the present stage. */
  fadeFlag!: Node;
  effectNode!: Figure;
  pointT!: Label;

  /** Place on the map, 0 to 4. */
  location = 0;
  dataVo!: InstanceCityRow;
  fatherUI!: StageMap;
  whichBoss = false;

  init({ dataVo, fatherUI }: Slot, isBoss: boolean): void {
    Object.assign(this, { dataVo, fatherUI, whichBoss: isBoss });
    if (isBoss) {
      this.bossFlag.show(picture('icon/killboss'));
      this.node.scale = 1.15;
    }
    const { nowProgress } = instanceData.getWaveByCityAndInstanceId();
    const isPresent = this.location === nowProgress;
    const isAhead = dataVo.id > instanceData.cityID;
    this.fighted.grey = this.bossFlag.grey = isAhead;
    this.passed.active = dataVo.id <= instanceData.taskCityId;
    this.fadeFlag.active = isPresent;
    // Weak phones leave it out
    this.effectNode.node.active = isPresent && !config.isQQMinigameAndorid;
    this.pointT.string = `${dataVo.chapter}-${this.location + 1}`;
    if (isPresent) this.choose();
  }

  private choose(): void {
    this.fatherUI.showItemInfo({ dataVo: this.dataVo, pos: this.location });
  }

  onClicked(): void {
    if (this.whichBoss && this.dataVo.id > instanceData.cityID) uicreator.showToast(Lang[101902]);
    else this.choose();
  }
}
