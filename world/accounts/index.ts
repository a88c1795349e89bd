import { emptyPlayer, type Player } from '../player';
import { standAt } from '../progress';
import type { World } from '../world';
import { recipes } from './recipes';

/** Makes the role of an account on a server: after its recipe, or a fresh one. */
export function newPlayer(world: World, login: string, zone: number): Player {
  const me = emptyPlayer(login, zone, ++world.state.lastUser, world.seconds());
  const recipe = Object.hasOwn(recipes, login) ? recipes[login] : recipes.new;
  recipe(me);
  standAt(me, me.instanceVo!.instanceCityId);
  return world.put(me);
}
