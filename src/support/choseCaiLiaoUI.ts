import MaterialChooser from '~/ui/kit/MaterialChooser';
import type { Offering } from './sacrifice';

/** Chooses what is offered of one rarity. */
export default class choseCaiLiaoUI extends MaterialChooser<Offering> {}
