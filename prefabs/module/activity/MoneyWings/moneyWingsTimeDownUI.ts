/*
 * Counts down in large type over dimmed wings. The title lies in a full-size layer of its own, so
 * the wings don't push it off centre.
 */
import { prefab } from '~/engine';
import MoneyWingsTimeDownUI from '~/events/wings/MoneyWingsTimeDownUI';
import { backdrop, column, sprite, title } from '~/ui/kit';

export default prefab(
  MoneyWingsTimeDownUI,
  column(
    { justify: 'center', align: 'center' },
    backdrop('', 215),
    sprite('', 'wings/pair', { opacity: 110 }),
    column(
      { at: { left: 0, right: 0, top: 0, bottom: 0 }, justify: 'center', align: 'center' },
      title('number', '准备', { size: 120, w: 400, align: 'center' }),
    ),
  ),
);
