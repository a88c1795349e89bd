/*
 * Lays out the pass page: a heading, the level with its progress and the way to buy, then tabs
 * over two parts that share one area. The first part shows the rewards by level, the second the
 * tasks. The two parts are built as separate lists of children and spread into their columns at
 * the end, and GatePassUI switches between them in toggleHandler.
 */
import { type Kids, prefab } from '~/engine';
import { tabHead } from '~/events/hub/TabPage';
import GatePassUI from '~/events/packs/GatePassUI';
import { bar, button, column, flow, label, list, page, row, skin, tabs } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { rewardList } from '~/ui/kit/rewardList';
import { stamp } from '~/ui/kit/stamp';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';

/**
 * Stretches a part over the whole area below the tabs, so rewardPart and taskPart lie on top of
 * each other.
 */
const full = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

/**
 * The heading row repeats the measures of a reward row: padding 8 and 10, gap 10, widths 56, 256
 * and 256. Change them together, or the headings no longer stand over their columns.
 */
const levels: Kids<GatePassUI> = [
  skin(
    'panelInset',
    { h: 92, dir: 'row', pad: [8, 12], gap: 12, align: 'center' },
    column(
      { w: 92, align: 'center', gap: 2 },
      label('last', '', { size: 24, quality: 5 }),
      label('', Lang[100241], { size: 18 }),
    ),
    rewardStrip('top', { size: 72, w: 330 }),
    button('claimAll', Lang[101036], 'clickGet', { w: 136, size: 22 }),
  ),
  row(
    { h: 28, pad: [0, 10, 0, 8], gap: 10, align: 'center' },
    label('', Lang[105422], { size: 20, w: 56, align: 'center' }),
    label('', Lang[105423], { size: 20, w: 256 }),
    label('', Lang[105424], { size: 20, w: 256, quality: 5 }),
  ),
  list('rewardView', 'module/activity/gatePass/gatePassRewardItem'),
];

/**
 * These tabs are a second level inside the task part, with a handler and dots of their own beside
 * those of the page.
 */
const tasks: Kids<GatePassUI> = [
  tabs('taskKinds', [Lang[102210], Lang[105426]], 'taskToggleHandler', { dots: 'taskDots[]', size: 22 }),
  timeLine('newDay', Lang[105429], { centred: true }),
  rewardList('taskView'),
];

/**
 * The buy button and the stamp for a bought pass share a box of 180 by 60, so one has to give way
 * to the other. The outer tabs have no name, while their dots are reached through dots[].
 */
export default prefab(
  GatePassUI,
  page(
    '密 令',
    {},
    tabHead({ title: '密令', text: Lang[105428], picture: 'banner/quest', time: Lang[100507] }),
    row(
      { h: 64, gap: 12, align: 'center' },
      column(
        { grow: 1, gap: 6 },
        flow(
          { h: 30, gap: 8, justify: 'start', align: 'center' },
          label('', Lang[105427], { size: 22 }),
          label('level', '0', { size: 28, quality: 5 }),
        ),
        bar('bar', 'Gold', { h: 28, text: 'progress' }),
      ),
      column(
        { w: 180, h: 60, justify: 'center', align: 'center' },
        button('@buyButton', Lang[105435], 'clickBuy', { w: 180, at: { left: 0, top: 0 } }),
        stamp(Lang[101582], { name: 'bought' }),
      ),
    ),
    tabs('', ['奖励', Lang[105425]], 'toggleHandler', { dots: 'dots[]' }),
    column(
      { grow: 1 },
      column({ name: 'rewardPart', gap: 8, ...full }, ...levels),
      column({ name: 'taskPart', gap: 8, ...full }, ...tasks),
    ),
  ),
);
