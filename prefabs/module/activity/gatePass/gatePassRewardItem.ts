import { Column } from '~/data/events/pass';
import { prefab } from '~/engine';
import GatePassRewardItem from '~/events/packs/GatePassRewardItem';
import { LEVEL_LINE } from '~/events/packs/GatePassUI';
import { button, column, dot, label, row, sprite } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { BETWEEN } from '~/ui/kit/places';
import { stamp } from '~/ui/kit/stamp';
import Lang from '~/ui/Lang';

const HEIGHT = LEVEL_LINE - BETWEEN;
const low = { left: 58, top: 84 };
const grey = 0xb9c4e4;

const half = (arg: Column) =>
  column<GatePassRewardItem>(
    { w: 248, h: HEIGHT - 22 },
    rewardStrip('rewards[]', { size: 76, side: 'center' }),
    button(
      '@claimButtons[]',
      '领 取',
      'claim',
      { w: 132, h: 46, size: 22, arg, at: low },
      dot('', { hidden: false }),
    ),
    stamp('已领取', { name: 'taken[]', scale: 0.8, at: { left: 58, top: 78 } }),
    label('@below[]', '未达成', {
      size: 20,
      w: 132,
      align: 'center',
      color: grey,
      at: { left: 58, top: 92 },
    }),
    arg === Column.PAID &&
      label('@locked', Lang[105467], {
        size: 18,
        w: 240,
        align: 'center',
        color: grey,
        at: { left: 4, top: 92 },
      }),
  );

export default prefab(
  GatePassRewardItem,
  column(
    { w: 608, h: LEVEL_LINE },
    row(
      { h: HEIGHT, pad: [10, 8, 12, 8], gap: 8 },
      sprite('ground', 'ui:card', { at: { left: 0, right: 0, top: 0, bottom: 0 } }),
      column(
        { w: 80, justify: 'center', align: 'center' },
        label('level', '', { size: 26, quality: 5, w: 80, align: 'center' }),
      ),
      half(Column.FREE),
      half(Column.PAID),
    ),
  ),
);
