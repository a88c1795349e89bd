/*
 * Lays out the claw game on the shared jackpot stage: twelve prizes on the floor and a claw
 * hanging over them.
 */
import ChildActiveUI from '~/events/wheels/ChildActiveUI';
import { jackpotPage, STAGE } from '~/events/wheels/jackpotTree';
import { column, sprite } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

const SIDE = 80;
/**
 * Six to a row makes two rows of the twelve: index 7 falls in column 1 of row 1.
 */
const ACROSS = 6;
/**
 * Distance between neighbours, so faces of 80 leave gaps of 10 and a row spans 540, centred on the
 * stage.
 */
const STEP = 90;
/** Twelve places on the floor, in two rows. */
const places = Array.from({ length: 12 }, (_, i) => ({
  left: (STAGE.w - ACROSS * STEP) / 2 + (i % ACROSS) * STEP + (STEP - SIDE) / 2,
  top: 214 + Math.floor(i / ACROSS) * 90,
}));

/**
 * The claw has no size, so its parts are placed around one point and move with it; the caught
 * prize at minus half its side is centred there.
 */
export default jackpotPage(ChildActiveUI, '欢乐抓抓', [
  places.map(at => itemFace<ChildActiveUI>('spots[]', { size: SIDE, at })),
  column<ChildActiveUI>(
    { name: 'claw', w: 0, h: 0, at: { left: STAGE.w / 2, top: 130 } },
    sprite('@rope', 'show/rope', { w: 6, h: 60, anchor: [0.5, 0], at: { left: -3, top: -110 } }),
    itemFace('caught', { size: SIDE, hidden: true, at: { left: -SIDE / 2, top: -SIDE / 2 } }),
    sprite('@open', 'show/clawOpen', { at: { left: -60, top: -62 } }),
    sprite('@shut', 'show/clawShut', { hidden: true, at: { left: -60, top: -62 } }),
  ),
]);
