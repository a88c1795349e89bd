/*
 * Lays out the tower climbing page. poolBoard receives the storeys board and the place function,
 * which turns a place index into a door or a step; mark adds what lies on a step. Over the board
 * come the floor title, the die, the doubled tip, a button for floor prizes, the hero node and a
 * clipped band for the arrival text. The foot holds the dice count and the buttons for getting and
 * throwing dice.
 */
import { DICE_PLACES, DOOR, DOUBLE_PLACES, hasPrize, TOP } from '~/data/events/tower';
import type { Tree } from '~/engine';
import { tabPage } from '~/events/hub/TabPage';
import { poolBoard } from '~/events/pools/board';
import { storeys } from '~/events/pools/boards';
import stepToHeightUI from '~/events/pools/stepToHeightUI';
import { button, clip, column, dot, label, skin, sprite, title } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

type Part = Tree<stepToHeightUI>;
/**
 * Side of one square place, shared by the place columns and by poolBoard, so the two must stay
 * equal.
 */
const SIDE = 92;

/** What can be seen on a place before anybody stands there. */
function mark(index: number): Part | false {
  // Double places are kept out here even when they hold a prize, so that they reach the next
  // branch and get their X2 title.
  if (hasPrize(index) && !DOUBLE_PLACES.includes(index))
    return itemFace('prizes[]', { size: 46, at: { left: 23, top: 14 } });
  // Adds to the same prizes[] list as the branch above, at the same offset, so a doubled prize is
  // one more entry in index order.
  if (DOUBLE_PLACES.includes(index))
    return column(
      { at: { left: 0, top: 0 }, w: SIDE, h: 70 },
      itemFace('prizes[]', { size: 46, at: { left: 23, top: 14 } }),
      title('', 'X2', { size: 26, align: 'center', quality: 5, at: { left: 0, right: 0, top: -12 } }),
    );
  if (DICE_PLACES.includes(index))
    return sprite('', 'stepToHeight:dice_5', { w: 48, h: 48, at: { left: 22, top: 12 } });
  // The top has a face of its own, topPrize, outside the prizes[] list.
  if (index === TOP) return itemFace('topPrize', { size: 66, at: { left: 13, top: -6 } });
  return false;
}

/**
 * Both branches add one steps[] node, so steps[] gets one entry per place built, the door
 * included. Its left of 46 is half of SIDE, the middle of the place. The door returns before mark
 * is called and so shows no prize.
 */
const place = (index: number): Part =>
  index === DOOR
    ? column(
        { w: SIDE, h: SIDE },
        column({ name: 'steps[]', at: { left: 46, top: 76 }, w: 2, h: 2 }),
        sprite('', 'pool/door', { at: { left: -10, top: -42 } }),
      )
    : column(
        { w: SIDE, h: SIDE },
        sprite(
          '',
          index === TOP || DICE_PLACES.includes(index) || DOUBLE_PLACES.includes(index)
            ? 'pool/stepLit'
            : 'pool/step',
          {
            at: { left: 4, top: 62 },
          },
        ),
        mark(index),
        column({ name: 'steps[]', at: { left: 46, top: 72 }, w: 2, h: 2 }),
      );

export default tabPage(
  stepToHeightUI,
  {
    title: '步步高升',
    text: '掷出骰子，登上七十层高塔',
    picture: 'banner/quest',
    time: Lang[100590],
    help: true,
  },
  poolBoard(
    {
      picture: 'bg/stepToHeight/bg',
      board: storeys,
      side: SIDE,
      place,
      holder: 'tower',
      foot: [
        label('dice', '', { size: 22, w: 190, align: 'center' }),
        button('', '获取骰子', 'showGetPanel', { look: 'Blue', w: 150, h: 52 }, dot('diceDot')),
        button('', '掷骰子', 'move', { w: 160, h: 52 }),
      ],
    },
    title('floor', '', { size: 34, align: 'left', at: { left: 22, top: 18 } }),
    sprite('die', 'stepToHeight:dice_1', { w: 64, h: 64, at: { left: 272, top: 10 } }),
    skin(
      'tip',
      { name: 'doubled', hidden: true, at: { left: 346, top: 24 }, pad: [6, 10], h: 36 },
      label('', '奖励×2', { size: 18, quality: 5 }),
    ),
    button('', '塔层大奖', 'showLookRewardUI', { look: 'Blue', w: 148, h: 52, at: { right: 14, top: 16 } }),
    column({ at: { left: 0, top: 0 }, w: 2, h: 2 }, column({ name: 'hero', w: 2, h: 2 })),
    clip(
      { at: { left: 0, right: 0, top: 200 }, h: 110 },
      skin(
        'toast',
        {
          name: 'arrival',
          hidden: true,
          at: { left: 0, right: 0, top: 0, bottom: 0 },
          justify: 'center',
          align: 'center',
        },
        title('arrivalText', '', { size: 64, align: 'center' }),
      ),
    ),
  ),
);
