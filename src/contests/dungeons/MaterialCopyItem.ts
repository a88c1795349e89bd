/*
 * Fills one tile of the list with a dungeon's pictures, turns and passed difficulties, and opens
 * its difficulties on a tap. The dungeon and the panel are kept from init for that later tap.
 * Turns and claims are read through the shared material data, so a redraw of the panel brings the
 * tile up to date.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Claim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import type { DailyDungeonTypeRow } from '~/data/rows';
import type { ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';
import { loadMaterialCopyBg } from '~/ui/uiUtils/pictures';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import ModeTile from '../ModeTile';
import type MaterialCopyUI from './MaterialCopyUI';
import materials from './materialData';

/** A material dungeon in their list. */
export default class MaterialCopyItem extends ModeTile {
  private type?: DailyDungeonTypeRow;
  private panel?: MaterialCopyUI;

  init(
    index: number,
    { array, fatherUI }: ListData<DailyDungeonTypeRow> & { fatherUI: MaterialCopyUI },
  ): void {
    const type = array[index];
    this.node.active = !!type;
    Object.assign(this, { type, panel: fatherUI });
    if (!type) return;
    // The icon field holds two names parted by a comma: the picture, then the title frame.
    const [picture = '', title = ''] = type.icon.split(',');
    loadMaterialCopyBg(picture, this.picture);
    this.title.setFrame('tavrin_materialCopy', title);
    // The getter reads the stored type, so this must follow the assignment above.
    if (this.isLocked) {
      this.tell({ when: '', state: format(Lang[100185], type.level), locked: true });
      return;
    }
    const { residueTimes: turns } = materials.of(type);
    const grades = modelData.getDailyDungeonsByID(type.id).map(row => materials.gradeOf(type, row));
    this.tell({
      when: `已通关难度：${grades.filter(({ isPassed }) => isPassed).length}/${grades.length}`,
      state: format('挑战次数：%s', turns),
      turns,
      dot: grades.some(({ reward }) => reward === Claim.Ready),
    });
  }

  private get isLocked(): boolean {
    return gameRoleDataManager.roleVo.level < (this.type?.level ?? 0);
  }

  enter(): void {
    const { type, panel } = this;
    if (!type || !panel) return;
    // The panel is redrawn whenever something changes in the opened window, unless it is gone by
    // then.
    if (this.isLocked) uicreator.showToast(format(Lang[101089], type.level));
    else uicreator.showMaterialCopyTypeUI(type, () => panel.isValid && panel.draw());
  }
}
