/*
 * Gives four altars their names and icons; ids are written out, not counted.
 */
import type { AltarRow } from '~/data/rows';
import { table } from './kit';

export default table<AltarRow>([
  { id: 1, name: '英雄', icon: 22 },
  { id: 2, name: '装备', icon: 20_816 },
  { id: 3, name: '宝石', icon: 20_836 },
  { id: 4, name: '符文', icon: 20_826 },
]);
