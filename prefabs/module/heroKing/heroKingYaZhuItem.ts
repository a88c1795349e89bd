/*
 * Draws one bout with a title and a stake action for the betting list.
 */
import HeroKingYaZhuItem from '~/contests/heroKing/HeroKingYaZhuItem';
import { bout } from '~/contests/tournament/Bout';
import { prefab } from '~/engine';

export default prefab(HeroKingYaZhuItem, bout('bout', { titled: true, stake: 'stake' }));
