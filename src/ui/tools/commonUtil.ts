import * as controls from './commonUtil/controls';
import * as heroEffects from './commonUtil/heroEffects';
import * as items from './commonUtil/items';
import { returnMsg } from './commonUtil/logs';

/** Helpers that know the game: items as text, tabs, picture digits, wheels, glowing heroes. */
const commonUtil = { ...items, ...controls, ...heroEffects, returnMsg };
export default commonUtil;
