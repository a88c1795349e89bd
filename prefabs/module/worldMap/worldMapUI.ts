/*
 * Builds the world map page: a strip of regions, a foldable box of attributes, the list of chapter
 * rows and a bar with money and ranking. The cells of the strip and the list are named by path and
 * match the qualityItem and newWorldItem prefabs. The plus buttons and the ranking area share
 * clickBtnHandler, which can tell them apart by their arg.
 */
import NewWorldMapUI from '~/campaign/NewWorldMapUI';
import { prefab, screen } from '~/engine';
import {
  BOTTOM_BAR,
  column,
  digits,
  EDGE,
  iconButton,
  label,
  list,
  page,
  rich,
  row,
  skin,
  sprite,
  TOP_BAR,
  tapArea,
} from '~/ui/kit';
import { tabStrip } from '~/ui/kit/TabStrip';

/** An amount of money, with the way to more. */
const money = (name: 'goldT' | 'moneyT', icon: string, button: 'addMoney' | '', arg: number) =>
  skin<NewWorldMapUI>(
    'input',
    { w: 200, h: 44 },
    sprite('', icon, { w: 36, h: 36, at: { left: 4, top: 4 } }),
    digits(name, 'tavrin_mainCity', 'main_hang_num-', '0', {
      spacing: -8,
      align: 'right',
      at: { right: 46, top: 6 },
    }),
    iconButton(button, 'ui:btnPlus', 'clickBtnHandler', { arg, w: 36, h: 36, at: { right: 5, top: 4 } }),
  );

/**
 * The args 76, 22 and 23 are the handler's means of knowing what was tapped, so they must stay in
 * step with NewWorldMapUI. The bar is placed at -BOTTOM_BAR, below the page's own content, and the
 * reward panel reaches down by the same amount to cover it. That panel's top is a function, so
 * screen.safeTop is read when the layout asks for it and not when this module loads. Its z of 9
 * lifts it over the attribute box, which has z 1.
 */
export default prefab(
  NewWorldMapUI,
  page(
    '世界地图',
    { close: 'onClose' },
    tabStrip('regions', 'initTableView', { cell: 'module/worldMap/qualityItem' }),
    column(
      // Folded it stands above the map
      { h: 72, z: 1 },
      iconButton(
        'attrBox',
        'ui:tip',
        'fold',
        { w: 216, h: 72, anchor: [0, 1], pressed: 1, at: { left: 0, top: 0 } },
        rich('attrT', '', { size: 20, w: 180, lineHeight: 28, anchor: [0, 1], at: { left: 14, top: 8 } }),
        label('moreT', '', { size: 18, align: 'right', at: { right: 12, top: 10 } }),
      ),
    ),
    list('rows', 'module/worldMap/newWorldItem'),
    row(
      { h: BOTTOM_BAR, at: { left: EDGE, right: EDGE, bottom: -BOTTOM_BAR }, gap: 12, align: 'center' },
      money('moneyT', 'icon/money', 'addMoney', 76),
      money('goldT', 'icon/gold', '', 22),
      column({ grow: 1 }),
      tapArea(
        'rankBtn',
        'clickBtnHandler',
        { arg: 23, w: 84, h: 96, pressed: 0.94, align: 'center' },
        sprite('', 'plate/ranking', { w: 72, h: 72 }),
        label('', '排行', { size: 20, align: 'center' }),
      ),
    ),
    column({
      name: 'rewordPanel',
      z: 9,
      at: { left: 0, right: 0, top: () => -TOP_BAR - screen.safeTop, bottom: -BOTTOM_BAR },
    }),
  ),
);
