/*
 * Builds the main page of the king contest, which has two faces in one area. `contest` shows the
 * running bracket with its time and the player's own line; `settled` starts hidden and shows the
 * podium with likes, replays, ranking and result facts. The row of sign buttons below belongs to
 * neither, so it stays in place whichever face is shown.
 */
import { kingCell } from '~/contests/heroKing/HeroKingItem';
import HeroKingUI from '~/contests/heroKing/HeroKingUI';
import { bracket } from '~/contests/tournament/Bracket';
import { prefab } from '~/engine';
import { button, column, flow, label, page, row, skin, sprite, tapArea } from '~/ui/kit';
import { podium } from '~/ui/kit/Podium';
import { signButton } from '~/ui/kit/signButton';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';

/**
 * Pins a part to all four edges of its parent. The two faces use it to share one area, and the
 * mask uses it to cover the bracket.
 */
const full = { at: { left: 0, right: 0, top: 0, bottom: 0 } } as const;

/** Below each of the three: in the order in which they stand. */
const spots: [spot: number, slot: number][] = [
  [1, 7],
  [0, 7],
  [2, 100],
];

/**
 * These captions pair by position with the labels named `facts[]`, so reordering them here without
 * reordering the values puts values under wrong captions.
 */
const facts = [Lang[105202], Lang[105203], Lang[105204], Lang[105205], Lang[105206]];

export default prefab(
  HeroKingUI,
  page(
    '',
    { underBar: true, ground: 'bg/heroKing/BG', pad: [10, 16, 10, 16] },
    column(
      { name: 'content', grow: 1, gap: 8 },
      column(
        { grow: 1 },
        column(
          { name: 'contest', gap: 8, align: 'center', ...full },
          skin(
            'panelInset',
            { w: 608, h: 38, pad: [0, 14], justify: 'center' },
            timeLine('time', '', { centred: true }),
          ),
          column(
            {},
            bracket('tree', { form: 'throne', cell: kingCell, replay: 'replay' }),
            column(
              { at: { left: 204, top: 246 }, w: 200, h: 76, justify: 'center', align: 'center' },
              sprite('', 'sign/crown', { w: 76, h: 76 }),
            ),
            label('', '虚位以待', { size: 20, w: 200, align: 'center', at: { left: 204, top: 372 } }),
          ),
          skin(
            'panelInset',
            { w: 608, h: 40, justify: 'center', align: 'center' },
            label('own', '', { size: 20, w: 590, h: 30, fit: true, align: 'center' }),
          ),
          tapArea(
            '@timeMask',
            'tellComputing',
            { hidden: true, silent: true, ...full },
            skin('dark', { opacity: 60, ...full }),
          ),
        ),
        column(
          { name: 'settled', hidden: true, gap: 8, align: 'center', ...full },
          podium('podium', 'look'),
          row(
            { h: 118, w: 608, justify: 'between' },
            spots.map(([spot, slot]) =>
              column(
                { w: 190, gap: 6, align: 'center' },
                button('', '赞', 'like', { arg: spot, caption: 'likes[]', w: 150, h: 54, size: 22 }),
                button('', '回放', 'watchThree', { arg: slot, look: 'Blue', w: 150, h: 52, size: 20 }),
              ),
            ),
          ),
          row(
            { h: 56, gap: 12, align: 'center' },
            button('', '最终排名', 'showRanking', { look: 'Blue', w: 180, h: 54, size: 22 }),
            label('likesLeft', '', { size: 20, w: 210, h: 30, fit: true, align: 'center' }),
            button('', '换一位季军', 'changeThird', { look: 'Blue', w: 180, h: 54, size: 22 }),
          ),
          skin(
            'panel',
            { w: 608, pad: [12, 20], gap: 4 },
            facts.map(caption =>
              flow(
                { h: 30, gap: 8, justify: 'start', align: 'center' },
                label('', caption, { size: 20, quality: 5 }),
                label('facts[]', '', { size: 20 }),
              ),
            ),
          ),
        ),
      ),
      row(
        { h: 100, justify: 'between' },
        signButton('coins', Lang[105218], 'showStakes'),
        signButton('fight', Lang[105196], 'showServer'),
        signButton('gift', '排名奖励', 'btn_rankAward'),
        signButton('crown', '历届王者', 'btn_history'),
        signButton('flag', '助威', 'cheer'),
        signButton('book', '规则', 'showRules'),
      ),
    ),
  ),
);
