/*
 * Lays out the dialog for one donation box: its condition, the items it holds and a status line,
 * all filled by DonateDetails.
 */
import { prefab } from '~/engine';
import DonateDetails from '~/legion/home/DonateDetails';
import { label, modal } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';

export default prefab(
  DonateDetails,
  modal(
    '捐献宝箱',
    { gap: 16 },
    label('condition', '', { size: 22, align: 'center' }),
    rewardStrip('items', { size: 96, named: true, side: 'center' }),
    label('status', '', { size: 24, align: 'center' }),
  ),
);
