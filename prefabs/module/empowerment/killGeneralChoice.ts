/*
 * Shows a difficulty dialog with three tower cards that share one handler and differ by argument.
 */
import KillGeneralChoice from '~/contests/killGeneral/KillGeneralChoice';
import { prefab } from '~/engine';
import { column, dot, label, modal, row, skin, sprite, tapArea } from '~/ui/kit';

/**
 * Three cards and two gaps of 18 make 504.
 */
const WIDTH = 156;

/**
 * The type drives picture, colour and argument: type 2 gives 'sign/tower2', quality 6 and arg 2.
 * The level in opens is only text.
 */
const tower = (name: string, opens: string, type: number) =>
  tapArea<KillGeneralChoice>(
    '',
    'choose',
    { w: WIDTH, h: 220, arg: type, pressed: 0.96 },
    skin(
      'card',
      { w: WIDTH, h: 220, pad: [18, 8], gap: 10, align: 'center' },
      sprite('', `sign/tower${type}`, { w: 100, h: 100 }),
      label('', name, { size: 26, quality: 4 + type, align: 'center' }),
      label('', opens, { size: 20, align: 'center' }),
    ),
    dot('dots[]'),
  );

export default prefab(
  KillGeneralChoice,
  modal(
    '难度选择',
    {},
    column(
      {},
      row(
        { gap: 18, justify: 'center' },
        tower('初级', '1级解锁', 1),
        tower('中级', '100级解锁', 2),
        tower('高级', '150级解锁', 3),
      ),
    ),
  ),
);
