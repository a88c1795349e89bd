import { prefab } from '~/engine';
import EmpowermentItem from '~/modes/EmpowermentItem';
import { column, dot, label, skin, sprite, tapArea } from '~/ui/kit';
import ColorType from '~/ui/uiUtils/ColorType';

const WIDTH = 298;
const PICTURE = { w: 288, h: 132 };

export default prefab(
  EmpowermentItem,
  column(
    { w: WIDTH + 6, h: 218 },
    tapArea(
      '',
      'enter',
      { w: WIDTH, h: 206, at: { left: 3, top: 6 }, pressed: 0.97 },
      skin(
        'card',
        { at: { left: 0, right: 0, top: 0, bottom: 0 }, pad: [5, 5, 10, 5], gap: 2 },
        sprite('picture', '', PICTURE),
        label('when', '', {
          size: 18,
          h: 26,
          w: 272,
          fit: true,
          color: ColorType.TAVRIN_GRAY,
          margin: [0, 8],
        }),
        label('count', '', { size: 20, h: 28, w: 272, fit: true, margin: [0, 8] }),
      ),
      sprite('title', '', { anchor: [0, 0.5], at: { left: 18, top: 96 } }),
      skin('lock', { name: 'locked', hidden: true, at: { right: 14, top: 84 } }),
      dot('dot'),
      skin(
        'dot',
        {
          name: 'badge',
          hidden: true,
          z: 9,
          w: 38,
          h: 38,
          at: { top: -8, right: -6 },
          justify: 'center',
          align: 'center',
        },
        label('turns', '', { size: 20, w: 34, h: 28, fit: true, align: 'center' }),
      ),
    ),
  ),
);
