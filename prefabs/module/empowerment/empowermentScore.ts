import { prefab } from '~/engine';
import Empowerment from '~/modes/Empowerment';
import { list, page } from '~/ui/kit';

export default prefab(
  Empowerment,
  page('', { underBar: true }, list('list', 'module/empowerment/empowermentItem')),
);
