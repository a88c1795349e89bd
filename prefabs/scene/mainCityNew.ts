/*
 * Builds the main city screen as one tree of layers, stacked by the depths in zorderConfig. Small
 * builders make the repeated pieces from the button tables, larger blocks such as player, riches
 * and bottomBar are made once when the module loads, and the export at the end puts them in place
 * with the prefabs from the city folder. Positions that depend on screen.safeTop are given as
 * functions, so the value is read when the layout asks for it and not at load time.
 */
import { bottom, type FunctionButton, growing, social, sweep } from '~/city/functionButtons';
import MainCityNew from '~/city/MainCityNew';
import { Catcher, prefab, screen, type Tree, tree } from '~/engine';
import {
  bar,
  clip,
  column,
  digits,
  dot,
  figure,
  flow,
  iconButton,
  label,
  row,
  skin,
  sprite,
  tapArea,
  use,
} from '~/ui/kit';
import { BOTTOM_BAR, EDGE, TOP_BAR } from '~/ui/kit/places';
import zorderConfig from '~/ui/tools/zorderConfig';
import Lang from '~/words/Lang';
import gm from '../gm';
import activities from './city/activities';
import chat from './city/chat';
import focussing from './city/focussing';
import handHint from './city/handHint';
import hangUp from './city/hangUp';
import newTask from './city/newTask';
import nextFunction from './city/nextFunction';
import touchSpace from './touchSpace';

/**
 * Ties every builder below to MainCityNew, so the pieces can be placed in its prefab without
 * further type arguments.
 */
type City = Tree<MainCityNew>;
/**
 * Spreading copies only the outer object, so all users share one at; never change it in place.
 */
const EVERYWHERE = { at: { left: 0, right: 0, top: 0, bottom: 0 } };
/**
 * One handler serves nearly all buttons of this screen and tells them apart by arg, so a button
 * that uses it must pass its own number. The auto button has a handler of its own.
 */
const CLICK = 'clickBtnHandler';

/** An amount of money on its dark ground; the number grows to the left. */
const money = (
  name: 'coinsNumT' | 'goldNumT' | 'common_money' | 'common_gold',
  icon: string,
  right = 10,
): City[] => [
  skin('input', EVERYWHERE),
  sprite('', icon, { w: 32, h: 32, at: { left: 4, top: 4 } }),
  digits(name, 'tavrin_mainCity', 'main_hang_num-', '0', {
    spacing: -7,
    align: 'right',
    scale: 0.84,
    at: { right, top: 4 },
  }),
];
/**
 * The common size of an amount. Anything that differs must come after the spread to win: the gold
 * box sets w to 166, because its plus sign takes 30 + 5 = 35 units at the right and the number
 * therefore ends 36 from the edge.
 */
const pill = { h: 40, w: 142 } as const;

/**
 * The left half of the top bar. The selected frame is 108 wide around a head of 100, hence its
 * offset of -4 on each side. The level hangs 8 units below the picture in a row that spans its
 * full width, so it stays centred however many digits it has.
 */
const player: City = row(
  { gap: 14, align: 'start' },
  iconButton(
    '',
    'ui:quality3',
    CLICK,
    { arg: 33, w: 100, h: 100 },
    sprite('headIcon', '', { at: { left: 0, top: 0 }, w: 100, h: 100 }),
    skin('selected', { at: { left: -4, top: -4 }, w: 108, h: 108, color: 0xffd257 }),
    row(
      { at: { left: 0, right: 0, bottom: -8 }, justify: 'center' },
      digits('lv', 'tavrin_mainCity', 'main_lv_num-', '-1', { spacing: -7, align: 'center', scale: 0.9 }),
    ),
  ),
  column(
    { gap: 5, pad: [2, 0, 0, 0] },
    label('userNameT', ' ', { size: 24, outline: 3 }),
    digits('capacityNode', 'tavrin_mainCity', 'main_fight_num-', '-0', { spacing: -9, scale: 0.9, h: 34 }),
    bar('expNode', 'Green', { w: 190, h: 16 }),
  ),
);

/**
 * The right half of the top bar; aligning to the end keeps both rows flush at the right edge. The
 * glow on the badge is 50 high and starts at -10, while the clip around it is 38 - 8 = 30 high, so
 * 10 units are cut off above and below; without the clip it would spill over the badge.
 */
