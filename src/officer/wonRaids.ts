import gameRoleDataManager from '~/data/gameRoleDataManager';
import { storage } from '~/engine';

const MOST_KEPT = 20;

/** Is a victory over bandits told for the first time? Each is celebrated once, also when the game is loaded again. */
export function isNews(finder: number, id: number): boolean {
  const key = `raids${gameRoleDataManager.roleVo.userId}`;
  const told = (storage.get(key) ?? '').split(',');
  const raid = `${finder}_${id}`;
  if (told.includes(raid)) return false;
  storage.set(key, [...told.slice(1 - MOST_KEPT), raid].join());
  return true;
}
