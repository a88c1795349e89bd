/*
 * Draws one bout with both a title and a replay action.
 */
import { prefab } from '~/engine';
import KingBoutItem from '~/heroKing/KingBoutItem';
import { bout } from '~/tournament/Bout';

export default prefab(KingBoutItem, bout('bout', { titled: true, replay: 'replay' }));