const riches: City = column(
  { gap: 8, align: 'end' },
  row(
    { gap: 8 },
    tapArea('', CLICK, { arg: 76, ...pill }, ...money('coinsNumT', 'icon/money')),
    tapArea(
      '',
      CLICK,
      { arg: 22, ...pill, w: 166 },
      ...money('goldNumT', 'icon/gold', 36),
      sprite('@add_money_png', 'ui:btnPlus', { w: 30, h: 30, at: { right: 5, top: 5 } }),
    ),
  ),
  row(
    { gap: 12 },
    flow(
      { name: 'layoutNode', gap: 4, hidden: true, h: 36, justify: 'end' },
      sprite('officer_Icon', '', { w: 32, h: 32 }),
      label('officer_name', ' ', { size: 20, quality: 5 }),
    ),
    tapArea(
      '@vipBadge',
      CLICK,
      { arg: 28, w: 112, h: 38 },
      skin('vipBadge', EVERYWHERE),
      clip(
        { at: { left: 4, right: 4, top: 4, bottom: 4 } },
        skin('glow', { name: 'vipEffect', at: { left: 0, top: -10 }, w: 40, h: 50, opacity: 150 }),
      ),
      digits('vipNode', 'tavrin_mainCity', 'main_vip_num-', '-0', {
        spacing: -6,
        scale: 0.8,
        align: 'right',
        at: { right: 8, top: 3 },
      }),
    ),
  ),
);

/** The red dot of a button, by the button's name. */
const dots = {
  taskBtn: 'red_dayTask',
  btn_officer: 'red_officer',
  compoundBtn: 'red_compound',
  petBtn: 'red_pet',
  heroDeedBtn: 'red_deed',
  magicTrainNode: 'red_magicTrain',
  fairyDeadNode: 'red_fairyDead',
  eMainBtn: 'red_Emain',
  welfare_btn: 'red_welfare',
  active_btn: 'red_active',
  friendBtn: 'red_friend',
  rankMainBtn: 'red_rank',
  map_btn: 'red_map',
  wenZhangBtn: 'red_soldierBag',
  kingdomAltar_btn: 'red_kingdomAltar',
} as const;

/** Size of the buttons beside the road, and the place of their captions below them. */
const FUNCTION = 54;
/**
 * Starts at 54 - 3 = 51, so the caption overlaps the foot of the icon by 3 units. On a button 84
 * wide it gets 84 + 4 + 4 = 92 units, which leaves longer captions some room.
 */
const CAPTION = { left: -4, right: -4, top: FUNCTION - 3 };

/**
 * Gives each button its own name and also adds it to functionNodes[], the list that the sweep
 * button joins too. Only the task button's icon gets a name. The cast hides a missing entry in
 * dots from the compiler, so a new button in the tables needs its dot added there as well.
 */
const beside = ({ name, code, icon, caption }: FunctionButton): City =>
  tapArea(
    [`#${name}`, '@functionNodes[]'],
    CLICK,
    { arg: code, w: 84, h: 74, align: 'center', pressed: 0.92 },
    sprite(name === 'taskBtn' ? 'taskIcon' : '', icon, { w: FUNCTION, h: FUNCTION }),
    label('', caption, { size: 18, align: 'center', at: CAPTION }),
    dot(dots[name as keyof typeof dots], { at: { right: 6, top: -4 } }),
  );

/**
 * The computed key turns side into the edge to hold on to: 'left' gives { left: 8 }, 'right' gives
 * { right: 8 }. The column starts 256 below the safe area because the activity row starts at 168
 * and is 82 high, ending at 250, which leaves 6 units between them. Each button adds 74 + 2 units
 * of height.
 */
const besideRoad = (name: string, buttons: readonly FunctionButton[], side: 'left' | 'right'): City =>
  flow(
    {
      name: `#${name}`,
      dir: 'column',
      justify: 'start',
      gap: 2,
      at: { [side]: 8, top: () => screen.safeTop + 256 },
      w: 84,
    },
    ...buttons.map(beside),
  );

