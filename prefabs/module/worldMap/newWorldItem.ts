import type GateItem from '~/campaign/GateItem';
import NewWorldItem from '~/campaign/NewWorldItem';
import { prefab } from '~/engine';
import { column, flow, label, skin, sprite, use } from '~/ui/kit';
import Lang from '~/ui/Lang';
import gateItem from './gateItem';

const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };
/** Five stages and the chapter's chest. */
const GATES = 6;
const STEPS = 3 * (GATES - 1);

export default prefab(
  NewWorldItem,
  column(
    { w: 608, h: 300 },
    column(
      { name: 'place', justify: 'center', align: 'center', gap: 6, ...FULL },
      skin(
        'card',
        { w: 352, h: 220, justify: 'center', align: 'center' },
        sprite('picture', '', { w: 336, h: 204 }),
        skin('lock', { name: 'lock', hidden: true, at: { left: 152, top: 84 } }),
        label('nameT', '', { size: 24, quality: 5, align: 'center', at: { left: 0, right: 0, top: 178 } }),
      ),
      flow(
        { name: 'attr', h: 36, gap: 6 },
        label('', Lang[103077], { size: 20 }),
        label('attrT', ' ', { size: 20, quality: 2 }),
      ),
    ),
    column(
      { name: 'cluster', ...FULL },
      ...Array.from({ length: STEPS }, () =>
        sprite<NewWorldItem>('steps[]', 'tavrin_newWorld:step', { at: { left: 298, top: 144 } }),
      ),
      ...Array.from({ length: GATES }, () =>
        use<NewWorldItem, GateItem>('gates[]', () => gateItem, { at: { left: 258, top: 104 } }),
      ),
    ),
  ),
);
