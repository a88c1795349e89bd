/*
 * Builds one row of the arena list for `NewArenaItem`. The left half is a stage that calls `look`
 * when tapped, the right half a card with place, name, power and one action.
 */
import NewArenaItem from '~/contests/arena/NewArenaItem';
import { prefab } from '~/engine';
import { button, column, digits, flow, label, skin, sprite, tapArea } from '~/ui/kit';
import { placeMark } from '~/ui/kit/PlaceMark';
import Lang from '~/words/Lang';

const WIDTH = 608;
const HEIGHT = 196;
const SIDE = WIDTH / 2;
/**
 * Shared spot of the three action buttons, at a left of (304 - 160) / 2 = 72. They cover one
 * another there, so a row has room for one at a time.
 */
const action = { at: { left: (SIDE - 160) / 2, top: 86 }, w: 160, size: 22, h: 56 } as const;

/**
 * `hero` has no size: it marks the point at 152, 150 where the figure is to stand. The platform is
 * placed from the same middle, so both move together when `SIDE` or `HEIGHT` changes.
 */
export default prefab(
  NewArenaItem,
  column(
    { w: WIDTH, h: HEIGHT },
    tapArea(
      '@stage',
      'look',
      { w: SIDE, h: HEIGHT, at: { left: 0, top: 0 }, pressed: 0.97 },
      sprite('platform', 'arena/platform_other', { at: { left: SIDE / 2 - 128, top: HEIGHT - 92 } }),
      column({ name: 'hero', w: 0, h: 0, at: { left: SIDE / 2, top: HEIGHT - 46 } }),
    ),
    skin(
      'card',
      { name: 'info', w: SIDE - 16, h: 152, at: { left: SIDE, top: 4 } },
      placeMark('place', { size: 56, w: 84, at: { left: 8, top: 2 } }),
      flow(
        { name: 'nameLine', gap: 6, h: 34, justify: 'start', align: 'center', at: { left: 100, top: 12 } },
        label('userName', '', { size: 22 }),
        digits('vip', 'font', 'vip_', '', { spacing: -5, scale: 0.8 }),
      ),
      digits('power', 'tavrin_mainCity', 'main_fight_num-', '', {
        spacing: -9,
        scale: 0.8,
        at: { left: 100, top: 64 },
      }),
      button('@challenge', Lang[100854], 'challengeBtn', action),
      button('@oneKey', Lang[101044], 'oneKeyChallenge', { ...action, look: 'Blue' }),
      button('@defence', Lang[102219], 'checkHeroBtn', { ...action, look: 'Blue' }),
    ),
  ),
);
