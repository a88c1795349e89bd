import { prefab } from '~/engine';
import type HubSign from '~/heroes/HubSign';
import { type Sign, signs } from '~/heroes/hubSigns';
import NewGeneralUI from '~/heroes/NewGeneralUI';
import {
  button,
  column,
  digits,
  dot,
  flow,
  label,
  page,
  row,
  skin,
  sprite,
  tabs,
  tapArea,
  use,
} from '~/ui/kit';
import { find } from '~/ui/kit/blocks/pictures';
import { heroHeader } from '~/ui/kit/HeroHeader';
import { slotCell } from '~/ui/kit/SlotCell';
import Lang from '~/ui/Lang';
import hubSign from './hubSign';
import newGeneralEquipItem from './newGeneralEquipItem';
import topChoiceItem from './topChoiceItem';

const full = { at: { left: 0, right: 0, top: 0, bottom: 0 } };
/** Of a hero with others and with gear. */
const BONDS = 6;
const PLACE = { w: 84, h: 112 };

/** A button to another panel. */
const sign = (shown: Sign) =>
  use<NewGeneralUI, HubSign>(
    'signs[]',
    () => hubSign,
    {},
    (made, hub) => {
      made.sign = shown;
      made.icon.show(find(`plate/${shown.icon}`));
      made.tapped = () => (hub as NewGeneralUI).btnHandler(undefined, shown.press);
    },
  );

const gear = (...places: number[]) =>
  places.map(() => use<NewGeneralUI, never>('equipList[]', () => newGeneralEquipItem as never));

/** Captions of three numbers, each with its value. */
const numbers = (captions: string) =>
  column<NewGeneralUI>(
    { grow: 1, gap: 4 },
    ...captions
      .split('\n')
      .map(caption =>
        flow<NewGeneralUI>(
          { gap: 2, justify: 'start', h: 26 },
          label('', caption, { size: 18 }),
          label('numbers[]', '', { size: 18, quality: 2 }),
        ),
      ),
  );

const box = { h: 132, pad: [8, 14] as const, gap: 4 };

const overview = column<NewGeneralUI>(
  { name: 'showNode', ...full },
  row(
    { grow: 1, justify: 'between', pad: [4, 0] },
    column(
      { justify: 'between' },
      ...gear(0, 1, 2),
      slotCell('relic', 'choiceRelicBtn', { size: PLACE.w, named: true }),
    ),
    column(
      { grow: 1, align: 'center', justify: 'end', gap: 10, pad: [0, 0, 8, 0] },
      heroHeader('header', { w: 400, h: 310, mode: 4, size: 1.2 }),
      digits('power', 'tavrin_mainCity', 'main_fight_num-', '', { spacing: -7, align: 'center' }),
      row(
        { gap: 12 },
        button('', '换将', 'btnHandler', { arg: 10, look: 'Blue', h: 56, size: 22 }, dot('redHero')),
        button('@guide_btn_oneKey', '一键装备', 'btnHandler', { arg: 8, h: 56, size: 22 }, dot('redEquip')),
      ),
    ),
    column(
      { justify: 'between' },
      ...gear(3, 4, 5),
      column(
        PLACE,
        slotCell('magicWeapon', 'btnHandler', { size: PLACE.w, named: true, arg: 23 }),
        column({ name: 'washGrade', w: 0, h: 0, at: { left: PLACE.w / 2, top: 4 } }),
      ),
    ),
  ),
  column(
    { h: 244, gap: 8, pad: [10, 0, 0, 0], align: 'center' },
    flow({ name: 'signRow', gap: 6, h: 90 }, ...signs.map(shown => sign(shown))),
    row(
      { gap: 10, self: 'stretch' },
      skin(
        'panelInset',
        { w: 336, ...box },
        row(
          { justify: 'between' },
          label('', Lang[101155], { size: 20, quality: 5 }),
          tapArea('', 'btnHandler', { arg: 14 }, label('', '详情>>', { size: 20, quality: 3 })),
        ),
        row({}, numbers(Lang[101394]), numbers(Lang[101395])),
      ),
      skin(
        'panelInset',
        { w: 270, ...box },
        label('', Lang[101393], { size: 20, quality: 5 }),
        row(
          { wrap: true },
          ...Array.from({ length: BONDS }, () =>
            label<NewGeneralUI>('bonds[]', '', { size: 18, w: 120, h: 26, fit: true }),
          ),
        ),
      ),
    ),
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

export default prefab(
  NewGeneralUI,
  page(
    '',
    {
      underBar: true,
      close: 'close',
      pad: [10, 12, 0, 12],
      gap: 6,
      behind: [
        sprite('bg_content', '', { cover: true, at: { left: 0, right: 0, top: 0, bottom: 440 } }),
        skin('dialog', {
          name: 'bg_down',
          anchor: [0.5, 0],
          at: { left: -12, right: -12, bottom: -12 },
          h: 431,
        }),
      ],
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
