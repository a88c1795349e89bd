/*
 * Makes a member card that is tapped as a whole. `raidLine` wraps the loot words and `prey` under
 * one name, so the sentence can be handled as a unit.
 */
import LeagueMemberItem from '~/contests/leagues/LeagueMemberItem';
import { prefab } from '~/engine';
import { column, flow, label, skin, sprite, tapArea } from '~/ui/kit';
import Lang from '~/words/Lang';

/** The number stands in the gap. */
const [loot = '', points = ''] = Lang[104242].split(/\s+/);
const W = 196;
const H = 238;
/**
 * Holds what `who` and `server` have in common; their text sizes differ and so stay with the
 * labels.
 */
const line = { w: 176, h: 26, fit: true, align: 'center' } as const;

/**
 * `hero` has no size of its own and serves as an anchor: left 80 is the middle of the 160 wide
 * box, and 2 above its bottom gives the figure its footing.
 */
export default prefab(
  LeagueMemberItem,
  tapArea(
    '',
    'league_btn_click',
    { w: W, h: H, pressed: 0.96 },
    skin(
      'card',
      { w: W, h: H, pad: [6, 8, 10, 8], gap: 2, align: 'center' },
      column({ w: 160, h: 104 }, column({ name: 'hero', w: 0, h: 0, at: { left: 80, bottom: 2 } })),
      label('who', '', { size: 20, ...line }),
      label('server', '', { size: 18, color: 0xb9c4e4, ...line }),
      flow(
        { h: 26, gap: 4, align: 'center' },
        sprite('', 'icon/power', { w: 24, h: 24 }),
        label('power', '', { size: 18 }),
      ),
      sprite('@sword', 'sign/fight', { w: 48, h: 48, at: { right: 4, top: 4 } }),
      flow(
        { name: 'raidLine', h: 28, gap: 4, align: 'center' },
        label('', loot, { size: 18 }),
        label('prey', '', { size: 22, quality: 5 }),
        label('', points, { size: 18 }),
      ),
    ),
  ),
);
