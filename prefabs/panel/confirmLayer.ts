/*
 * Builds the general confirmation window, with a rich text for the question and an empty column
 * for further content. The options name the handlers and the buttons by which ConfirmLayer works
 * them.
 */
import { prefab } from '~/engine';
import { column, confirm, rich } from '~/ui/kit';
import ConfirmLayer from '~/ui/panels/ConfirmLayer';
import Lang from '~/words/Lang';

export default prefab(
  ConfirmLayer,
  confirm(
    Lang[100224],
    {
      title: 'titleT',
      sure: 'sureBtnClick',
      close: 'close',
      sureButton: 'okBtn',
      closeButton: 'cancelBtn',
    },
    rich('nameTipsRT', '', { size: 24, w: 440, align: 'center' }),
    column({ name: 'content' }),
  ),
);
