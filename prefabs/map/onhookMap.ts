/*
 * Builds the idle battle round a point of no size, so that what is 720 by 1400 starts at -360,
 * -700 to be centred on it. Ground, fighters, numbers and a hidden dark cover share that origin.
 */
import FightPlayer from '~/battle/FightPlayer';
import OnhookMap from '~/campaign/OnhookMap';
import { prefab, type Tree, tree } from '~/engine';
import { column, figure, skin, use } from '~/ui/kit';
import fightUnit from '../fight/fightUnit';
import ground from './ground';
import numbers from './numbers';

const middle = { at: { left: 0, top: 0 } };

function side(name: 'attFightPlayer' | 'defFightPlayer'): Tree<OnhookMap> {
  // Both sides get the same fightLayer from their OnhookMap, so it must be set on the owner before
  // this runs. The casts are unchecked: a renamed field would slip through here.
  const setup = (made: unknown, owner: unknown) => {
    const { fightLayer } = owner as OnhookMap;
    Object.assign(made as FightPlayer, { fightLayer, fightUnitPreb: fightUnit });
  };
  return tree(name, { w: 0, h: 0 }, [{ type: FightPlayer, setup }]);
}

/** The road behind the city, on which the heroes fight while the player rests. */
export default prefab(
  OnhookMap,
  column(
    { w: 0, h: 0 },
    use('mapInfo', () => ground, { at: { left: -360, top: -700 } }),
    column({ name: 'fightLayer', w: 0, h: 0, ...middle }),
    side('attFightPlayer'),
    side('defFightPlayer'),
    figure('hurtBlowAni', 'vfx/effect_damage', { hidden: true, ...middle }),
    use('fightUI', () => numbers, middle),
    skin('dark', { name: 'maskNode', hidden: true, at: { left: -360, top: -700 }, w: 720, h: 1400 }),
  ),
);
