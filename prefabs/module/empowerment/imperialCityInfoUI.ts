import { prefab } from '~/engine';
import { rankList } from '~/modes/RankList';
import ImperialCityInfoUI from '~/siege/ImperialCityInfoUI';
import { HIGHEST, modal } from '~/ui/kit';

export default prefab(
  ImperialCityInfoUI,
  modal('入围名单', { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] }, rankList('ranks')),
);
