/*
 * Lays out a dialog with a list of players above a block of controls in two versions. One is for
 * applying to players, by number or all at once, and for refreshing the list; the other is for
 * removing friends. The versions share one area, so the dialog keeps its 588 by 880.
 */
import { prefab } from '~/engine';
import FriendUISmall from '~/social/FriendUISmall';
import { button, column, edit, flow, label, list, modal, row, sprite } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import Lang from '~/words/Lang';

/**
 * Passed whole for the list and spread for the groups, which need a name and a gap as well.
 */
const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };
/**
 * Three of these side by side take 3 x 168 = 504 of the 588 wide dialog.
 */
const wide = { look: 'Blue', w: 168, minW: 168, size: 24 } as const;

/**
 * The order sets the index in groups[] and empty[]: 0 goes with recommended players, 1 with
 * removing. The outer column needs its height of 156, because groups placed by at do not give it
 * one. The 'x22' beside the gold image is fixed text with no name, so it changes only here.
 */
export default prefab(
  FriendUISmall,
  modal(
    Lang[101263],
    { w: 588, h: 880 },
    column(
      { grow: 1 },
      column(FULL, list('list', 'module/friend/friendItemSmall')),
      nothing('empty[]', '暂时没有可以推荐的玩家', { icon: 'sign/friend' }),
      nothing('empty[]', Lang[101253], { icon: 'sign/friend' }),
    ),
    column(
      { h: 156 },
      column(
        { name: 'groups[]', gap: 10, ...FULL },
        row(
          { h: 56, gap: 12, align: 'center' },
          label('', Lang[101266], { size: 22 }),
          edit('editBox', Lang[104358], { grow: 1, numeric: true }),
          button('', Lang[101264], 'btn_apply', { look: 'Blue', w: 120, minW: 120, h: 56 }),
        ),
        row(
          { justify: 'between', align: 'start' },
          button('', Lang[100285], 'btn_refresh', wide),
          column(
            { gap: 0, align: 'center' },
            button('', Lang[101265], 'btn_friendSummon', { ...wide, look: 'Grey' }),
            flow(
              { h: 28, gap: 4, align: 'center' },
              label('', Lang[100211], { size: 18 }),
              sprite('', 'icon/gold', { w: 26, h: 26 }),
              label('', 'x22', { size: 18 }),
            ),
          ),
          button('', Lang[100778], 'btn_oneKeyApply', { ...wide, look: 'Gold' }),
        ),
      ),
      column(
        { name: 'groups[]', gap: 16, justify: 'center', align: 'center', ...FULL },
        label('', Lang[101268], { size: 20 }),
        button('', Lang[101267], 'btn_remove', { look: 'Red', w: 200 }),
      ),
    ),
  ),
);
