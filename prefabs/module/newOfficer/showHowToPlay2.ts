/*
 * Shows a long text in a scrolling inset inside a modal of fixed height, with two buttons below.
 */
import { prefab } from '~/engine';
import { button, label, modal, row, scroll, skin } from '~/ui/kit';
import ShowHowToPlay2 from '~/ui/panels/ShowHowToPlay2';
import Lang from '~/words/Lang';

/**
 * The inset grows into what the 64 high button row leaves of the 760, so longer text scrolls
 * instead of stretching the dialog.
 */
export default prefab(
  ShowHowToPlay2,
  modal(
    Lang[101929],
    { h: 760, close: 'closeBtn' },
    skin(
      'panelInset',
      { name: 'bg_content', grow: 1, pad: 20 },
      scroll('scrollView', {}, label('content', '', { size: 22, wrap: true, anchor: [0, 1] })),
    ),
    row(
      { name: 'btnNode', h: 64, justify: 'around' },
      button('', Lang[100982], 'closeBtn', { look: 'Blue', w: 190 }),
      button('', Lang[100225], 'surebtn', { w: 190 }),
    ),
  ),
);
