/*
 * Builds one row of the work list, either a filled place or a free one. The filled side shows a
 * tappable portrait, title, power, a detail with an optional halved mark, and the time left. Its
 * two buttons have no fixed text: the class sets the captions and decides what each press means.
 * The free side offers a button to catch someone.
 */
import CatchLoserItem from '~/contests/captives/CatchLoserItem';
import { prefab } from '~/engine';
import { BETWEEN, button, column, flow, label, skin, sprite, tapArea } from '~/ui/kit';
import { portrait } from '~/ui/kit/faces';
import { timeLine } from '~/ui/kit/TimeLine';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';

const WIDTH = 608;
/**
 * Height of the card alone; the row adds BETWEEN below it as spacing.
 */
const HEIGHT = 148;
const FACE = 92;
/**
 * Exactly what is left between portrait and buttons: 608 - 30 - 92 - 116 - 2 * 16 = 338. Change it
 * along with FACE or the button width.
 */
const TEXT = 338;
const full = { left: 0, right: 0, top: 0, bottom: 0 };
/**
 * Two of these stacked take 56 + 8 + 56 = 120, within the 128 that the card's pads leave.
 */
const small = { w: 116, minW: 116, size: 22, h: 56 };

export default prefab(
  CatchLoserItem,
  column(
    { w: WIDTH, h: HEIGHT + BETWEEN },
    skin(
      'card',
      { w: WIDTH, h: HEIGHT },
      column(
        { name: 'filled', at: full, dir: 'row', pad: [10, 16, 10, 14], gap: 16, align: 'center' },
        tapArea(
          '',
          'look',
          { w: FACE, h: FACE },
          portrait('head', { size: FACE, vip: ['vipFrame', 'vipNumber'] }),
          sprite('@luck', 'icon/lucky', { w: 38, h: 38, at: { right: -10, top: -12 } }),
        ),
        flow(
          { dir: 'column', w: TEXT, gap: 2, align: 'start' },
          label('title', '', { size: 22, w: TEXT, h: 32, fit: true }),
          label('power', '', { size: 18, h: 26, quality: 5 }),
          flow(
            { h: 28, gap: 10, justify: 'start', align: 'center' },
            label('detail', '', { size: 18 }),
            label('@halved', '收益减半', { size: 18, color: ColorType.TAVRIN_ORANGE }),
          ),
          timeLine('left', Lang[105408], { size: 18 }),
        ),
        column(
          { gap: 8 },
          button('', '', 'pressUpper', { ...small, caption: 'upper' }),
          button('', '', 'pressLower', { ...small, caption: 'lower', look: 'Blue' }),
        ),
      ),
      column(
        { name: 'free', at: full, dir: 'row', pad: [0, 16, 0, 14], gap: 16, align: 'center' },
        skin('slotAdd', { w: FACE, h: FACE }),
        label('', Lang[105450], { size: 22, grow: 1, color: ColorType.TAVRIN_GRAY }),
        button('', Lang[105451], 'catchOne', { ...small, look: 'Blue' }),
      ),
    ),
  ),
);
