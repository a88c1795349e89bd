/*
 * Lays out the challenge dialog: score, stones and turns on top, the list of opponents in the
 * middle, and below it the refresh controls and the ways to rules, tasks, ranking and log. The
 * middle grows, so the rows around it keep their height.
 */
import PeakBattleScoreChallengeUI from '~/contests/peakBattle/PeakBattleScoreChallengeUI';
import { prefab } from '~/engine';
import {
  button,
  column,
  dot,
  flow,
  gap,
  HIGHEST,
  iconButton,
  label,
  list,
  modal,
  row,
  skin,
  sprite,
} from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import Lang from '~/words/Lang';

/**
 * Sets a fixed caption beside a value the component fills in. The name is limited to the three
 * values shown, so a misspelt one fails to compile.
 */
const fact = (caption: string, name: 'score' | 'stones' | 'turns') =>
  flow<PeakBattleScoreChallengeUI>(
    { h: 36, gap: 4, justify: 'start', align: 'center' },
    label('', caption, { size: 20 }),
    label(name, '', { size: 22, quality: 5 }),
  );

/**
 * The plus button is placed by coordinates at 166, so it stays put however wide the number of
 * turns gets. Two refresh buttons share the right edge and both call refresh: one carries the
 * price beside a gold icon, built as a child because a plain caption holds only text, the other is
 * grey, shows no price and starts hidden. Whoever shows one has to hide the other.
 */
export default prefab(
  PeakBattleScoreChallengeUI,
  modal(
    Lang[102062],
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    skin(
      'panelInset',
      { h: 112, pad: [10, 16], gap: 8 },
      row({ h: 36 }, fact(Lang[100831], 'score'), gap(), fact(Lang[102043], 'stones'), gap()),
      row(
        { h: 44, align: 'center' },
        fact(Lang[101451], 'turns'),
        gap(),
        iconButton('', 'ui:btnPlus', 'buyTurns', { at: { left: 166, top: 4 } }),
        label('', Lang[102034], { size: 18, quality: 2 }),
      ),
    ),
    column(
      { grow: 1 },
      list('list', 'module/peakBattle/peakBattleScoreChallengeItem'),
      nothing('empty', Lang[102047], { icon: 'sign/fight' }),
    ),
    row(
      { h: 60, align: 'center' },
      label('refreshes', '', { size: 20, w: 330, h: 30, fit: true }),
      gap(),
      button(
        '@refreshButton',
        '',
        'refresh',
        { look: 'Blue', w: 190, at: { right: 0, top: 0 } },
        flow(
          { h: 34, gap: 6, align: 'center' },
          label('', '刷新对手', { size: 22, style: 8 }),
          sprite('', 'icon/gold', { w: 30, h: 30 }),
          label('price', '', { size: 22, style: 8 }),
        ),
      ),
      button('@spent', '刷新对手', 'refresh', {
        hidden: true,
        look: 'Grey',
        w: 190,
        size: 22,
        at: { right: 0, top: 0 },
      }),
    ),
    row(
      { h: 60, gap: 10, align: 'center' },
      iconButton('', 'ui:btnHelp', 'showRules'),
      gap(),
      button('', '每日任务', 'showTasks', { look: 'Blue', size: 22 }, dot('taskDot')),
      button('', Lang[101972], 'showRanking', { look: 'Blue', size: 22 }),
      button('', Lang[101552], 'showLog', { look: 'Blue', size: 22 }),
    ),
  ),
);
