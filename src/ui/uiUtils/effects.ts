import gameLoader from '~/data/loading/gameLoader';
import { ClipPlayer, frame, Node, Sprite } from '~/engine';

/** Adds a picture that changes: frames prefix + 1 … count in one second. It waits for `play('anim_run')`. */
export function playSpriteFrameAnimation(
  parent: Node,
  prefix: string,
  atlas: string,
  count: number,
  loop = false,
): Node {
  const node = new Node('anim');
  const frames = Array.from({ length: count }, (_, i) => frame(atlas, prefix + (i + 1)));
  const sprite = node.addComponent(Sprite);
  sprite.ownSize = true;
  sprite.show(frames[0]);
  node.addComponent(ClipPlayer).clips = { anim_run: { frames, rate: count, loop } };
  return parent.addChild(node);
}

/** Plays the effect of strengthening in a holder, which is empty afterwards. */
export function intensifyEffect(holder: Node | undefined): void {
  if (!holder) return;
  const fit = ({ width, height }: Node) => holder.setSize(width, height);
  const clip = 'effect_intensify';
  gameLoader.loadSpine('vfx/qianghua', holder, true, 0, clip, false, true, fit, () => holder.clear());
}
