/*
 * Builds the window with the player's account credentials: a group and a code, both with a copy
 * button, and the reward item between them. MiniOldGetGold fills the two fields and handles the
 * copying.
 */
import { prefab } from '~/engine';
import MiniOldGetGold from '~/events/channel/MiniOldGetGold';
import { button, label, modal, row, skin } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/**
 * One field with its copy button. The types limit both arguments but do not tie them together, so
 * 'group' with 'copyCode' would compile and copy the wrong text.
 */
const copied = (name: 'group' | 'code', copy: 'copyGroup' | 'copyCode') =>
  row<MiniOldGetGold>(
    { gap: 12, align: 'center', justify: 'center' },
    skin('input', { w: 320, h: 52, justify: 'center' }, label(name, '', { size: 24, align: 'center' })),
    button('', Lang[100259], copy, { w: 130 }),
  );

export default prefab(
  MiniOldGetGold,
  modal(
    '账号凭证',
    { gap: 16 },
    label('', Lang[100256], { size: 22, align: 'center', w: 500 }),
    copied('group', 'copyGroup'),
    label('', Lang[100257], { size: 20, align: 'center', w: 500 }),
    row({ justify: 'center' }, itemFace('item', { size: 96, named: true })),
    copied('code', 'copyCode'),
    label('', Lang[100258], { size: 18, align: 'center', color: 0xb9c4e4 }),
  ),
);
