/*
 * Builds the hero row shared by three helper modals: face, name, two lines of text and up to two
 * buttons, whose captions the class supplies.
 */
import { prefab } from '~/engine';
import HeroLine from '~/support/HeroLine';
import { button, column, label, skin } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

const WIDTH = 560;
/**
 * Widening this squeezes the text: 560 - 28 - 88 - 2 * 112 - 36 leaves 184 for labels 180 wide.
 */
const BUTTON = 112;

export default prefab(
  HeroLine,
  column(
    { w: WIDTH, h: 124, pad: [0, 0, 8, 0] },
    skin(
      'card',
      { grow: 1, dir: 'row', pad: [0, 14], gap: 12, align: 'center' },
      itemFace('face', { size: 88 }),
      column(
        { grow: 1, gap: 2 },
        label('heroName', '', { size: 22, w: 180, h: 30, fit: true }),
        label('texts[]', '', { size: 18, w: 180, h: 27, fit: true }),
        label('texts[]', '', { size: 18, w: 180, h: 27, fit: true }),
      ),
      button('@other', '', 'pressOther', { look: 'Blue', w: BUTTON, minW: BUTTON, caption: 'otherText' }),
      button('@main', '', 'pressMain', { w: BUTTON, minW: BUTTON, caption: 'mainText' }),
    ),
  ),
);
