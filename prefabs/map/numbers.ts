import FightUI from '~/battle/FightUI';
import { prefab } from '~/engine';
import { column } from '~/ui/kit';

const all = { left: 0, right: 0, top: 0, bottom: 0 };

/** Life bars, blows and gains over the idle road. */
export default prefab(
  FightUI,
  column({ w: 0, h: 0 }, column({ name: 'barLayer', at: all }), column({ name: 'fightNumLayer', at: all })),
);
