/*
 * Builds one line of the rights: a star and a text that is fitted into its width.
 */
import { prefab } from '~/engine';
import NewOfficerWangItem from '~/officer/NewOfficerWangItem';
import { label, row, sprite } from '~/ui/kit';

/**
 * Star, gap and text need 262 (18 + 6 + 238) of the 264.
 */
export default prefab(
  NewOfficerWangItem,
  row(
    { w: 264, h: 34, gap: 6, align: 'center' },
    sprite('', 'ui:star', { w: 18, h: 18 }),
    label('T_dec', '', { size: 20, w: 238, h: 30, fit: true, quality: 5 }),
  ),
);
