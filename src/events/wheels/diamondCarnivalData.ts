import activeData from '~/data/stores/activeData';
import Lottery from '~/draws/Lottery';

/** Draws from a ring, where shares of a pool of diamonds are among the prizes. */
export default new Lottery(51, () => activeData.look('refresh_19'));
