/*
 * Asks before a hero is reset; the question starts empty, and agreeing calls sureBtn.
 */
import { prefab } from '~/engine';
import ReturnGeneral from '~/heroes/ReturnGeneral';
import { confirm, rich } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  ReturnGeneral,
  confirm(Lang[101434], { sure: 'sureBtn' }, rich('text', '', { size: 24, w: 440, align: 'center' })),
);
