/*
 * Shows the trade road as a sea with six ships to a page. Counters stand on top, two groups of
 * three ships in the middle, and below them the arrows for turning pages and the buttons for the
 * log, finishing and joining. A tap on a ship goes to look in its own goldLoadItem, while the
 * other buttons call methods of goldLoadUI.
 */
import goldLoadItem from '~/contests/goldRoad/goldLoadItem';
import goldLoadUI from '~/contests/goldRoad/goldLoadUI';
import { prefab } from '~/engine';
import {
  button,
  column,
  flow,
  gap,
  iconButton,
  label,
  page,
  row,
  skin,
  sprite,
  tapArea,
  use,
} from '~/ui/kit';

/**
 * Ships start 206 apart, so 10 stay free between them, and three take 412 + 196 = 608.
 */
const WIDTH = 196;
/**
 * The middle ship hangs 44 lower, which is why a group is 44 + 270 = 314 high.
 */
const HEIGHT = 270;

/** Upper left corners of three ships. */
const places = [
  [0, 0],
  [206, 44],
  [412, 0],
] as const;

/**
 * Text style of the three lines under a ship. Long names shrink to 178, which leaves 9 free on
 * both sides of the 196.
 */
const line = { size: 18, w: 178, h: 26, fit: true, align: 'center' } as const;

/**
 * The three text lines need 3 * 26 + 2 * 2 = 82 of the 96 in their box. The tag is centred by
 * hand, (196 - 120) / 2 = 38, and rises 8 above the ship, so a new ship width needs a new left.
 */
const ship = prefab(
  goldLoadItem,
  tapArea(
    '',
    'look',
    { w: WIDTH, h: HEIGHT, pad: [16, 0, 0, 0], align: 'center', pressed: 0.96 },
    sprite('ship', '', { w: 170, h: 150 }),
    skin(
      'tip',
      { w: WIDTH, h: 96, justify: 'center', align: 'center' },
      flow(
        { dir: 'column', w: 178, gap: 2 },
        label('owner', '', line),
        label('server', '', { ...line, color: 0xb9c4e4 }),
        label('time', '', { ...line, quality: 5 }),
      ),
    ),
    skin(
      'tag',
      { at: { left: 38, top: -8 }, w: 120, h: 32, justify: 'center', align: 'center' },
      label('tag', '', { size: 18, w: 110, h: 26, fit: true, align: 'center' }),
    ),
  ),
);

/** Half of the ships; the last place of all is the own one's. */
const convoy = () =>
  column<goldLoadUI>(
    { h: 44 + HEIGHT },
    ...places.map(([left, top]) =>
      use<goldLoadUI, goldLoadItem>('places[]', () => ship, { at: { left, top } }),
    ),
  );

/**
 * The name is limited to three fields, so a misspelt counter fails when types are checked. Growing
 * equally, the three share the row's width.
 */
const count = (text: string, name: 'ships' | 'works' | 'plunders') =>
  flow<goldLoadUI>(
    { h: 32, gap: 4, align: 'center', grow: 1 },
    label('', text, { size: 20 }),
    label(name, '', { size: 22, quality: 5 }),
  );

/**
 * The sea reaches 2 beyond the page on every side, so no edge shows. Both arrows call turn, with
 * -1 for back and 1 for forward. The help button is placed freely at the right, which keeps the
 * arrows and the page number centred. The join button's text has a name of its own, so it can
 * change at run time.
 */
export default prefab(
  goldLoadUI,
  page(
    '',
    {
      underBar: true,
      behind: [
        sprite('sea', 'goldLoad/area_1', { cover: true, at: { left: -2, right: -2, top: -2, bottom: -2 } }),
      ],
    },
    skin(
      'panelInset',
      { dir: 'row', h: 52, pad: [0, 8], align: 'center' },
      count('商船：', 'ships'),
      count('工作次数：', 'works'),
      count('掠夺次数：', 'plunders'),
    ),
    column({ grow: 1, justify: 'around' }, convoy(), convoy()),
    row(
      { h: 50, gap: 20, justify: 'center', align: 'center' },
      iconButton('', 'ui:arrowLeft', 'turn', { arg: -1 }),
      skin(
        'tip',
        { w: 84, h: 44, justify: 'center', align: 'center' },
        label('page', '', { size: 24, w: 60, align: 'center' }),
      ),
      iconButton('', 'ui:arrowRight', 'turn', { arg: 1 }),
      iconButton('', 'ui:btnHelp', 'help', { at: { right: 0, top: 3 } }),
    ),
    row(
      { h: 64, align: 'center' },
      button('', '海战记录', 'showLog', { look: 'Blue' }),
      gap(),
      button('@finishButton', '立即完成', 'finish', { look: 'Blue' }),
      gap(),
      button('joinButton', '加入商路', 'joinRoad', { caption: 'join', w: 180 }),
    ),
  ),
);