/** The next stage: the one thing to do. */
const challenge: City = column(
  { name: 'fubenNode', w: 176, h: 84 },
  figure('@effectFire', 'vfx/effectFire', { at: { left: 38, top: 10 }, hidden: true }),
  tapArea(
    ['#fightBtn'],
    CLICK,
    { arg: 10, w: 176, h: 84, dir: 'row', justify: 'center', gap: 6, pad: [0, 0, 8, 0], pressed: 0.95 },
    skin('btnGold', EVERYWHERE),
    label('', '挑 战', { size: 34, style: 8, outline: 5, align: 'center' }),
  ),
);

/**
 * The tick lies inside the empty box at the same size, so switching autoSelected on or off changes
 * the mark and leaves the box and the text where they are.
 */
const auto: City = tapArea(
  '@auto_btn',
  'setAutoHandler',
  { arg: 1, w: 104, h: 44, dir: 'row', gap: 8, pad: [0, 10], hidden: true },
  skin('tip', EVERYWHERE),
  skin('checkOff', { w: 28, h: 28 }, skin('checkOn', { name: 'autoSelected', hidden: true, w: 28, h: 28 })),
  label('auto_tip', Lang[103005], { size: 20 }),
);

/**
 * Hidden at first. The row it shares with the auto button aligns both at the bottom, and the lower
 * margin of 12 lifts this one a little above its neighbour. It reuses the icon size and caption
 * place of the buttons beside the road.
 */
const chest: City = tapArea(
  '@mysteriousNode',
  CLICK,
  { arg: 36, w: 84, h: 80, margin: [0, 0, 12, 0], align: 'center', hidden: true, pressed: 0.92 },
  sprite('', 'plate/treasure', { w: FUNCTION, h: FUNCTION }),
  label('', '奇遇', { size: 18, align: 'center', at: CAPTION }),
  digits('mysteriousCountT', 'tavrin_mainCity', 'main_hang_num-', '', {
    spacing: -5,
    scale: 0.8,
    align: 'right',
    at: { right: 4, top: 2 },
  }),
);

/**
 * Matched to the entries of bottom by position, so both lists must keep the same order: index 3,
 * the fourth button, gets red_bag. A falsy entry, or a position beyond the end, makes no dot.
 */
const bottomDots = ['', 'red_country', 'red_general', 'red_bag', 'red_summon', 'red_shop'] as const;

/**
 * The ground with the Catcher comes first and the buttons follow it. Each button adds one glow,
 * one icon and one caption to the three lists, so the same index in down_select, downIcons and
 * downCaptions means the same button; leaving a piece out of one button would shift the rest. Node
 * names count from 1, so index 0 is button1. The openBox_bg hint is 44 high and starts at -48,
 * which puts it 4 units above the bar.
 */
const bottomBar: City = row(
  { name: 'buttom', z: zorderConfig.buttomLayer, at: { left: 0, right: 0, bottom: 0 }, h: BOTTOM_BAR },
  tree('', EVERYWHERE, [{ type: Catcher }], [skin('titleBar', { ...EVERYWHERE, scale: -1 })]),
  ...bottom.map(({ code, icon, caption }, i) =>
    tapArea<MainCityNew>(
      `#button${i + 1}`,
      CLICK,
      { arg: code, grow: 1, h: BOTTOM_BAR, align: 'center', justify: 'center', gap: 2, pressed: 0.94 },
      skin('glow', { name: 'down_select[]', hidden: true, at: { left: 3, top: 4 }, w: 100, h: 100 }),
      sprite('@downIcons[]', icon, { w: 58, h: 58 }),
      label('@downCaptions[]', caption, { size: 22, align: 'center' }),
      !!bottomDots[i] && dot(bottomDots[i], { at: { right: 18, top: 14 } }),
    ),
  ),
  row(
    { name: 'openBox_bg', hidden: true, at: { left: 300, top: -48 }, h: 44, pad: [0, 14] },
    skin('tip', EVERYWHERE),
    label('', Lang[100183], { size: 20, quality: 5 }),
  ),
);

/**
 * An empty container over the whole screen, told apart only by name and depth. The depth decides
 * what covers what, so the order of the calls in the export matters less than the value passed
 * from zorderConfig.
 */
const layer = (name: 'moduleLayer' | 'guideLayer' | 'toastModuleLayer' | 'fightLayer', z: number): City =>
  column({ name, z, ...EVERYWHERE });

