import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import HeroVo from '~/data/vo/HeroVo';
import TeamVo from '~/data/vo/TeamVo';
import type { GeneralVo } from '~/net/messages.generated';
import type ItemFace from '~/ui/kit/ItemFace';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';

/** A hero of another player. */
export default class FriendShowItem extends viewCell {
  face!: ItemFace;
  dataVo?: GeneralVo;

  init(index: number, { array }: ListData<GeneralVo>): void {
    const hero = array[index];
    this.node.active = !!hero;
    this.dataVo = hero;
    if (!hero) return;
    const { generalXmlId: id, level, intensifyLevel, reincarnateLevel } = hero;
    const info = modelData.getHeroXmlInfo(id);
    const name = packageData.getGeneralName(info?.name ?? '', 1, intensifyLevel, reincarnateLevel);
    // What a reborn hero is called stands above its name: both together are wider than the cell
    this.face.show({ id, level, name: name.replace('·', '\n') });
    this.face.tapped = () => this.clickSelf();
  }

  clickSelf(): void {
    if (!this.dataVo) return;
    const hero = new HeroVo();
    // Ids belong to its owner: the same one may be another hero here
    hero.init({ ...this.dataVo, id: 0 });
    uicreator.showNewGeneralDetailsUI(TeamVo.buildNoStanceHeroVoTeamVo(hero));
  }
}
