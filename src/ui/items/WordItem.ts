/*
 * Draws one reward of a preview and decides on its tick. The panel hands itself to `init`, which
 * reads its `data` and `spType`; cells beyond the last reward get undefined and hide.
 */
import instanceData from '~/data/stores/InstanceData';
import { Component, type Node } from '~/engine';
import type ItemFace from '../kit/ItemFace';
import uiUtils from '../uiUtils';
import type { Reward } from '../uiUtils/rewards';
import type MapRewardPanel from './MapRewardPanel';

const CLAIMED = 1;
const HERO = 4;

/** One reward of the preview, with a tick when it has been claimed. */
export default class WordItem extends Component {
  face!: ItemFace;
  claimed!: Node;

  init(reward: Reward | undefined, { data, spType }: Pick<MapRewardPanel, 'data' | 'spType'>): void {
    this.node.active = !!reward;
    if (!reward) return;
    const { type, itemId, num, generalXmlId, xmlInfo } = reward;
    const hero = type === HERO ? uiUtils.getItemInfoByXmlId(generalXmlId) : undefined;
    this.face.show({
      id: itemId,
      info: hero ?? xmlInfo,
      kind: type,
      count: type === HERO ? 0 : num,
      mark: type === 7 ? 'deed_xie' : '',
    });
    // Without `stageDiamond` the default of -1 rules a stage out, while 0 still counts as one.
    // With `taskCityId` 12, stage 12 is ticked and stage 13 is not.
    const isPassedStage = (data?.stageDiamond ?? -1) >= 0 && (data?.id ?? 0) <= instanceData.taskCityId;
    this.claimed.active = spType === CLAIMED || isPassedStage;
  }

  clickSelf(): void {
    this.face.explain();
  }
}
