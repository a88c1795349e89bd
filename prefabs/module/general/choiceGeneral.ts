/*
 * Builds a dialog for choosing heroes or gear: a chooser, an empty notice, a filter and the action
 * buttons. The title and two captions are bound to names, so the one layout can be reworded for
 * different choices.
 */
import { prefab } from '~/engine';
import ChoiceGeneral from '~/heroes/ChoiceGeneral';
import { button, check, column, modal, row } from '~/ui/kit';
import { chooser } from '~/ui/kit/Chooser';
import { nothing } from '~/ui/kit/nothing';
import { HIGHEST } from '~/ui/kit/places';
import Lang from '~/words/Lang';

/**
 * '选择英雄' is just the starting title, which titleT lets the component replace. The breach and
 * enchant buttons are placed by at in the top right corner and take no room from the chooser.
 */
export default prefab(
  ChoiceGeneral,
  modal(
    '选择英雄',
    { title: 'titleT', w: 608, h: HIGHEST, pad: [54, 24, 20, 24] },
    column(
      { grow: 1 },
      chooser('chooser', { h: 748 }),
      nothing('empty', '没有未穿戴的'),
      row(
        { at: { right: 12, top: 24 }, gap: 8 },
        button('@breach', Lang[101283], 'btn_equip_breach', { look: 'Blue', minW: 108, h: 52, size: 22 }),
        button('@enchant', Lang[103048], 'btn_equip_enchat', { look: 'Blue', minW: 108, h: 52, size: 22 }),
      ),
    ),
    row(
      { h: 60, justify: 'between', align: 'center' },
      check('toggle', Lang[100689], 'toggleClick'),
      row(
        { gap: 12 },
        button('@refine', Lang[101284], 'JLBtn', { look: 'Blue', caption: 'refineText' }),
        button('sure', Lang[101282], 'sureBtn', { caption: 'sureText', w: 180 }),
      ),
    ),
  ),
);
