import { prefab } from '~/engine';
import Loading from '~/login/Loading';
import { bar, column, label } from '~/ui/kit';

/** What is loaded, and how far it is. */
export default prefab(
  Loading,
  column(
    { w: 640, h: 132, align: 'center', gap: 12 },
    label('T_line', '', { size: 24, outline: 3, align: 'center' }),
    bar('smallBar', 'Blue', { w: 520, h: 14 }),
    bar('bigBar', 'Gold', { w: 520 }),
    label('T_progress', '', { size: 20, outline: 3, align: 'center' }),
  ),
);
