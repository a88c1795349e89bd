/*
 * Lays out a 608 by 112 row whose whole content is one player row named 'player'.
 */
import ImperialCityFightItemAtk from '~/contests/siege/ImperialCityFightItemAtk';
import { prefab } from '~/engine';
import { column } from '~/ui/kit';
import { playerRow } from '~/ui/kit/PlayerRow';

export default prefab(ImperialCityFightItemAtk, column({ w: 608, h: 112 }, playerRow('player')));
