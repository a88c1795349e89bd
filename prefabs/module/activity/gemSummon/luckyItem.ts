/*
 * Builds one 564 by 42 list row with two text slots, date_label and descripe, which both start
 * empty.
 */
import gemLuckyRankItem from '~/draws/gemLuckyRankItem';
import { prefab } from '~/engine';
import { column, label, rich, skin } from '~/ui/kit';

/**
 * Pins all four edges to the parent, so the inset and the text column overlap across the whole
 * row.
 */
const full = { at: { left: 0, right: 0, top: 0, bottom: 0 }, justify: 'center' } as const;

export default prefab(
  gemLuckyRankItem,
  column(
    { w: 564, h: 42 },
    skin(
      'panelInset',
      { name: 'date_node', ...full, align: 'center' },
      label('date_label', '', { size: 20, quality: 5, align: 'center' }),
    ),
    column(full, rich('descripe', '', { size: 20, wrap: false })),
  ),
);
