/*
 * Lays out a page with a count strip above a sideways list of legionCopyItem cards, filled by
 * LegionCopy.
 */
import { prefab } from '~/engine';
import LegionCopy from '~/legion/days/LegionCopy';
import { iconButton, label, list, page, skin } from '~/ui/kit';

/**
 * The list names its item by path under prefabs, so moving or renaming legionCopyItem means
 * changing this string too.
 */
export default prefab(
  LegionCopy,
  page(
    '',
    { underBar: true, ground: 'bg/legion/legion_bg' },
    skin(
      'panelInset',
      { dir: 'row', h: 60, pad: [0, 20], gap: 12, align: 'center' },
      label('countT', '', { size: 22, quality: 5, grow: 1 }),
      iconButton('', 'ui:btnHelp', 'showTips'),
    ),
    list('list', 'module/legion/legionCopyItem', { across: true, self: 'stretch' }),
  ),
);
