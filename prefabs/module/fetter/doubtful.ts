/*
 * Builds the formation page: power and head count on top, a grid of three rows by three cells,
 * buttons below, and a hidden panel that lists the bonds of the team. Inside the grid, later
 * children lie over earlier ones: row pictures, cells, the drop mark, and last 'nodeLayer'. That
 * layer has the same size and origin as the grid, so positions worked out for cells hold in it
 * too.
 */
import { Layout, type Part, prefab, Sprite, tree } from '~/engine';
import Doubtful from '~/heroes/Doubtful';
import { button, column, digits, dot, flow, gap, label, page, row, sprite } from '~/ui/kit';
import Lang from '~/words/Lang';

/** The grid's box; a row further down is nearer. */
const WIDTH = 640;
/**
 * Has to hold the last row, which starts at 440 and ends at 544.
 */
const HEIGHT = 560;
const CELL = { w: 188, h: 104 };
const FIRST = 96;
const BETWEEN_ROWS = 172;
const SIDE = 36;
/**
 * These words complete the picture names, and their order gives the row number, so 'front' is the
 * top row.
 */
const rows = ['front', 'middle', 'back'];
/** Heroes in a team, and the room for a hero's bonds: two lines. */
const TEAM = 5;
/**
 * Two lines of 24 make the height of 48; a longer text would need both numbers changed.
 */
const BONDS = { w: 446, h: 48, lineHeight: 24 };
/**
 * Padding and gap go both to the panel's tree and to its Layout, so the two agree on where the
 * lines stand.
 */
const PAD = 20;
const GAP = 8;
/** The panel of bonds is as high as its lines. */
const grows: Part[] = [
  { type: Sprite, setup: made => (made as Sprite).setFrame('ui', 'panel') },
  {
    type: Layout,
    // The Layout stacks the lines and resizes the panel around them. Five lines of 48 with gaps of
    // 8 below the heading come to 280, plus the heading and 20 of padding at each end.
    setup: made => {
      const padding = { left: PAD, right: PAD, top: PAD, bottom: PAD };
      Object.assign(made, { type: 'column', resize: true, spacingY: GAP, padding });
    },
  },
];
const over = { at: { left: 0, top: 0 } };

/**
 * Gives 96, 268 and 440 for rows 0, 1 and 2; pictures and cells both use it and so stay level.
 */
const topOf = (row: number) => FIRST + BETWEEN_ROWS * row;
/**
 * Each cell has two names: its own, counted from 1, and a place in 'cells[]', counted from 0. Row
 * 1, place 2 is '#poi2_3' and entry 1 * 3 + 2 = 5, as the cells are made row by row. From the left
 * they stand at 40, 232 and 424, so the last ends at 612 of 640. Both marks start hidden.
 */
const cell = (row: number, place: number) =>
  column<Doubtful>(
    {
      name: [`#poi${row + 1}_${place + 1}`, 'cells[]'],
      ...CELL,
      at: { left: SIDE + 4 + (CELL.w + 4) * place, top: topOf(row) },
    },
    sprite('', 'formation/cell'),
    sprite('@startMarks[]', 'formation/from', { ...over, hidden: true }),
    sprite('@rowMarks[]', 'formation/row', { ...over, hidden: true }),
  );

/**
 * 'floorTouch' has the size of a cell and starts hidden in the corner, so it can be moved to a
 * cell's place and cover it exactly. Its arrows reach 22 beyond either side. '0/5' is only a
 * starting text, but its 5 goes with TEAM.
 */
export default prefab(
  Doubtful,
  page(
    '阵型',
    {
      ground: 'fight/fightBg/fight_bg_2',
      behind: [column({ name: 'touchNode', at: { left: 0, right: 0, top: 0, bottom: 0 } })],
      pad: [12, 0, 16, 0],
    },
    column(
      { align: 'center', gap: 4 },
      digits('zhandouli', 'tavrin_mainCity', 'main_fight_num-', '', { spacing: -5, align: 'center' }),
      flow(
        { gap: 4 },
        label('', Lang[100081], { size: 22 }),
        label('heroNumList', '0/5', { size: 22, quality: 5 }),
      ),
    ),
    gap(),
    column(
      { w: WIDTH, h: HEIGHT, self: 'center' },
      rows.map((name, row) =>
        sprite('', `newGeneralAtlas:main_site_${name}`, {
          at: { left: 6, top: topOf(row) },
        }),
      ),
      rows.flatMap((_, row) => [0, 1, 2].map(place => cell(row, place))),
      column(
        { name: 'floorTouch', ...CELL, ...over, hidden: true },
        sprite('', 'formation/to'),
        sprite('@showlift', 'ui:arrowLeft', { at: { left: -22, top: 28 } }),
        sprite('@showright', 'ui:arrowRight', { at: { right: -22, top: 28 } }),
      ),
      column({ name: 'nodeLayer', w: WIDTH, h: HEIGHT, ...over }),
    ),
    flow(
      { gap: 20 },
      button('', '加成', 'clickJiacheng', { look: 'Blue' }),
      button('talentMaster_btn', Lang[100079], 'showMeridiansUI', { w: 180 }, dot('master_red')),
      button('talentLaw_btn', Lang[100080], 'showTalentTreeUI', { look: 'Blue', w: 180 }, dot('talent_red')),
    ),
    tree<Doubtful>(
      '@promptNode',
      { hidden: true, anchor: [0.5, 0], at: { left: 24, right: 24, bottom: 96 }, pad: PAD, gap: GAP },
      grows,
      [
        label('', Lang[101109], { size: 24, quality: 5, align: 'center' }),
        ...Array.from({ length: TEAM }, () =>
          row<Doubtful>(
            { name: 'bondLines[]', align: 'center', gap: 10 },
            label('heroNames[]', '', { size: 20, w: 96, h: 28, fit: true }),
            label('bonds[]', '', { size: 18, wrap: true, ...BONDS }),
          ),
        ),
      ],
    ),
  ),
);
