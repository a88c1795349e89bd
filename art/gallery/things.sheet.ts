/*
 * Shows the rows of six tables, under a heading per table, as cells of 84 pixels: the row's
 * picture on the ground of its grade, captioned with its name.
 */
import { gradeOf, type ItemInfo, imageOf } from '~/data/itemKinds';
import { pictures } from '~art/index';
import { tables } from '../../world/tables';
import { cell, type Sheet } from './board';

/** All things of the tables by their names, as their cells show them. */
const sheet: Sheet = board => {
  const { Items, Equipments, Relics, MagicWeapons, DragonBalls, Pets } = tables;
  // The shorthand keys of this object become the headings, in this order.
  for (const [kind, rows] of Object.entries({ Items, Equipments, Relics, MagicWeapons, DragonBalls, Pets })) {
    board.heading(kind);
    for (const row of Object.values<ItemInfo>(rows)) {
      const path = imageOf(row);
      const ground = pictures.frame('ui', `quality${gradeOf(row)}`);
      board.add(
        cell(84, ground, pictures.picture(path), path.startsWith('head/') ? 1 : 0.8),
        84,
        84,
        row.name,
      );
    }
  }
};
export default sheet;
