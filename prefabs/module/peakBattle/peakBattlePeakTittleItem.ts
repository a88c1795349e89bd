/*
 * Lays out a tab as two looks over one another, plain and lit, in one tap area.
 */
import PeakBattlePeakTittleItem from '~/contests/peakBattle/PeakBattlePeakTittleItem';
import { prefab } from '~/engine';
import { label, skin, tapArea } from '~/ui/kit';

/**
 * Stops 2 short of the right edge, which leaves a slit between neighbouring tabs.
 */
const full = { at: { left: 0, right: 2, top: 0, bottom: 0 }, justify: 'center', align: 'center' } as const;
const look = { size: 18, align: 'center' } as const;

/**
 * Each look has its own captions[] label, so both need the same text.
 */
export default prefab(
  PeakBattlePeakTittleItem,
  tapArea(
    '',
    'clicked',
    { w: 86, h: 52 },
    skin('tabOff', full, label('captions[]', '', { ...look, style: 4 })),
    skin('tabOn', { name: 'lit', ...full }, label('captions[]', '', { ...look, style: 2 })),
  ),
);
