import * as controls from './commonUtil/controls';
import * as heroEffects from './commonUtil/heroEffects';
import * as items from './commonUtil/items';

/** Helpers that know the game: items as text, tabs, picture digits, wheels, glowing heroes. */
const commonUtil = { ...items, ...controls, ...heroEffects };
export default commonUtil;
