/*
 * Builds the line with a hero's name before and after advancing and an arrow between;
 * generalAdvance places it as JJNode.
 */
import { prefab } from '~/engine';
import NewGeneralAdvance_JJ from '~/heroes/NewGeneralAdvance_JJ';
import { flow, label, sprite } from '~/ui/kit';

export default prefab(
  NewGeneralAdvance_JJ,
  flow(
    { w: 380, h: 52, gap: 10, justify: 'start' },
    label('hero_Name1', '', { size: 20 }),
    sprite('', 'ui:arrowRight', { w: 24, h: 28 }),
    label('hero_Name2', '', { size: 20 }),
  ),
);
