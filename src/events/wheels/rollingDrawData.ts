import Lottery from '~/draws/Lottery';
import gameContext from '~/ui/gameContext';

/** The treasure hunt, with boxes for who draws often. */
export default new Lottery(55, () => gameContext.mainCity?.controlAllActive?.rollingDrawCheckRed?.());
