/*
 * Lays out the reward preview: the star total, a line about stages and a list of reward rows,
 * drawn with the secretTakeLookItem prefab by its path.
 */
import SecretTakeLookUI from '~/contests/secretArea/SecretTakeLookUI';
import { prefab } from '~/engine';
import { flow, label, list, modal, skin } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  SecretTakeLookUI,
  modal(
    Lang[100241],
    {},
    flow(
      { h: 34, gap: 6, self: 'center', align: 'center' },
      label('stars', '', { size: 24, quality: 5 }),
      skin('star', { w: 28, h: 28 }),
    ),
    label('stages', '', { size: 20, align: 'center' }),
    list('list', 'module/secret/secretTakeLookItem', { upTo: 4 }),
  ),
);
