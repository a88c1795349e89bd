/*
 * Tells that a pet bond was activated, with the same item prefab used twice, before and after, and
 * an arrow between them.
 */
import { prefab } from '~/engine';
import BeastMapSuccess from '~/pets/BeastMapSuccess';
import { modal, row, sprite, use } from '~/ui/kit';
import successItem from './successItem';

export default prefab(
  BeastMapSuccess,
  modal(
    '激活成功',
    {},
    row(
      { justify: 'between', align: 'center' },
      use('before', () => successItem),
      sprite('', 'ui:arrowRight', { scale: 0.8 }),
      use('after', () => successItem),
    ),
  ),
);
