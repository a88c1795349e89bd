/*
 * Builds one line of the attribute panel from two equal halves, each a name with its value.
 */
import FightShowItemItem from '~/battle/FightShowItemItem';
import { prefab } from '~/engine';
import { flow, label, row } from '~/ui/kit';

/**
 * A function, so that each half gets its own nodes; 206 + 8 + 206 fills the row's 420.
 */
const figure = () =>
  flow<FightShowItemItem>(
    { w: 206, h: 30, gap: 6, align: 'center' },
    label('names[]', '', { size: 20 }),
    label('values[]', '', { size: 20, quality: 2 }),
  );

/** Two figures beside each other. */
export default prefab(FightShowItemItem, row({ w: 420, h: 30, gap: 8, anchor: [0, 1] }, figure(), figure()));
