import modelData from '~/data/modelData';
import { emptyPlayer, type Player } from '../player';
import { tables } from '../tables';
import { recipes } from './recipes';

/** The richest sample account with the tables that it needs, without a world around it. */
export function richest(): Player {
  modelData.addData(structuredClone(tables));
  const me = emptyPlayer('max', 1, 1, 0);
  recipes.max(me);
  return me;
}
