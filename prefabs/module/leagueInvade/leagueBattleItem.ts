/*
 * Lays out one row of the battle list: a portrait that opens `look`, the player's details and two
 * action buttons. The loot sentence is cut at whitespace into two fixed labels with `prey` between
 * them, so the number has its own colour and can change without the words being rebuilt.
 */
import LeagueBattleItem from '~/contests/leagues/LeagueBattleItem';
import { prefab } from '~/engine';
import { button, column, flow, label, skin, sprite, tapArea } from '~/ui/kit';
import { portrait } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/** The number stands in the gap. */
const [loot = '', points = ''] = Lang[104270].split(/\s+/);
/**
 * Keeps the two buttons the same size. It is spread after `look` in the second one, so a `look`
 * added here would override 'Blue'.
 */
const small = { w: 124, minW: 124, h: 52, size: 22 } as const;

/**
 * Across, 608 less 32 of padding, the 88 portrait, 124 of buttons and two gaps of 14 leaves 336,
 * enough for the 320 of `by`.
 */
export default prefab(
  LeagueBattleItem,
  column(
    { w: 608, h: 154 },
    skin(
      'card',
      { w: 608, h: 142, dir: 'row', pad: [8, 16, 12, 16], gap: 14, align: 'center' },
      tapArea('', 'look', { pressed: 0.94 }, portrait('head', { size: 88, vip: ['vipFrame', 'vipNumber'] })),
      column(
        { grow: 1, gap: 2 },
        flow(
          { h: 30, gap: 10, justify: 'start', align: 'center' },
          label('who', '', { size: 22 }),
          label('server', '', { size: 18, color: 0xb9c4e4 }),
        ),
        flow(
          { h: 28, gap: 4, justify: 'start', align: 'center' },
          sprite('', 'icon/power', { w: 26, h: 26 }),
          label('power', '', { size: 20, quality: 5 }),
        ),
        flow(
          { h: 28, gap: 4, justify: 'start', align: 'center' },
          label('', loot, { size: 18 }),
          label('prey', '', { size: 20, quality: 5 }),
          label('', points, { size: 18 }),
        ),
        label('by', '', { size: 18, w: 320, h: 26, fit: true, quality: 2 }),
      ),
      flow(
        { dir: 'column', w: 124, gap: 8, align: 'center' },
        button('', Lang[104294], 'battleBtn', small),
        button('@callButton', Lang[104293], 'helpBtn', { look: 'Blue', ...small }),
      ),
    ),
  ),
);
