/*
 * Builds the page that lists the modes, with rows from empowermentItem by path.
 */
import Empowerment from '~/contests/Empowerment';
import { prefab } from '~/engine';
import { list, page } from '~/ui/kit';

export default prefab(
  Empowerment,
  page('', { underBar: true }, list('list', 'module/empowerment/empowermentItem')),
);
