/*
 * Extends `legionRow` with the states of an application: applied, full, open or closed to joining.
 */
import { prefab } from '~/engine';
import LegionApplyForItem from '~/legion/home/LegionApplyForItem';
import { legionRow } from '~/legion/LegionRow';
import { button, label } from '~/ui/kit';
import { stamp } from '~/ui/kit/stamp';
import Lang from '~/words/Lang';

/**
 * The states share the right end of the row, so one should show at a time. Both buttons call
 * `join`, which has to tell the two cases apart itself.
 */
const place = { at: { right: 14, top: 30 }, w: 132 } as const;

export default prefab(
  LegionApplyForItem,
  legionRow(
    'legion',
    {},
    label('@applied', Lang[100748], {
      size: 22,
      align: 'center',
      quality: 2,
      at: { right: 14, top: 44 },
      w: 132,
    }),
    stamp('已满', { name: 'full', isOut: true, at: { right: 14, top: 32 } }),
    button('@open', Lang[101647], 'join', { ...place, size: 22 }),
    button('@closed', Lang[101648], 'join', { ...place, size: 22, look: 'Blue' }),
  ),
);
