import { prefab } from '~/engine';
import HeroKingYaZhuItem from '~/heroKing/HeroKingYaZhuItem';
import { bout } from '~/tournament/Bout';

export default prefab(HeroKingYaZhuItem, bout('bout', { titled: true, stake: 'stake' }));
