/*
 * Builds a dialog with two faces: a fight that compares two powers, and a sale with an old price,
 * a new price, a discount and the time left. Both lie in the same place beside the item, and the
 * script MysteriousUI switches between them. The heading and both button captions have names, so
 * their words can follow the state.
 */
import { prefab } from '~/engine';
import MysteriousUI from '~/officer/MysteriousUI';
import { button, clip, column, dot, flow, label, modal, pair, row, sprite } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import { timeLine } from '~/ui/kit/TimeLine';
import { priceTag } from '~/ui/kit/trade';
import Lang from '~/words/Lang';

/**
 * Width of the dialog. The picture takes 556 of it, which is W less the padding of 12 on both
 * sides; the story keeps 12 more on each side.
 */
const W = 580;
/** What something costs, in diamonds. */
const price = (caption: string, name: 'full' | 'price') =>
  flow<MysteriousUI>(
    { gap: 8, justify: 'start' },
    label('', caption, { size: 20 }),
    priceTag(name, { justify: 'start' }),
  );

/**
 * Spread into a node's options to stretch it over its parent, so it carries the key 'at' itself.
 */
const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

/**
 * The fight is what shows at first, since the sale starts hidden. The story begins with two blank
 * lines and has a height of 64, room for two lines of 30, so the parts below stay where they are
 * when the text arrives.
 */
export default prefab(
  MysteriousUI,
  modal(
    Lang[101884],
    { w: W, title: 'heading', pad: [12, 12, 28, 12] },
    clip({ w: W - 24, h: 240 }, sprite('ground', '', { cover: true, ...FULL })),
    label('story', ' \n ', { size: 20, lineHeight: 30, w: W - 48, h: 64, align: 'center', self: 'center' }),
    row(
      { h: 132, pad: [0, 40], gap: 32, align: 'center' },
      itemFace('face', { named: 180, size: 104 }),
      column(
        { grow: 1, h: 112 },
        column(
          { name: 'fight', justify: 'center', gap: 12, ...FULL },
          pair('山贼战力：', 'theirs'),
          pair('我的战力：', 'mine'),
        ),
        column(
          { name: 'sale', hidden: true, justify: 'center', gap: 2, ...FULL },
          price('原价：', 'full'),
          row(
            { gap: 12, align: 'center' },
            column({ w: 160 }, price('现价：', 'price')),
            label('discount', '', { size: 24, quality: 7 }),
          ),
          timeLine('time', Lang[100346]),
        ),
      ),
    ),
    row(
      { h: 60, justify: 'center', gap: 24 },
      button('', Lang[101893], 'btn_next', { look: 'Blue', w: 180, caption: 'nextText' }),
      button('sure', Lang[100350], 'btn_sure', { w: 180, caption: 'sureText' }, dot('red')),
    ),
  ),
);
