import { expect, it } from 'vitest';
import '../index';
import { findRecipe } from '../provider/recipes';

/** Width of the picture behind a name; nothing where the name is left to others. */
const widthOf = (path: string) => findRecipe(path)?.recipe.width;

it.each([
  ['loginGame_bg', 720],
  ['fight/field/10011', 720],
  ['fight/field/min/10001', 720],
  ['fight/fightBg/fight_bg_7', 720],
  ['fight/fightBg/min/fight_bg_11', 720],
  ['chapter/q_8', 240],
  ['bg/holidayActivity/login_bg', 608],
  ['bg/theGodsRace/limitBuyTop3', 608],
  ['bg/activePanel/active_BG', 640],
  ['bg/crossActivity/item_bg3', undefined],
  ['bg/welfare/infoBg', undefined],
])('%s', (path, width) => expect(widthOf(path)).toBe(width));
