import { exact } from '~/data/attr/numbers';
import type { StageSpot, WorldRow } from '~/data/lookups/worldRows';
import modelData from '~/data/modelData';
import type { InstanceCityRow } from '~/data/rows';
import instanceData from '~/data/stores/InstanceData';
import type { Label, Node, Sprite } from '~/engine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';
import type GateItem from './GateItem';
import type NewWorldMapUI from './NewWorldMapUI';

/** Above the first line, for the head of who stands on its last stage. */
const HEAD = 76;
/** Below the last line, for its chest. */
const FOOT = 40;

/** A line of the world map: a chapter's place, or its stages. */
export default class NewWorldItem extends viewCell {
  place!: Node;
  picture!: Sprite;
  lock!: Node;
  nameT!: Label;
  attr!: Node;
  attrT!: Label;
  /** Holds the stages. */
  cluster!: Node;
  gates: GateItem[] = [];
  /** Dots of the way from one stage to the next. */
  steps: Sprite[] = [];

  init(index: number, { array, fatherUI }: ListData<WorldRow> & { fatherUI: NewWorldMapUI }): void {
    const row = array[index];
    this.node.active = !!row;
    if (!row) return;
    const hasStages = row.length > 1;
    this.cluster.active = hasStages;
    // Moved down, the first line's chest stands on the next one
    this.node.parent!.zIndex = index ? 0 : 1;
    this.cluster.y = index ? (index < array.length - 1 ? 0 : FOOT) : -HEAD;
    this.place.active = !hasStages;
    if (hasStages) this.showStages(row as StageSpot[], fatherUI);
    else this.showPlace(row[0].cityVo, fatherUI);
  }

  private showStages(spots: readonly StageSpot[], map: NewWorldMapUI): void {
    this.gates.forEach((gate, i) => {
      const spot = spots[i];
      gate.node.active = !!spot;
      if (!spot) return;
      gate.node.setPosition(spot.pos.x, spot.pos.y);
      gate.initPrefab(i, spot, map);
      // Who stands on a stage is seen whole
      gate.node.zIndex = gate.head.node.active ? 2 : spot.size - 1;
    });
    this.showWay(spots);
  }

  /** The chest stands where the chapter begins. */
  private showWay(spots: readonly StageSpot[]): void {
    const way = [spots.at(-1)!, ...spots.slice(0, -1)];
    const each = this.steps.length / (this.gates.length - 1);
    this.steps.forEach((step, i) => {
      const leg = Math.floor(i / each);
      const [from, to] = [way[leg]?.pos, way[leg + 1]?.pos];
      step.node.active = !!from && !!to;
      if (!from || !to) return;
      const share = (1 + (i % each)) / (1 + each);
      step.node.setPosition(from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share);
      step.node.opacity = way[leg + 1]!.cityVo.id <= instanceData.taskCityId ? 255 : 90;
    });
  }

  /** What a chapter raises is told once the player comes near. */
  private showPlace(row: InstanceCityRow, { tarVo }: NewWorldMapUI): void {
    const isPassed = row.id <= instanceData.taskCityId;
    const isNear = isPassed || row.pieceId === tarVo?.pieceId;
    const what = isNear && row.propType && modelData.getInstancePropById(Number(row.propType))?.propDesc;
    this.nameT.string = isNear ? row.name : '';
    this.attr.active = !!what;
    this.attrT.string = what ? `${what}+${exact(100 * Number(row.propValue))}%` : '';
    this.picture.grey = !isPassed;
    this.lock.active = !isPassed;
    uiUtils.loadItemIcon(`chapter/${row.icon}`, this.picture);
  }
}
