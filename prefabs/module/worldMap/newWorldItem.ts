/*
 * Builds one chapter row of the world map: a picture card in the middle, with gates and steps
 * around it. The card and the cluster are two layers of the same size. Steps and gates are created
 * stacked at the centre, and NewWorldItem has to spread them out before the row makes sense.
 */
import type GateItem from '~/campaign/GateItem';
import NewWorldItem from '~/campaign/NewWorldItem';
import { prefab } from '~/engine';
import { column, flow, label, skin, sprite, use } from '~/ui/kit';
import Lang from '~/words/Lang';
import gateItem from './gateItem';

/**
 * Pins a layer to the four edges of its parent, so both layers measure from the same corner.
 */
const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };
/** Five stages and the chapter's chest. */
const GATES = 6;
/**
 * Three steps for each stretch between neighbouring gates: 6 gates leave 5 stretches, hence 15
 * steps. Code that places them must count in the same way.
 */
const STEPS = 3 * (GATES - 1);

/**
 * A gate is 92 wide, so starting at 258 and 104 puts its middle at 304 and 150, the centre of the
 * 608 by 300 row. The steps come before the gates in the cluster, which keeps the path beneath the
 * stops. Lock is hidden until a chapter needs it.
 */
export default prefab(
  NewWorldItem,
  column(
    { w: 608, h: 300 },
    column(
      // Between the chest of the line above and the head of who stands below
      { name: 'place', align: 'center', pad: [32, 0, 0, 0], ...FULL },
      skin(
        'card',
        { w: 306, h: 196, justify: 'center', align: 'center' },
        sprite('picture', '', { w: 290, h: 180 }),
        skin('lock', { name: 'lock', hidden: true, at: { left: 129, top: 44 } }),
        label('nameT', '', { size: 24, quality: 5, align: 'center', at: { left: 0, right: 0, top: 108 } }),
        skin(
          'tip',
          { name: 'attr', w: 286, h: 38, at: { left: 10, top: 146 }, justify: 'center', align: 'center' },
          flow(
            { gap: 6 },
            label('', Lang[103077], { size: 20 }),
            label('attrT', ' ', { size: 20, quality: 2 }),
          ),
        ),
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
