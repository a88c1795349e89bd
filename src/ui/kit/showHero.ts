import modelData from '~/data/modelData';
import type { Node } from '~/engine';
import { magicExplicit } from '../tools/commonUtil/heroEffects';

/** Who stands on each place: a cell that is drawn anew keeps its figure. */
const standing = new WeakMap<Node, string>();

/**
 * Lets a hero stand on a node: `showHero(this.hero, rival.head, { size: 0.9 })`. An id that is no hero's leaves the
 * place empty. Answers whether somebody stands there.
 */
export function showHero(place: Node, id: number | undefined, { size = 1, reborn = 0 } = {}): boolean {
  const model = id ? modelData.getHeroXmlInfo(id)?.model : undefined;
  const who = model ? `${model} ${size} ${reborn}` : '';
  if (who === standing.get(place)) return !!model;
  standing.set(place, who);
  if (model) magicExplicit({ model, reincarnateLevel: reborn }, place, undefined, false, size);
  else place.clear();
  return !!model;
}
