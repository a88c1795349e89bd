/*
 * Builds the 跃关 confirmation for JumpSureUI, with an arrow between `from` and `to`.
 */
import JumpSureUI from '~/campaign/JumpSureUI';
import { prefab } from '~/engine';
import { confirm, label, row, sprite } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * Equal widths of 180, with `from` aligned right, keep both values close to the arrow however
 * short they are.
 */
export default prefab(
  JumpSureUI,
  confirm(
    '跃关',
    { sure: 'sure', h: 380 },
    label('', Lang[105149], { size: 24, quality: 5, align: 'center' }),
    row(
      { gap: 24, align: 'center', h: 96 },
      label('from', '', { size: 36, outline: 3, w: 180, align: 'right' }),
      sprite('', 'ui:arrowRight'),
      label('to', '', { size: 36, quality: 2, outline: 3, w: 180 }),
    ),
    label('', Lang[105150], { size: 20, align: 'center' }),
  ),
);
