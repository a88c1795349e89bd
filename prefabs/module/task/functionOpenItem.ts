import FunctionOpenItem from '~/city/FunctionOpenItem';
import { prefab } from '~/engine';
import { column, dot, label, skin, sprite } from '~/ui/kit';
import Lang from '~/words/Lang';

/** Three stand in a row. */
export default prefab(
  FunctionOpenItem,
  column(
    { w: 176, h: 156, align: 'center', justify: 'center' },
    skin(
      'card',
      { w: 168, h: 148, align: 'center', justify: 'center', gap: 4 },
      sprite('icon', '', { w: 72, h: 72 }),
      label('nameT', ' ', { size: 20, align: 'center' }),
      label('openLevelT', ' ', { size: 18, quality: 5, align: 'center' }),
      skin('cardLight', {
        name: 'selectedNode',
        hidden: true,
        at: { left: 0, right: 0, top: 0, bottom: 0 },
        z: -1,
      }),
      label('@seal_yilingqu', Lang[100243], {
        hidden: true,
        size: 18,
        quality: 2,
        align: 'center',
        at: { left: 0, right: 0, top: 4 },
      }),
      dot('red', { at: { right: 2, top: 2 } }),
    ),
  ),
);
