/*
 * Builds one entry of the list in generalAwake, with texts[0] as the upper line and texts[1] as
 * the smaller one below.
 */
import { prefab } from '~/engine';
import GeneralAwakeItem from '~/heroes/GeneralAwakeItem';
import { column, label } from '~/ui/kit';

export default prefab(
  GeneralAwakeItem,
  column(
    { w: 520, h: 64, justify: 'center', gap: 2 },
    label('texts[]', '', { size: 20, h: 28 }),
    label('texts[]', '', { size: 19, w: 520, h: 26, fit: true }),
  ),
);
