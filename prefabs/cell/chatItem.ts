/*
 * Lays out one chat message: the face on the left, a header line beside it, the bubble with its
 * text below the header and a button over the right part. Face and bubble both use clickSelf, and
 * the face itself is the chatFace prefab. The text is WIDEST less AROUND wide; both come from
 * ChatItem, so changing either there changes this layout too.
 */
import { prefab } from '~/engine';
import ChatItem, { AROUND, WIDEST } from '~/social/ChatItem';
import { button, column, digits, flow, iconButton, label, rich, skin, sprite, tapArea, use } from '~/ui/kit';
import face from './chatFace';

const WIDTH = 576;
/**
 * The bubble starts at 36 and is 72 high, so it ends at 108 and leaves 8 free below.
 */
const HEIGHT = 116;

export default prefab(
  ChatItem,
  column(
    { w: WIDTH, h: HEIGHT },
    tapArea(
      '@faceNode',
      'clickSelf',
      { at: { left: 4, top: 10 }, w: 80, h: 80 },
      use('face', () => face),
    ),
    flow(
      { name: 'header', h: 30, gap: 8, justify: 'start', align: 'center', at: { left: 92, top: 2 } },
      label('nameT', '', { size: 18 }),
      column(
        { name: 'rankNode', w: 84, h: 26 },
        sprite('rank', '', { scale: 0.6, at: { left: 27, top: 13 } }),
        digits('stars', 'tavrin_border_tiles', 'officerNum-z_', '', {
          scale: 0.6,
          at: { left: 56, top: 13 },
        }),
      ),
      sprite('designation', '', { h: 26, w: 90 }),
      label('server', '', { size: 16, color: 0xb5c0dd }),
      skin(
        'sign',
        { name: 'wings', w: 210, h: 32, justify: 'center', align: 'center' },
        label('wingsT', '', { size: 16, align: 'center' }),
      ),
    ),
    iconButton(
      '@bubble',
      'ui:bubbleOther',
      'clickSelf',
      { w: WIDEST, h: 72, at: { left: 74, top: 36 } },
      rich('text', '', { size: 20, color: 0x502f1d, w: WIDEST - AROUND, at: { left: 18, top: 18 } }),
    ),
    button('@goBtn', '支援', 'btn_Go', {
      w: 84,
      minW: 84,
      h: 48,
      size: 20,
      look: 'Green',
      at: { left: 440, top: 44 },
    }),
  ),
);
