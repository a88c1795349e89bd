/*
 * Lays out the recruitment settings: a manifesto with a button for ready-made ones, a way of
 * joining stepped by arrows, a level that can be typed or stepped, and a confirm button.
 * SetCorpsJoinWayPanel keeps the values behind these fields.
 */
import { longest } from '~/data/legions';
import { prefab } from '~/engine';
import SetCorpsJoinWayPanel from '~/legion/home/SetCorpsJoinWayPanel';
import { button, edit, iconButton, label, modal, row, skin } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * Shared by the way and level rows so that their controls line up.
 */
const line = { h: 60, justify: 'center', align: 'center', gap: 16 } as const;

/**
 * Both arrows call topChangeMethod without an arg, so from here the handler gets nothing to tell
 * left from right. The level buttons do pass a direction, -1 or 1. The level field takes digits up
 * to five places, 99999 at most, and the manifesto limit comes from the legion data.
 */
export default prefab(
  SetCorpsJoinWayPanel,
  modal(
    '招募设置',
    { gap: 14 },
    row(
      { h: 56, justify: 'between', align: 'center' },
      label('', Lang[101798], { size: 22 }),
      button('@declarationBtn', '选择宣言', 'legionDeclarationBtn', { look: 'Blue', size: 20, h: 52 }),
    ),
    edit('manifesto', '对大家说点什么吧', { w: 504, maxLength: longest.manifesto }),
    label('', Lang[101799], { size: 22 }),
    row(
      line,
      iconButton('', 'ui:arrowLeft', 'topChangeMethod'),
      skin(
        'panelInset',
        { w: 240, h: 52, justify: 'center', align: 'center' },
        label('wayT', Lang[101801], { size: 22, align: 'center' }),
      ),
      iconButton('', 'ui:arrowRight', 'topChangeMethod'),
    ),
    label('', Lang[101800], { size: 22 }),
    row(
      line,
      iconButton('', 'ui:btnMinus', 'downChangeMethod', { arg: -1, w: 48, h: 48 }),
      edit('level', '', { w: 240, h: 52, align: 'center', numeric: true, maxLength: 5 }),
      iconButton('', 'ui:btnPlus', 'downChangeMethod', { arg: 1, w: 48, h: 48 }),
    ),
    button('', Lang[101594], 'sureBtn', { self: 'center', w: 200 }),
  ),
);
