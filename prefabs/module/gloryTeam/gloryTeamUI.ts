/*
 * Builds the page of the team contest, which has two states: the season with its three lines of
 * players, and the notice that the season is over. In each line the own side stands left and the
 * opponent right, with a fight sign between them. The lines add to shared arrays (bouts[],
 * invitations[], vacancies[], clashes[]), so the index in these is the position, counted from 0 at
 * the top. The component decides what is shown; invitations, stamps and the season itself start
 * hidden.
 */
import GloryTeamUI from '~/contests/glory/GloryTeamUI';
import { seasonOver } from '~/contests/seasonOver';
import { turnsLine } from '~/contests/TurnsLine';
import { bout } from '~/contests/tournament/Bout';
import { prefab } from '~/engine';
import { button, check, column, flow, gap, label, page, row, skin, sprite, tapArea } from '~/ui/kit';
import { signButton } from '~/ui/kit/signButton';
import { stamp } from '~/ui/kit/stamp';
import Lang from '~/words/Lang';

/**
 * Width of one side of a line; the invitation, the tap area and the vacancy use it, so they cover
 * the same place as a player.
 */
const SIDE = 270;
/**
 * Height of a place. A line adds 8 below it, and the fight sign is centred on it: 22 + 96 / 2 =
 * 70, half of 140.
 */
const HEIGHT = 140;
/**
 * Size of the result stamps. Spread last into their options, it keeps the five alike.
 */
const seal = { w: 104, h: 48 } as const;

/** A place of both teams: two players, or who could stand there. */
const line = (position: number) =>
  column<GloryTeamUI>(
    { h: HEIGHT + 8 },
    bout('bouts[]', { replay: 'replay', at: { left: 0, top: 0 } }),
    column(
      {
        name: 'invitations[]',
        hidden: true,
        w: SIDE,
        h: HEIGHT,
        at: { left: 0, top: 0 },
        dir: 'row',
        pad: 16,
        gap: 12,
        align: 'center',
      },
      skin('slotAdd', { w: 80, h: 80 }),
      label('', Lang[101456], { size: 20, quality: 2 }),
    ),
    // A tap on a mate, or on the place of one, looks for another
    position > 0 &&
      tapArea('', 'choose', { arg: position, w: SIDE, h: HEIGHT, at: { left: 0, top: 0 }, z: 3 }),
    column(
      {
        name: 'vacancies[]',
        w: SIDE,
        h: HEIGHT,
        at: { right: 0, top: 0 },
        justify: 'center',
        align: 'center',
      },
      label('', '刷新匹配对手', { size: 20, align: 'center' }),
    ),
    sprite('@clashes[]', 'sign/fight', { w: 96, h: 96, at: { left: 256, top: 22 }, z: 5 }),
  );

/**
 * won[] and lost[] each take the left stamp first, so index 0 is the own side and 1 the opponent;
 * swapping them would show results on the wrong side. The token is centred at 252 + 104 / 2 = 304,
 * as is the fight sign at 256 + 96 / 2. Its top of 240 counts from the heading row, which puts it
 * on the second line, and z 9 lifts it over that line's sign at 5. Position 0 gets no tap area,
 * while 1 and 2 pass their number to choose.
 */
export default prefab(
  GloryTeamUI,
  page(
    '',
    { underBar: true, ground: 'bg/gloryTeam/bg', pad: [12, 16], gap: 8 },
    row(
      { h: 100, justify: 'center', gap: 8 },
      signButton('gift', '奖励', 'showAwards'),
      signButton('ranking', '排行', 'showRanking'),
      signButton('shop', '商店', 'openShop'),
      signButton('book', '规则', 'showRules'),
    ),
    label('', Lang[101455], { size: 18, align: 'center' }),
    column(
      { name: 'season', hidden: true, grow: 1, gap: 8 },
      skin(
        'panelInset',
        { dir: 'row', h: 56, pad: [0, 16], justify: 'between', align: 'center' },
        flow(
          { h: 32, gap: 6, justify: 'start', align: 'center' },
          label('', Lang[101450], { size: 22 }),
          label('wins', '', { size: 24, quality: 5 }),
        ),
        flow(
          { h: 32, gap: 6, justify: 'end', align: 'center' },
          label('', Lang[101439], { size: 22 }),
          label('rank', '', { size: 24, quality: 5 }),
        ),
      ),
      row(
        { h: 48, align: 'center' },
        label('', '我方', { size: 24, quality: 2, at: { left: 16, top: 8 } }),
        label('', '对手', { size: 24, quality: 7, at: { right: 16, top: 8 } }),
        stamp('胜利', { name: 'won[]', hidden: true, at: { left: 90, top: 0 }, ...seal }),
        stamp('胜利', { name: 'won[]', hidden: true, at: { right: 90, top: 0 }, ...seal }),
        stamp('落败', { name: 'lost[]', isOut: true, hidden: true, at: { left: 90, top: 0 }, ...seal }),
        stamp('落败', { name: 'lost[]', isOut: true, hidden: true, at: { right: 90, top: 0 }, ...seal }),
        stamp('胜利', { name: 'token', hidden: true, at: { left: 252, top: 240 }, z: 9, ...seal }),
      ),
      [0, 1, 2].map(line),
      label('', Lang[101457], { size: 18, align: 'center' }),
      row(
        { h: 60, align: 'center', gap: 12 },
        button('', Lang[101454], 'exchange', { look: 'Blue', size: 22 }),
        check('auto', Lang[101453], 'ticked'),
        gap(),
        flow(
          { h: 32, w: 84, gap: 4, justify: 'end', align: 'center' },
          sprite('', 'icon/gold', { w: 28, h: 28 }),
          label('price', '', { size: 20 }),
        ),
        button('', Lang[101028], 'refresh', { look: 'Blue', w: 112, minW: 112, size: 22 }),
      ),
      skin(
        'panelInset',
        { dir: 'row', h: 72, pad: [0, 12], align: 'center' },
        turnsLine('turns', 'buy', { after: Lang[101452] }),
        button('', '出战', 'fight', { w: 160, at: { right: 8, top: 6 } }),
      ),
    ),
    seasonOver('over', `${Lang[101458]}\n每周二10点开启`, 'sign/team'),
  ),
);
