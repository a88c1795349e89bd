import { prefab } from '~/engine';
import ImperialCityFightItemAtk from '~/siege/ImperialCityFightItemAtk';
import { column } from '~/ui/kit';
import { playerRow } from '~/ui/kit/PlayerRow';

export default prefab(ImperialCityFightItemAtk, column({ w: 608, h: 112 }, playerRow('player')));
