/*
 * One row of the pet bond list: name and stars on top, then two pets, the four values they give
 * the army, and either a stamp or a button. The cell is 8 higher than its panel, which leaves the
 * space between rows.
 */
import { prefab } from '~/engine';
import BeastMapItem from '~/pets/BeastMapItem';
import { button, column, dot, label, row, skin, sprite } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import { stamp } from '~/ui/kit/stamp';

const face = () => itemFace<BeastMapItem>('faces[]', { size: 88, named: 100, untouched: true });
/**
 * Four of these at 26 with gaps of 2 are 110 high, the height of the column beside them.
 */
const gift = (name: string) =>
  row<BeastMapItem>(
    { h: 26, gap: 8, align: 'center' },
    label('', name, { size: 18 }),
    label('values[]', '0', { size: 18, quality: 2 }),
  );

/**
 * The button is placed by hand at 27, which centres its 56 in the column of 110. It takes no room
 * there, so the stamp stays in the middle and either can be shown in the same spot.
 */
export default prefab(
  BeastMapItem,
  column(
    { w: 608, h: 186 },
    skin(
      'panel',
      { h: 178, pad: [12, 18], gap: 6 },
      row(
        { h: 30, gap: 12, align: 'center' },
        label('bondName', '', { size: 24, quality: 5, w: 206 }),
        Array.from({ length: 6 }, () => sprite<BeastMapItem>('stars[]', 'ui:starOff')),
      ),
      row(
        { gap: 14, align: 'center' },
        face(),
        face(),
        column({ w: 168, gap: 2 }, ['全军攻击', '全军物防', '全军法防', '全军生命'].map(gift)),
        column(
          { grow: 1, h: 110, justify: 'center', align: 'center' },
          stamp('已激活', { name: 'done' }),
          button(
            'activate',
            '激活图鉴',
            'toPartnerActivate',
            { w: 148, h: 56, size: 22, at: { left: 6, top: 27 } },
            dot('red'),
          ),
        ),
      ),
    ),
  ),
);
