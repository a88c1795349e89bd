/*
 * Lays out the ranking page: two tabs, the list of legions with an empty notice in the same
 * column, and a bottom strip with a rank and a value. Choosing a tab calls getCorpsRankRequest.
 */
import { prefab } from '~/engine';
import LegionRankUI from '~/legion/home/LegionRankUI';
import { column, flow, label, list, page, skin, tabs } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import Lang from '~/words/Lang';

/**
 * Shared by both halves of the bottom strip; as const keeps 'center' a literal type instead of a
 * plain string.
 */
const line = { h: 32, gap: 6, align: 'center' } as const;

/**
 * The right half names its caption as well as its value, so LegionRankUI can change both, while
 * the caption on the left is fixed.
 */
export default prefab(
  LegionRankUI,
  page(
    '',
    { underBar: true },
    tabs('tabs', [Lang[101730], Lang[101731]], 'getCorpsRankRequest'),
    column(
      { grow: 1 },
      list('tableView', 'module/legion/legionRankItem'),
      nothing('empty', '这里还没有公会', { icon: 'sign/legion' }),
    ),
    skin(
      'panelInset',
      { dir: 'row', h: 60, pad: [0, 20], justify: 'between', align: 'center' },
      flow(
        { ...line, justify: 'start' },
        label('', Lang[101732], { size: 20 }),
        label('rankT', '', { size: 22, quality: 5 }),
      ),
      flow(
        { ...line, justify: 'end' },
        label('caption', '', { size: 20 }),
        label('valueT', '', { size: 22, quality: 5 }),
      ),
    ),
  ),
);
