/*
 * Lays out the season page for PeakBattleUI as a tree of kit nodes and pairs that tree with the
 * class through prefab. From top to bottom it holds the player's standing and countdowns, the last
 * champion or an empty seat, two ways into the contest, a six-step timetable and a row of buttons.
 * Nothing here decides what is shown: several nodes start hidden or empty under a name, and the
 * class has to fill or reveal them. Button presses go back to the class as method names, some with
 * a number that tells apart buttons sharing one method.
 */
import PeakBattleUI from '~/contests/peakBattle/PeakBattleUI';
import { prefab } from '~/engine';
import { button, column, dot, flow, gap, iconButton, label, page, row, skin, sprite } from '~/ui/kit';
import { portrait } from '~/ui/kit/faces';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';

/**
 * Word ids of the six times, in the order the timetable shows them. If a time opens with 周, one
 * more character and then a digit, the timetable breaks the line before the digit, so 周一12:00
 * becomes 周一 above 12:00; other texts pass unchanged.
 */
const schedule = [102056, 102057, 102058, 102059, 102060, 102061] as const;
/**
 * Captions for the times above, matched by index: time 102057 at index 1 goes with caption 102071.
 * The ids do not run in order, so sorting them would put captions over the wrong times. Both
 * arrays need the same length, because the exclamation mark at the lookup silences the compiler if
 * a time has no caption.
 */
const rounds = [102062, 102071, 102070, 102069, 102068, 102066] as const;

/**
 * A fixed caption followed by a value that starts empty and is found by name. Just the score pair
 * also names its whole row, scoreRow, so the caption can be handled together with its number.
 */
const fact = (caption: string, name: 'stage' | 'rank' | 'score', w: number) =>
  flow<PeakBattleUI>(
    { w, h: 34, gap: 4, justify: 'start', align: 'center', name: name === 'score' ? 'scoreRow' : '' },
    label('', caption, { size: 20 }),
    label(name, '', { size: 22, quality: 5 }),
  );

/** The way into a stage of the season. */
const way = (title: string, sign: string, on: 'enterScoreStage' | 'enterKnockout', note: string) =>
  skin<PeakBattleUI>(
    'panel',
    { grow: 1, pad: [24, 12, 24, 12], gap: 16, align: 'center', justify: 'center' },
    sprite('', 'ui:glow', { w: 240, h: 190, opacity: 130, at: { left: 28, top: 20 } }),
    sprite('', sign, { w: 150, h: 150 }),
    label('', title, { size: 36, font: 'title', align: 'center' }),
    column(
      { w: 200, h: 60 },
      button(
        '@open[]',
        '进入',
        on,
        { w: 200, hidden: true, at: { left: 0, top: 0 } },
        on === 'enterScoreStage' && dot('scoreDot'),
      ),
      button('@closed[]', note, on, { look: 'Grey', w: 240, size: 20, at: { left: -20, top: 0 } }),
    ),
  );

/**
 * The champion and vacant rows sit at the same spot and both start hidden, so exactly one should
 * be revealed or they overlap. In the two ways, the open and closed buttons also share a place and
 * call the same method, which means a press on the grey one arrives there too and the method must
 * cope with a closed stage. The score way is built first, so it comes first among the open and
 * closed buttons. The six marks follow the order of the times.
 */
export default prefab(
  PeakBattleUI,
  page(
    '',
    { underBar: true, ground: 'bg/peakBattle/peak36_bg' },
    skin(
      'panelInset',
      { h: 100, pad: [12, 18], gap: 6 },
      row(
        { h: 34 },
        fact(Lang[102053], 'stage', 206),
        fact(Lang[102052], 'rank', 200),
        fact(Lang[100545], 'score', 160),
      ),
      row(
        { h: 34 },
        timeLine('time', Lang[102048], { size: 20, w: 330 }),
        gap(),
        timeLine('guess', Lang[102055], { size: 20, w: 210 }),
      ),
    ),
    skin(
      'panel',
      { h: 190 },
      row(
        { name: 'champion', hidden: true, gap: 24, align: 'center', at: { left: 28, top: 32 } },
        portrait('head', { size: 116, vip: ['vipFrame', 'vipNumber'] }),
        column(
          { gap: 4, w: 280 },
          label('championName', '', { size: 28, quality: 5, w: 280, h: 38, fit: true }),
          label('server', '', { size: 20, w: 280, h: 28 }),
          label('power', '', { size: 22, w: 280, h: 30, quality: 6 }),
        ),
      ),
      row(
        { name: 'vacant', hidden: true, gap: 20, align: 'center', at: { left: 28, top: 32 } },
        sprite('', 'sign/crown', { w: 116, h: 116, opacity: 130 }),
        label('', Lang[100648], { size: 34, font: 'title' }),
      ),
      button('', Lang[102005], 'showHistory', { look: 'Blue', w: 150, size: 22, at: { right: 20, top: 64 } }),
    ),
    row(
      { grow: 1, gap: 12 },
      way(Lang[102062], 'sign/fight', 'enterScoreStage', Lang[102049]),
      way(Lang[102064], 'sign/trophy', 'enterKnockout', Lang[102050]),
    ),
    skin(
      'panelInset',
      { h: 152, pad: [14, 6] },
      row(
        { h: 100, justify: 'between', align: 'start' },
        schedule.map((time, i) =>
          column<PeakBattleUI>(
            { w: 98, align: 'center', gap: 4 },
            column(
              { w: 92, h: 44, justify: 'center', align: 'center' },
              skin('tabOff', { at: { left: 0, top: 0, right: 0, bottom: 0 } }),
              skin('tabOn', { name: 'marks[]', hidden: true, at: { left: 0, top: 0, right: 0, bottom: 0 } }),
              label('', Lang[rounds[i]!], { size: 20, align: 'center' }),
            ),
            label('', Lang[time].replace(/^(周.)(?=\d)/, '$1\n'), {
              size: 18,
              lineHeight: 24,
              align: 'center',
            }),
          ),
        ),
      ),
      label('', Lang[102054], { size: 18, h: 24, self: 'center', align: 'center' }),
    ),
    row(
      { h: 60, gap: 10, align: 'center' },
      iconButton('', 'ui:btnHelp', 'showRules'),
      gap(),
      button('', Lang[101972], 'showRanking', { look: 'Blue', arg: 1, size: 22 }),
      button('', Lang[100547], 'showRanking', { look: 'Blue', arg: 2, size: 22 }),
      button('', '巅峰赛奖励', 'showAwards', { look: 'Blue', size: 22 }),
    ),
  ),
);
