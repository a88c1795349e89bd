/*
 * Draws one bout with a replay action and no title.
 */
import KingBoutItem from '~/contests/heroKing/KingBoutItem';
import { bout } from '~/contests/tournament/Bout';
import { prefab } from '~/engine';

export default prefab(KingBoutItem, bout('bout', { replay: 'replay' }));
