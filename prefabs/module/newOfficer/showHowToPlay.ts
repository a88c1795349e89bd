/*
 * Builds a dialog by hand from separate layers, frame, inset, text and buttons, which share one
 * centre instead of nesting. The backdrop comes first so that the rest lies over it.
 */
import { prefab } from '~/engine';
import { backdrop, button, column, iconButton, label, row, skin, title } from '~/ui/kit';
import ShowHowToPlay from '~/ui/panels/ShowHowToPlay';
import Lang from '~/words/Lang';

/**
 * Width of the frame; the inner layers take theirs from it, 532, 492 and 480. For the frame,
 * middle(580, 300) gives left 30 and a top margin of -150, which pulls it up by half its height.
 */
const W = 580;
/** In the middle of the screen, over one another: each is as high as the text asks. */
const middle = (width: number, height: number) =>
  ({
    w: width,
    h: height,
    at: { left: (640 - width) / 2, top: '50%' },
    margin: [-height / 2, 0, 0, 0],
  }) as const;

/**
 * The backdrop, the corner button and the blue button all name closeBtn, so a change to that
 * method reaches all three; only surebtn is separate.
 */
export default prefab(
  ShowHowToPlay,
  column(
    {},
    backdrop('closeBtn'),
    skin('dialog', { name: 'bg_main', ...middle(W, 300) }),
    skin('panelInset', { name: 'bg_content', ...middle(W - 48, 200) }),
    column({ name: 'bg_info', ...middle(W - 88, 140) }),
    label('content', '', { ...middle(W - 100, 40), size: 22, wrap: true }),
    row(
      { name: 'topInfo', ...middle(W, 76), justify: 'center' },
      skin(
        'ribbon',
        // On the frame's upper edge, as in all dialogs
        { h: 76, minW: 300, pad: [0, 40, 8, 40], margin: [-62, 0, 0, 0], justify: 'center' },
        title('', Lang[101929]),
      ),
      iconButton('', 'ui:btnClose', 'closeBtn', { at: { right: -20, top: -13 }, harmless: true }),
    ),
    row(
      { name: 'btnNode', ...middle(440, 60), justify: 'between' },
      button('', Lang[100982], 'closeBtn', { look: 'Blue', w: 190 }),
      button('', Lang[100225], 'surebtn', { w: 190 }),
    ),
  ),
);
