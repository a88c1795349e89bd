/*
 * Builds the preview of a coming hero: a sentence with the name and the days, a list of heroes
 * beside a stage, and two skills with their tips. The script NewSeeHeroUI receives icons, tip
 * grounds and tip texts as lists, filled in the order of building. The tips lie over the stage and
 * start hidden.
 */
import { prefab } from '~/engine';
import NewSeeHeroUI from '~/heroes/NewSeeHeroUI';
import { button, clip, column, flow, iconButton, label, list, modal, row, skin, sprite } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * Width inside the dialog: 608 less 24 of padding on both sides.
 */
const WIDTH = 560;
/**
 * Height of both the list and the stage, so they end on the same line.
 */
const HALL = 470;
/**
 * Equals the width of newSeeHeroItem. The stage gets the rest: 560 - 120 - 8 = 432.
 */
const LIST = 120;

/**
 * Builds a slot with an icon centred in it (10 + 68 + 10 = 88) and an empty button over both, so
 * the whole square takes the tap. The argument counts from 1.
 */
const skill = (number: number) =>
  column<NewSeeHeroUI>(
    { w: 88, h: 88 },
    sprite('', 'ui:slotEmpty', { w: 88, h: 88 }),
    sprite('icons[]', '', { w: 68, h: 68, at: { left: 10, top: 10 } }),
    iconButton('', '', 'showSkillInfoBtn', { arg: number, w: 88, h: 88, at: { left: 0, top: 0 } }),
  );

/**
 * Builds a hidden tip. It is called twice with the same place, so the tips cover each other and
 * should be shown one at a time; a ground and its text share the same position in their lists.
 */
const told = () =>
  skin<NewSeeHeroUI>(
    'tip',
    {
      name: 'grounds[]',
      hidden: true,
      w: 420,
      h: 100,
      justify: 'center',
      align: 'center',
      at: { right: 8, bottom: 8 },
    },
    label('texts[]', '', { size: 20, w: 384, wrap: true }),
  );

/**
 * The model's node has no size and serves as a point to stand on: 216 is half of the stage's 432,
 * and 380 leaves 90 below the feet. The tips follow it, so they are drawn over the model.
 */
export default prefab(
  NewSeeHeroUI,
  modal(
    '英雄预告',
    { w: 608, pad: [56, 24, 24, 24] },
    flow(
      { gap: 6, self: 'center', align: 'center' },
      label('', Lang[105510], { size: 22 }),
      label('T_heroName', '', { size: 28, quality: 6 }),
      label('', Lang[105511], { size: 22 }),
      label('T_openDays', '', { size: 26, quality: 6 }),
      label('', Lang[105512], { size: 22 }),
    ),
    row(
      { w: WIDTH, h: HALL, gap: 8 },
      list('tableView', 'module/newGeneral/newSeeHeroItem', { grow: 0, w: LIST, h: HALL }),
      clip(
        { grow: 1, h: HALL },
        sprite('', 'bg/general/general_zs', { cover: true, at: { left: 0, top: 0, right: 0, bottom: 0 } }),
        column({ name: 'heroModel', w: 0, h: 0, at: { left: 216, top: 380 } }),
        told(),
        told(),
      ),
    ),
    row(
      { w: WIDTH, justify: 'between', align: 'center' },
      row({ gap: 12 }, skill(1), skill(2)),
      button('', '技能演示', 'btn_seeFIght', { look: 'Blue', w: 180 }),
    ),
    flow(
      { self: 'center' },
      label('', Lang[105513], { size: 20 }),
      label('T_timeLong', '', { size: 20, quality: 6 }),
    ),
  ),
);
