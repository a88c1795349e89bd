/*
 * Builds the dialog for choosing a dragon ball: a chooser and an empty notice in one area, then a
 * row with a filter for worn ones and the action buttons.
 */
import { prefab } from '~/engine';
import choiceDragonBall from '~/pets/choiceDragonBall';
import { button, check, column, modal, row } from '~/ui/kit';
import { chooser } from '~/ui/kit/Chooser';
import { nothing } from '~/ui/kit/nothing';
import { HIGHEST } from '~/ui/kit/places';

/**
 * The putIn and putDown buttons share one spot, left 0 and top 0 in a 160 by 60 column, so the
 * component has to show one at a time. The name putInT gives it access to the caption of the
 * first.
 */
export default prefab(
  choiceDragonBall,
  modal(
    '选择龙珠',
    { w: 608, h: HIGHEST, pad: [54, 24, 20, 24] },
    column(
      { grow: 1 },
      chooser('chooser', { h: 748 }),
      nothing('empty', '没有可以装备的龙珠', { icon: 'icon/dragonball/1' }),
    ),
    row(
      { h: 60, justify: 'between', align: 'center' },
      check('toggle', '不显示已穿戴', 'toggleClick'),
      row(
        { gap: 12 },
        button('@up', '进阶', 'btn_up', { look: 'Blue' }),
        column(
          { w: 160, h: 60 },
          button('@putIn', '装备', 'btn_putIn', { caption: 'putInT', w: 160, at: { left: 0, top: 0 } }),
          button('@putDown', '卸下', 'btn_putDown', { look: 'Blue', w: 160, at: { left: 0, top: 0 } }),
        ),
      ),
    ),
  ),
);
