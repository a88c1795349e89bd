/*
 * Shows a modal 640 wide and HIGHEST tall, filled by one ranking list named 'ranks'.
 */
import ImperialCityInfoUI from '~/contests/siege/ImperialCityInfoUI';
import { prefab } from '~/engine';
import { HIGHEST, modal } from '~/ui/kit';
import { rankList } from '~/ui/kit/RankList';

export default prefab(
  ImperialCityInfoUI,
  modal('入围名单', { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] }, rankList('ranks')),
);
