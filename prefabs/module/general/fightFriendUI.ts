/*
 * Builds the companion dialog: two tabs, a seat board and six cards. The card prefab stays private
 * to this module and is used once for each entry of places[], whose order gives the index.
 */
import { prefab } from '~/engine';
import FightFriendItem from '~/heroes/FightFriendItem';
import FightFriendUI from '~/heroes/FightFriendUI';
import { seatBoard } from '~/heroes/SeatBoard';
import { column, flow, label, modal, row, skin, sprite, tabs, tapArea, use } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/**
 * A card is (572 - 10) / 2 = 281 wide, so two cards and their gap fill a row exactly and the third
 * wraps.
 */
const WIDTH = 572;
/**
 * The plus sign is centred on the face as a 36 wide image: (84 - 36) / 2 = 24 from the left and
 * the top.
 */
const FACE = 84;
/**
 * Six cards make three rows, 3 x 126 + 2 x 10 = 398 high.
 */
const PLACES = 6;

/**
 * The fixed height keeps the card within 126: 27 + 3 x 25 + 3 x 2 = 108, and 16 of padding makes
 * 124.
 */
const text = { size: 18, h: 25, fit: true } as const;

const place = prefab(
  FightFriendItem,
  tapArea<FightFriendItem>(
    '',
    'tap',
    { w: (WIDTH - 10) / 2, h: 126, pressed: 0.97 },
    skin<FightFriendItem>(
      'card',
      { grow: 1, dir: 'row', pad: [8, 10], gap: 10, align: 'center' },
      column<FightFriendItem>(
        { w: FACE, h: FACE },
        itemFace('face', { size: FACE }),
        sprite('@plus', 'ui:btnPlus', { hidden: true, at: { left: (FACE - 36) / 2, top: (FACE - 36) / 2 } }),
      ),
      column<FightFriendItem>(
        { grow: 1, gap: 2 },
        flow<FightFriendItem>(
          { justify: 'start', gap: 4, h: 27 },
          label('placeName', '', { size: 20 }),
          label('grade', '', { size: 18 }),
        ),
        label('effect', '', text),
        label('now', '', text),
        label('next', '', text),
      ),
    ),
  ),
);

export default prefab(
  FightFriendUI,
  modal<FightFriendUI>(
    '伙伴',
    { w: 620, pad: [56, 24, 24, 24] },
    tabs('tabs', [Lang[101325], Lang[101326]], 'chooseTab', { w: WIDTH }),
    seatBoard('board', { w: WIDTH, h: 330, ground: 'bg/general/generalFriendBg' }),
    row<FightFriendUI>(
      { w: WIDTH, wrap: true, gap: 10 },
      ...Array.from({ length: PLACES }, () => use<FightFriendUI, FightFriendItem>('places[]', () => place)),
    ),
  ),
);
