/*
 * Asks before a relic is reset, with the same layout and title as returnGeneral.
 */
import { prefab } from '~/engine';
import ReturnRelic from '~/heroes/ReturnRelic';
import { confirm, rich } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  ReturnRelic,
  confirm(Lang[101434], { sure: 'sureBtn' }, rich('text', '', { size: 24, w: 440, align: 'center' })),
);
