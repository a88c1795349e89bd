import gameLoader from '~/data/loading/gameLoader';
import { isValid, type Node, wallClock } from '~/engine';
import uiUtils from '~/ui/uiUtils';

/** What is read of a hero, or of a table row that stands for one. */
interface ShownHero {
  xmlInfo?: { model: number | string };
  model?: number | string;
  reincarnateLevel?: number;
}

/** The glow of a reborn hero by its level: 1, 2 and 3, from 4 on. */
const glowOf = (level: number) => (level > 3 ? 'devilHero' : level > 1 ? 'shenHero' : 'zhenHero');

/** The last request for each place: a figure that arrives for an earlier one is dropped. */
const latest = new WeakMap<Node, object>();

/** Shows a hero's figure, a reborn one between the two layers of its glow. */
export function magicExplicit(
  hero: ShownHero | undefined,
  parent: Node | undefined,
  done?: (model: Node) => void,
  keepChildren = false,
  scale = 1,
): void {
  if (!hero) {
    console.error("error: have no 'heroInfo' for load animation");
    return;
  }
  if (!isValid(parent)) return;
  parent.clear();
  parent.scale = scale || 1;
  const request = {};
  latest.set(parent, request);
  const model = hero.xmlInfo ? hero.xmlInfo.model : hero.model;
  const level = hero.reincarnateLevel;
  if (!model || level == null) {
    console.error("error: have no 'model' or 'reincarnateLevel' for load animation");
    return;
  }
  uiUtils.loadGeneralAnimation(
    model,
    parent,
    figure => {
      if (latest.get(parent) !== request || !isValid(figure)) {
        figure.destroy();
        return;
      }
      if (level > 0) {
        loadRes(`vfx/${glowOf(level)}_up`, parent, figure, 2);
        loadRes(`vfx/${glowOf(level)}_down`, parent, figure, 0);
      }
      figure.zIndex = 1;
      wallClock.after(500, () => isValid(figure) && done?.(figure));
    },
    keepChildren,
  );
}

/** Lets a unit glow as a devil hero. */
export function loadLight(node: Node | undefined, sized: Node | undefined = node, order = 0): void {
  if (!isValid(node)) return;
  loadRes('vfx/devilHero_up', node, sized, order);
  loadRes('vfx/devilHero_down', node, sized, order);
}

/** Adds an effect that keeps its own size beside the scaled figure `sized`; it comes too late for one gone. */
export function loadRes(path: string, parent: Node | undefined, sized?: Node, order = 0): void {
  if (!path) {
    console.error("error: have no 'url' for load animation");
    return;
  }
  if (!isValid(parent)) return;
  gameLoader.loadSpine(path, parent, true, order, '', true, true, effect => {
    if (sized && !isValid(sized)) effect.destroy();
    else effect.scale = 1 / (sized?.scale || 1);
  });
}
