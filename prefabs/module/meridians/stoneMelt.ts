/*
 * Builds the dialog for formation stones: three corner slots around a middle one, and a panel that
 * tells either the rate or what breaking gives. Two tabs switch between these uses through
 * chooseTab. The corners reach the script StoneMelt as lists, and each slot also sends its own
 * number, so the order of building has to match the numbers.
 */
import { prefab } from '~/engine';
import { LOWERED, RING, ringOf } from '~/gear/spare/ring';
import StoneMelt from '~/gear/stones/StoneMelt';
import { button, column, iconButton, label, modal, skin, sprite, tabs } from '~/ui/kit';
import { slotCell } from '~/ui/kit/SlotCell';
import Lang from '~/words/Lang';

/**
 * Side of a slot. Half of it centres the slot on its point and sets the name right below.
 */
const SLOT = 92;
/**
 * Wider than the slot, so that longer names fit; it is centred separately for that reason.
 */
const NAME = 150;
/**
 * The points come in the order top, right, left, while the corners are numbered left 0, right 1,
 * top 2 further down.
 */
const [top, right, left] = ringOf(3);

/** A place of the circle and its name below. */
function place([x, y]: readonly [number, number], corner?: number) {
  // Turns a point measured from the circle's middle, with y going up, into a distance from the
  // left and top. The point [0, 0] lands at half the width and LOWERED below half the height; a
  // positive y moves it up.
  const at = { left: RING.width / 2 + x, top: RING.height / 2 + LOWERED - y };
  // Compared with undefined because 0 is a real corner; a plain truth test would take the left
  // corner for the middle.
  const isMiddle = corner === undefined;
  // For a point at left 200, top 200, the slot starts at 154, 154 (92 / 2 = 46 less) and the name
  // at 125, 246.
  return [
    slotCell<StoneMelt>(isMiddle ? 'middle' : 'corners[]', isMiddle ? 'chooseMelted' : 'chooseCorner', {
      size: SLOT,
      arg: corner,
      at: { left: at.left - SLOT / 2, top: at.top - SLOT / 2 },
    }),
    label<StoneMelt>(isMiddle ? 'middleName' : 'names[]', '', {
      size: 18,
      w: NAME,
      h: 26,
      fit: true,
      align: 'center',
      at: { left: at.left - NAME / 2, top: at.top + SLOT / 2 },
    }),
  ];
}

/**
 * Style of the two texts about breaking. At 250 wide, they span 20 to 270 and 284 to 534, side by
 * side within the panel's 548.
 */
const told = { size: 20, w: 250, lineHeight: 26, wrap: true, anchor: [0, 1] } as const;

/**
 * The calls to place keep the order 0, 1, 2, so the position in 'corners[]' and 'names[]' equals
 * the number the slot sends. The call without a number makes the middle. 'melting' and 'breaking'
 * both fill the panel, so one of them has to be hidden at a time. The button's caption has a name
 * because it starts with the first tab's words.
 */
export default prefab(
  StoneMelt,
  modal<StoneMelt>(
    '阵法石',
    { w: 604 },
    tabs('tabs', [Lang[101843], Lang[101844]], 'chooseTab', { w: 548 }),
    column<StoneMelt>(
      { w: RING.width, h: RING.height },
      sprite('ground', '', { w: RING.width, h: RING.height, at: { left: 0, top: 0 } }),
      ...place(left!, 0),
      ...place(right!, 1),
      ...place(top!, 2),
      ...place([0, 0]),
      iconButton('', 'ui:btnHelp', 'helpBtn', { at: { right: 12, top: 12 } }),
    ),
    skin(
      'panelInset',
      { w: 548, h: 100 },
      column<StoneMelt>(
        {
          name: 'melting',
          at: { left: 0, right: 0, top: 0, bottom: 0 },
          justify: 'center',
          align: 'center',
          gap: 8,
        },
        label('rate', '', { size: 24, quality: 5, align: 'center' }),
        label('', Lang[101845], { size: 20, align: 'center' }),
      ),
      column<StoneMelt>(
        { name: 'breaking', at: { left: 0, right: 0, top: 0, bottom: 0 } },
        label('ownText', '', { ...told, at: { left: 20, top: 12 } }),
        label('secondText', '', { ...told, at: { left: 284, top: 12 } }),
      ),
    ),
    button('', Lang[101843], 'goBtn', { w: 200, self: 'center', caption: 'buttonText' }),
  ),
);
