/*
 * Builds the dialog for choosing a relic, with a put-in button or a pair of growth buttons below
 * the chooser.
 */
import { prefab } from '~/engine';
import ChoiceRelic from '~/heroes/ChoiceRelic';
import { button, column, modal, row } from '~/ui/kit';
import { chooser } from '~/ui/kit/Chooser';
import { HIGHEST } from '~/ui/kit/places';
import Lang from '~/words/Lang';

/**
 * The pair lies over the put-in button, so the component has to show one or the other. It is 200 +
 * 20 + 200 = 420 wide, and left 70 centres it in 608 - 2 x 24 = 560.
 */
export default prefab(
  ChoiceRelic,
  modal(
    Lang[101311],
    { w: 608, h: HIGHEST, pad: [54, 24, 20, 24] },
    column({ grow: 1 }, chooser('chooser', { h: 748 })),
    column(
      { h: 60, align: 'center' },
      button('@putIn', Lang[101282], 'sureBtn', { w: 200 }),
      row(
        { name: 'grow', gap: 20, at: { left: 70, top: 0 } },
        button('', Lang[100428], 'lvUpBtn', { w: 200 }),
        button('', Lang[101312], 'JJBtn', { look: 'Blue', w: 200 }),
      ),
    ),
  ),
);
