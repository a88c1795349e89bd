/*
 * Builds a 150 by 200 cell for Anilayer with a name and a captioned row at fixed places. The
 * columns herobottom and assistantNum have no children here; they only mark positions.
 */
import { prefab } from '~/engine';
import { column, label, row } from '~/ui/kit';
import Anilayer from '~/ui/widgets/Anilayer';
import Lang from '~/words/Lang';

export default prefab(
  Anilayer,
  column(
    { w: 150, h: 200, align: 'center' },
    column({ name: 'herobottom', at: { left: 75, top: 140 } }),
    label('heroName', '', { size: 20, w: 150, h: 28, align: 'center', fit: true, at: { left: 0, top: 146 } }),
    row(
      { gap: 4, at: { left: 30, top: 174 } },
      label('', Lang[105225], { size: 18 }),
      column({ name: 'assistantNum', w: 40, h: 24 }),
    ),
  ),
);
