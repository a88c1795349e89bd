/*
 * Shows the critical mark of strengthening: the word, then a single picture for the count. Unlike
 * the other toasts it has no background.
 */
import { prefab } from '~/engine';
import { label, row, sprite } from '~/ui/kit';
import ToastStringtheningLayer from '~/ui/notices/ToastStringtheningLayer';

export default prefab(
  ToastStringtheningLayer,
  row(
    { w: 160, h: 56, gap: 4, justify: 'center' },
    row({ name: 'critNode' }, label('', '暴击', { size: 30, quality: 5, outline: 3 })),
    sprite('critCount', '', { w: 32, h: 44 }),
  ),
);
