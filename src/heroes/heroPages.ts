import type HeroVo from '~/data/vo/HeroVo';
import type { Node } from '~/engine';
import uicreator from '~/ui/uicreator';

/** The pages of growth, which open within a hero panel: 1 level, 2 advancement, 3 skills, 4 emblems. */
export function openPage(place: Node, page: number, hero: HeroVo): void {
  if (page === 1) uicreator.createNewGeneralLvUp(place, hero.id);
  else if (page === 2) uicreator.createNewGeneralAdvance(place, hero.id);
  else if (page === 3) uicreator.createNewGeneralSkill(place, hero.id);
  else uicreator.createNewGeneralSoldier(place, hero);
}

/** Pages that are kept leave; all else, such as one still on its way, goes. */
export function leavePage(place: Node): void {
  for (const child of place.children.slice()) {
    if (child.isRetain) child.removeFromParent();
    else child.destroy();
  }
}