/** Coins and diamonds over full panels; the title stands in the middle. */
const commonBar: City = row(
  {
    name: 'common_topLayer',
    z: zorderConfig.commonTopLayer,
    hidden: true,
    at: { left: 0, right: 0, top: () => screen.safeTop },
    h: TOP_BAR,
    justify: 'center',
  },
  sprite('common_name', ''),
  column(
    { at: { right: 12, top: 4 }, gap: 2 },
    row({ ...pill, h: 37 }, ...money('common_money', 'icon/money')),
    row({ ...pill, h: 37 }, ...money('common_gold', 'icon/gold')),
  ),
);

/** The main city, layer over layer. */
export default prefab(
  MainCityNew,
  column(
    {},
    column({ name: 'mapLayer', z: zorderConfig.mapLayer, ...EVERYWHERE }),
    column(
      { name: 'mainCountryNode', z: zorderConfig.mapLayer, hidden: true, ...EVERYWHERE },
      column({ name: 'mainCityNode', ...EVERYWHERE }),
    ),
    column(
      { name: 'taskNode', z: zorderConfig.taskNode, at: { left: 0, right: 0, bottom: BOTTOM_BAR }, h: 160 },
      use('mainChatPanel', () => chat, { at: { left: 0, bottom: 0 } }),
      use('newTask', () => newTask, { at: { left: EDGE, bottom: 66 } }),
    ),
    column(
      { name: 'center', z: zorderConfig.centerLayer, ...EVERYWHERE },
      use('hangUp', () => hangUp, { at: { left: EDGE, top: () => screen.safeTop + 122 } }),
      tapArea(
        [`#${sweep.name}`, '@functionNodes[]'],
        CLICK,
        {
          arg: sweep.code,
          at: { left: EDGE + 292, top: () => screen.safeTop + 122 },
          pressed: 0.92,
          hidden: true,
        },
        sprite('', sweep.icon, { w: 44, h: 44 }),
        dot('red_sweep'),
      ),
      use('MainFunctionOpen', () => nextFunction, { at: { right: EDGE, top: () => screen.safeTop + 122 } }),
      besideRoad('down_moduler', growing, 'left'),
      besideRoad('downBtnCountry', social, 'right'),
      use('controlAllActive', () => activities, {
        z: 1,
        at: { left: EDGE, top: () => screen.safeTop + 168 },
      }),
      // Beside the column of buttons, which can be as long as the screen
      use('', () => gm, { at: { left: 98, bottom: BOTTOM_BAR + 150 } }),
      column(
        { at: { right: EDGE, bottom: BOTTOM_BAR + 66 }, gap: 8, align: 'end' },
        // Beside one another: the buttons at the road's edge reach down to here
        flow({ gap: 8, justify: 'end', align: 'end' }, chest, auto),
        challenge,
      ),
    ),
    column(
      {
        name: 'topLayer',
        z: zorderConfig.topLayer,
        at: { left: 0, right: 0, top: 0 },
        // The bar grows with the safe area, so its ground also covers the strip above the content:
        // with a safeTop of 40 it is 168 high, and topInfoLayer starts at 40.
        h: () => 128 + screen.safeTop,
      },
      skin('titleBar', { name: 'top_bg', ...EVERYWHERE, opacity: 225 }),
      row(
        {
          name: 'topInfoLayer',
          at: { left: 0, right: 0, top: () => screen.safeTop },
          pad: [12, EDGE, 0, EDGE],
          justify: 'between',
          align: 'start',
        },
        player,
        riches,
      ),
    ),
    layer('fightLayer', zorderConfig.fightLayer),
    layer('moduleLayer', zorderConfig.moduleLayer),
    commonBar,
    layer('toastModuleLayer', zorderConfig.toastModuleLayer),
    bottomBar,
    layer('guideLayer', zorderConfig.guideLayer),
    tree('@hollow_bg', { hidden: true, z: zorderConfig.handHint, ...EVERYWHERE }, [{ type: Catcher }]),
    use('focussing', () => focussing, { hidden: true, z: zorderConfig.handHint, ...EVERYWHERE }),
    use('handHint', () => handHint, {
      hidden: true,
      z: zorderConfig.handHint,
      at: { left: '50%', top: '50%' },
    }),
    use('', () => touchSpace, { z: zorderConfig.maskLayer, ...EVERYWHERE }),
  ),
);
