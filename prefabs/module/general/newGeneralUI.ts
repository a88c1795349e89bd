/*
 * Builds the main hero panel, the frame that the level, skill and emblem pages are put into. The
 * row on top chooses the hero, the tabs below choose the page, and between them the overview and
 * otherNode share the same room. Buttons, signs and tabs end in the one method btnHandler, told
 * apart by number, so a new one needs a number not yet in use.
 */
import { prefab } from '~/engine';
import { sheetFacts, sheetFigure, sheetGear, sheetGrounds } from '~/heroes/HeroSheet';
import { signs } from '~/heroes/hubSigns';
import NewGeneralUI from '~/heroes/NewGeneralUI';
import { button, column, dot, flow, page, row, skin, tabs, tapArea, use } from '~/ui/kit';
import Lang from '~/words/Lang';
import { sign } from './hubSign';
import newGeneralEquipItem from './newGeneralEquipItem';
import topChoiceItem from './topChoiceItem';

/**
 * Stretches a node over its whole parent, which lets several nodes lie on top of each other.
 */
const full = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

/**
 * The lower block is 244 high; after 10 of padding, 90 of signs and a gap of 8, the facts have
 * 136. The node for the suit effect has no size and sits in the middle, so it takes no room from
 * the others.
 */
const overview = column<NewGeneralUI>(
  { name: 'showNode', ...full },
  sheetGear(
    () => newGeneralEquipItem,
    sheetFigure(
      row<NewGeneralUI>(
        { gap: 12 },
        button('', '换将', 'btnHandler', { arg: 10, look: 'Blue', h: 56, size: 22 }, dot('redHero')),
        button('@guide_btn_oneKey', '一键装备', 'btnHandler', { arg: 8, h: 56, size: 22 }, dot('redEquip')),
      ),
    ),
  ),
  column<NewGeneralUI>(
    { h: 244, gap: 8, pad: [10, 0, 0, 0], align: 'center' },
    flow<NewGeneralUI>({ name: 'signRow', gap: 6, h: 90 }, ...signs.map(shown => sign(shown))),
    sheetFacts(),
  ),
  column({ name: 'suitActivated', w: 0, h: 0, at: { left: '50%', top: '50%' } }),
);

/** Who helps from outside the formation, once there are aides too. */
const helpers = column<NewGeneralUI>(
  { name: 'helpChoiceNode', hidden: true, z: 9, ...full },
  tapArea('', 'hideChoiceNode', { ...full, silent: true }),
  skin(
    'panel',
    { dir: 'row', gap: 16, pad: [16, 20], at: { right: 0, top: 110 } },
    sign({ press: 19, red: 22, text: '助战', icon: 'assistant' }),
    sign({ press: 20, red: 23, text: '副官', icon: 'officer' }),
  ),
);

/**
 * The top row needs 5 * 88 + 2 * 68 + 6 * 7 = 618. In a sign, press and red are separate
 * numberings: red 20 on the first sign has nothing to do with press 20 among the helpers. The
 * helpers come last and start hidden; their full-size tap area lies behind the panel, so a tap
 * beside it closes them.
 */
export default prefab(
  NewGeneralUI,
  page<NewGeneralUI>(
    '',
    {
      underBar: true,
      close: 'close',
      pad: [10, 12, 0, 12],
      gap: 6,
      behind: sheetGrounds(),
    },
    row(
      { h: 92, gap: 7 },
      ...[0, 1, 2, 3, 4].map(() => use<NewGeneralUI, never>('topCells[]', () => topChoiceItem as never)),
      sign({ press: 7, red: 20, text: '阵型', icon: 'team' }),
      sign({ press: 6, red: 5, text: '助战', icon: 'assistant', needs: 9 }),
    ),
    column({ grow: 1 }, overview, column({ name: 'otherNode', ...full })),
    tabs('tabs', [Lang[101396], Lang[101151], Lang[101397], Lang[101398], Lang[101399]], 'btnHandler', {
      dots: 'tabDots[]',
    }),
    helpers,
  ),
);
