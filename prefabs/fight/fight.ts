/*
 * Assembles the battle scene in layers: ground, grid, units, the overlay and, on top, fightNode.
 * Both sides get a FightPlayer on a node without size, and its setup hands over the common
 * fightLayer and the unit prefab.
 */
import FightPlayer from '~/battle/FightPlayer';
import FightScene from '~/battle/FightScene';
import { Catcher, prefab, type Tree, tree } from '~/engine';
import { column, sprite, use } from '~/ui/kit';
import overlay from './fightOverlay';
import fightUnit from './fightUnit';

const all = { left: 0, right: 0, top: 0, bottom: 0 };
/**
 * Used with shrink 0 in a centring column, so a smaller screen crops the ground evenly instead of
 * squeezing it.
 */
const GROUND = { w: 720, h: 1400 };

/** The units of one side; they stand on the common field. */
function side(name: 'attFightPlayer' | 'defFightPlayer'): Tree<FightScene> {
  const setup = (made: unknown, owner: unknown) => {
    // Read when setup runs, so the scene's fightLayer has to be set by then; otherwise undefined
    // is passed on.
    const { fightLayer } = owner as FightScene;
    // Of the two names only 'attFightPlayer' begins with 'a', so renaming a side can change
    // isAttack.
    Object.assign(made as FightPlayer, { fightLayer, fightUnitPreb: fightUnit, isAttack: name[0] === 'a' });
  };
  return tree(name, { w: 0, h: 0 }, [{ type: FightPlayer, setup }]);
}

/** The battle screen. */
export default prefab(
  FightScene,
  column(
    { justify: 'center', align: 'center' },
    tree('', { at: all }, [{ type: Catcher }]),
    column({ at: all, justify: 'center', align: 'center' }, sprite('bgNode', '', { ...GROUND, shrink: 0 })),
    column({ name: 'gridLayer', at: all }),
    column({ name: 'fightLayer', at: all }),
    side('attFightPlayer'),
    side('defFightPlayer'),
    use('fightUI', () => overlay, { at: { left: 0, top: 0 } }),
    column({ name: 'fightNode', at: all }),
  ),
);
