import { prefab } from '~/engine';
import EmpowermentItem from '~/modes/EmpowermentItem';
import { modeTile } from '~/modes/ModeTile';

export default prefab(EmpowermentItem, modeTile());
