/*
 * Shows the role's gold as digits, comparing it with the amount last written on each update, so a
 * page need not report changes.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Component, type Digits, type Options, prefab, type Tree } from '~/engine';
import { convertMainTopNum2Str } from '~/words/shortNumbers';
import { digits, row, skin, sprite, use } from './blocks';

const LETTERS = 6;

/** The player's diamonds, as they are now: for pages that take them. */
export default class Purse extends Component {
  amount!: Digits;
  /**
   * Below any real amount, so the first update writes even a gold of 0.
   */
  private shown = -1;

  onLoad(): void {
    // Replaces the prefab's '0' already on loading.
    this.update();
  }
  update(): void {
    const { gold } = gameRoleDataManager.roleVo;
    // Unchanged gold costs no formatting and no new text.
    if (gold === this.shown) return;
    this.shown = gold;
    this.amount.text = convertMainTopNum2Str(gold, LETTERS);
  }
}

const prefabOfPurse = prefab(
  Purse,
  row(
    { w: 142, h: 40 },
    skin('input', { at: { left: 0, right: 0, top: 0, bottom: 0 } }),
    sprite('', 'icon/gold', { w: 32, h: 32, at: { left: 4, top: 4 } }),
    digits('amount', 'tavrin_mainCity', 'main_hang_num-', '0', {
      spacing: -7,
      align: 'right',
      scale: 0.84,
      at: { right: 10, top: 4 },
    }),
  ),
);

export const purse = <C>(options: Options): Tree<C> => use<C, Purse>('', () => prefabOfPurse, options);
