/*
 * Wraps the shared legion row, in its ranked form, as the item of legionRankUI.
 */
import { prefab } from '~/engine';
import { LegionRankItem } from '~/legion/home/LegionRankUI';
import { legionRow } from '~/legion/LegionRow';

export default prefab(LegionRankItem, legionRow('legion', { ranked: true }));
