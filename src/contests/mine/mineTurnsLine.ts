import type { Tree } from '~/engine';
import Lang from '~/words/Lang';
import { turnsLine } from '../TurnsLine';
import type MinePanel from './MinePanel';

const [before = '', after = ''] = Lang[100813].split('%s');

/** The attacks that are left, as both panels of a mine show them. */
export const mineTurnsLine = <C extends MinePanel>(): Tree<C> =>
  turnsLine<MinePanel>('turns', 'buy', { before, after, centred: true, self: 'center', w: 480 }) as Tree<C>;
