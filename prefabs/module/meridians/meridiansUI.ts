/*
 * Builds the formation dialog: a board of three rows with three stone seats each, a panel with the
 * level and its bonus, and four buttons. Each row begins with a tile that opens the talents of
 * that row. The script MeridiansUI receives the seats as one flat list in the order they are
 * built, front row first, so row and column follow from the position.
 */
import { prefab } from '~/engine';
import type MeridiansItem from '~/gear/stones/MeridiansItem';
import { SEAT, stoneSeat } from '~/gear/stones/MeridiansItem';
import MeridiansUI from '~/gear/stones/MeridiansUI';
import {
  button,
  clip,
  column,
  dot,
  flow,
  iconButton,
  label,
  modal,
  row,
  skin,
  sprite,
  tapArea,
  use,
} from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * Names of the rows from front to back. Their order also sets the argument of openTalents, which
 * is the index plus one: the front row sends 1, the back row 3.
 */
const rows = ['前排', '中排', '后排'];
/**
 * With padding of 14 and 10, the rows have 492 of height and 528 of width. The talent tile and
 * three gaps of 4 take 112, which leaves 416 for three seats, or 138 each.
 */
const BOARD = { w: 548, h: 520 };
/**
 * Four buttons of 124 with three gaps of 12 need 532, which just fits the width of 548.
 */
const small = { w: 124, size: 22 } as const;

/** Three places of the formation, and the talents of those who stand there. */
const line = (name: string, at: number) =>
  row<MeridiansUI>(
    { h: SEAT.h, align: 'center', gap: 4 },
    tapArea<MeridiansUI>(
      '',
      'openTalents',
      { w: 100, h: 112, pressed: 0.95, arg: at + 1 },
      skin(
        'cardLight',
        { w: 100, h: 112, gap: 2, justify: 'center', align: 'center' },
        sprite('', 'sign/talent', { w: 56, h: 56 }),
        label('', `${name}天赋`, { size: 18, align: 'center' }),
      ),
    ),
    ...[0, 1, 2].map(() => use<MeridiansUI, MeridiansItem>('seats[]', () => stoneSeat)),
  );

/**
 * The board picture comes first, so the rows are drawn over it. In the explanation, the first line
 * break and the spaces around it are removed, so the text flows on and wraps at 516, the panel's
 * 548 less its padding. The spread of 'small' passes the same size to all four buttons.
 */
export default prefab(
  MeridiansUI,
  modal<MeridiansUI>(
    Lang[100079],
    { w: 604 },
    clip<MeridiansUI>(
      BOARD,
      sprite('', 'bg/meridians/board', { cover: true, at: { left: 0, right: 0, top: 0, bottom: 0 } }),
      column<MeridiansUI>({ grow: 1, pad: [14, 10], justify: 'between' }, ...rows.map(line)),
    ),
    skin(
      'panelInset',
      { w: 548, pad: [10, 16], gap: 2 },
      flow<MeridiansUI>(
        { gap: 16, h: 30, justify: 'start' },
        label('level', '', { size: 22, quality: 5 }),
        label('bonus', '', { size: 20, quality: 2 }),
      ),
      label('limit', '', { size: 18, h: 24 }),
      label('', Lang[104279].replace(/\s*\n\s*/, ''), { size: 18, wrap: true, w: 516, lineHeight: 24 }),
      iconButton('', 'ui:btnHelp', 'helpBtn', { at: { right: 12, top: 10 } }),
    ),
    flow<MeridiansUI>(
      { name: 'buttons', justify: 'center', gap: 12 },
      button('', Lang[104282], 'openBag', { look: 'Blue', ...small }),
      button('', Lang[100700], 'openJoining', small, dot('joinDot')),
      button('', Lang[104281], 'openMelting', small),
      button('@more', '获取途径', 'getMore', { look: 'Blue', ...small }),
    ),
  ),
);
