import { DESIGN } from '~/engine';

/** Strips that panels leave free: the common bar above, the city's row of buttons below. */
export const TOP_BAR = 96;
export const BOTTOM_BAR = 112;
/** The highest dialog that leaves that row free on the shortest screen. */
export const HIGHEST = DESIGN.height - 2 * BOTTOM_BAR;
/** From the screen's edge, between cards, between cells. */
export const EDGE = 16;
export const BETWEEN = 12;
export const CELLS = 8;
/** Side of an item's cell: five stand in a row. */
export const CELL = 104;
