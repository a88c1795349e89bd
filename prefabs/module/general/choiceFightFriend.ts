/*
 * Builds the dialog for choosing a companion: a chooser with a button to train and one to confirm
 * below it.
 */
import { prefab } from '~/engine';
import ChoiceFightFriend from '~/heroes/ChoiceFightFriend';
import { button, modal, row } from '~/ui/kit';
import { chooser } from '~/ui/kit/Chooser';
import { HIGHEST } from '~/ui/kit/places';
import Lang from '~/words/Lang';

/**
 * The caption of the confirm button is bound to sureText, so the component can reword it.
 */
export default prefab(
  ChoiceFightFriend,
  modal<ChoiceFightFriend>(
    Lang[101278],
    { w: 608, h: HIGHEST, pad: [54, 24, 20, 24] },
    chooser('chooser', { h: 748 }),
    row<ChoiceFightFriend>(
      { h: 60, justify: 'center', gap: 28 },
      button('', Lang[100655], 'train', { look: 'Blue', w: 180 }),
      button('', Lang[100677], 'sure', { caption: 'sureText', w: 180 }),
    ),
  ),
);
