import { forever, isValid, moveBy, Node, Sprite, scaleTo, sequence } from '~/engine';
import commonUtil from '~/ui/tools/commonUtil';
import uiUtils from '~/ui/uiUtils';
import gameLoader from '../loading/gameLoader';

/** Pictures larger than this are shown smaller. */
const LARGEST = 250;
const SMALLER = 0.7;
const COMMON = 'tavrin_common';

/** Kind 1 glows blue, any other golden. */
const glowOf = (kind: number) => (kind === 1 ? 'vfx/zhenHero' : 'vfx/shenHero');

function light(layer: Node, path: string, scale: number): void {
  gameLoader.loadSpine(path, layer, true, 0, '', true, true, glow => {
    glow.scale = scale;
  });
}

/** Shows a prize large in an empty place, between the layers of its glow; it floats, or swells and shrinks. */
export function imgEffect(path: string, holder: Node, kind = 1, scale = 1, float = true): void {
  holder.clear();
  const [back, icon, front] = ['back', 'icon', 'front'].map(name => new Node(name));
  for (const layer of [back, icon, front]) holder.addChild(layer);
  icon.setAnchor(0.5, 0);
  icon.y = 80;
  const sprite = icon.addComponent(Sprite);
  sprite.ownSize = true;
  uiUtils.loadItemIcon(path, sprite, () => {
    if (!isValid(icon)) return;
    const size = Math.max(icon.width, icon.height) > LARGEST ? SMALLER : 1;
    icon.scale = size;
    if (!float) icon.runAction(forever(sequence(scaleTo(1.5, 1.1 * size), scaleTo(1.5, size))));
    light(back, `${glowOf(kind)}_down`, scale);
    light(front, `${glowOf(kind)}_up`, scale);
  });
  if (float) icon.runAction(forever(sequence(moveBy(2, 0, 30), moveBy(2, 0, -30))));
}

/** Shows a hero in its glow, with the badge of a rank below. */
export function heroEffect(
  hero: { xmlInfo: { model: number | string } },
  holder: Node,
  badge?: number,
  kind = 1,
  scale = 0.8,
): void {
  const shown = { model: hero.xmlInfo.model, reincarnateLevel: kind === 1 ? 1 : 2 };
  const addBadge = () => {
    const rank = new Node('rank');
    const sprite = rank.addComponent(Sprite);
    sprite.ownSize = true;
    sprite.setFrame(COMMON, `generalRank_${badge}`);
    rank.y = -20;
    holder.addChild(rank, 3);
  };
  commonUtil.magicExplicit(shown, holder, badge ? addBadge : undefined, false, scale);
}

/** Puts a glow behind and before something that is shown already. */
export function addEffect(node: Node, kind: number, z = 2, scale = 1): void {
  for (const [side, step] of [
    ['up', 1],
    ['down', -1],
  ] as const) {
    const layer = new Node(`glow_${side}`);
    layer.setPosition(node.x, node.y);
    node.parent?.addChild(layer, (z || node.zIndex) + step);
    light(layer, `${glowOf(kind)}_${side}`, scale);
  }
}
