/*
 * Draws one place of the talent tree and passes clicks on to the panel, which draws all its items
 * again through initPrefab. The item decides nothing itself: the panel tells it which place is
 * chosen and whose talents are shown.
 */
import type TalentTreeVo from '~/data/vo/TalentTreeVo';
import { Component, type Label, type Node } from '~/engine';
import talentTreeData from '~/gear/TalentTreeData';
import type ItemFace from '~/ui/kit/ItemFace';
import type { Thing } from '~/ui/kit/ItemFace';
import Lang from '~/words/Lang';
import type TalentTreeUI from './TalentTreeUI';

/** How a talent looks. */
export const talentFace = ({ xmlInfo }: TalentTreeVo): Thing => ({
  info: { ...xmlInfo, icon: `item/${xmlInfo.icon}` },
});

/** A talent on the tree. */
export default class TalentTreeItem extends Component {
  face!: ItemFace;
  lock!: Node;
  level!: Label;
  selected!: Node;
  dot!: Node;
  talent!: TalentTreeVo;
  /** Place on the tree, from 0. */
  position = 0;
  private panel!: TalentTreeUI;

  initPrefab(talent: TalentTreeVo, position: number, panel: TalentTreeUI): void {
    Object.assign(this, { talent, position, panel });
    const { others } = panel;
    // A talent with a level is not locked, whatever isActivation says. One at level 0 that is open
    // shows its 0, a locked one shows no level.
    const isLocked = !talent.level && !talentTreeData.isActivation(talent, others);
    this.face.show({ ...talentFace(talent), grey: isLocked });
    this.lock.active = isLocked;
    this.level.string = isLocked ? '' : `${talent.level}${Lang[101100]}`;
    // Another player's talents get no dot, as they cannot be raised from here.
    this.dot.active = !others && talentTreeData.getTalentRedByType(talent.xmlInfo.target, [talent]);
    this.selected.active = panel.chosen === position;
  }

  onClick(): void {
    this.panel.choose(this.position);
  }
}
