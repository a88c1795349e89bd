/*
 * Builds one entry of the mode list from the shared mode tile.
 */
import EmpowermentItem from '~/contests/EmpowermentItem';
import { modeTile } from '~/contests/ModeTile';
import { prefab } from '~/engine';

export default prefab(EmpowermentItem, modeTile());
