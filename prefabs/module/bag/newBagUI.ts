/*
 * Builds the bag page: a pane about the chosen thing on top, tabs and a grid of cells below, and a
 * filter with a total at the foot. The tab definitions in bagTabs drive both the tab captions and
 * the empty notices, so the two stay in step by index. The pane's action buttons sit in one flow
 * packed to the end, for BagUI to show as the thing allows.
 */
import { prefab } from '~/engine';
import BagUI from '~/gear/bag/BagUI';
import { bagTabs } from '~/gear/bag/bagTabs';
import { button, check, column, flow, label, list, page, row, skin, tabs, tapArea } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import { CELL, CELLS } from '~/ui/kit/places';
import { thingPane } from '~/ui/kit/ThingPane';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';

/**
 * The order of the keys in bagTabs becomes the order of the tabs, the dots and the empty notices.
 */
const contents = Object.values(bagTabs);
const full = { at: { left: 0, right: 0, top: 0, bottom: 0 } };
/**
 * Matched to the tabs by index: the second tab gets 'sign/hero'. A tab added to bagTabs needs an
 * entry here, or its icon is undefined.
 */
const signs = ['sign/backpack', 'sign/hero', 'sign/sword', 'sign/rune'];

/**
 * The 'about' column and the empty notices share one panel, so they take turns there. The grid is
 * wide enough for five cells, each counted with its spacing.
 */
export default prefab(
  BagUI,
  page(
    '',
    { underBar: true, pad: [12, 16, 8, 16] },
    skin(
      'panel',
      { h: 232 },
      column(
        { name: 'about', ...full, pad: 16, justify: 'between' },
        thingPane('pane', { w: 576 }),
        flow(
          { h: 60, gap: 8, justify: 'end', self: 'end' },
          button('@breach', Lang[100692], 'breachIt', { look: 'Blue' }),
          button('@enchant', Lang[103073], 'enchantIt', { look: 'Blue' }),
          button('@refine', Lang[100694], 'refineIt', { look: 'Blue' }),
          button('@strengthen', Lang[100693], 'strengthenIt'),
          button('@cultivate', Lang[100695], 'cultivateIt'),
          button('@useAll', Lang[100691], 'useAllOrDiscard', { look: 'Blue', caption: 'useAllText', w: 160 }),
          button('@useOne', Lang[100690], 'useIt', { caption: 'useOneText' }),
        ),
        tapArea(
          '@details',
          'explain',
          { at: { right: 8, top: 8 }, w: 96, h: 52, justify: 'center', align: 'center' },
          label('', '详情>>', { size: 20, quality: 3 }),
        ),
        timeLine('time', '剩余时间：', { at: { left: 20, bottom: 30 } }),
      ),
      ...contents.map(({ none }, i) => nothing<BagUI>('empty[]', none, { icon: signs[i] })),
    ),
    column(
      { grow: 1 },
      tabs(
        'tabs',
        contents.map(({ caption }) => caption),
        'onClickToggleHandler',
        { dots: 'dots[]' },
      ),
      skin(
        'panel',
        { grow: 1, pad: [12, 0, 8, 0], align: 'center' },
        list('grid', 'module/bag/bagItem', { w: 5 * (CELL + CELLS) }),
      ),
    ),
    row(
      { h: 40, justify: 'between', align: 'center' },
      check('filter', Lang[100689], 'filterWorn'),
      label('total', '', { size: 20, align: 'right', color: 0xb9c4e4 }),
    ),
  ),
);
