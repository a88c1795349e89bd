/*
 * Builds a reward window with a tip, a picture, and a claim button that shares its box with a red
 * dot and a tap mask.
 */
import { prefab } from '~/engine';
import CollectWeCharGameUI from '~/events/channel/CollectWeCharGameUI';
import { button, column, dot, label, modal, rich, sprite, tapArea } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The mask fills the button's box and comes after it, so while it is active a tap goes to tellWay,
 * not claim.
 */
export default prefab(
  CollectWeCharGameUI,
  modal(
    '收藏有礼',
    { gap: 16 },
    rich('tip', '', { size: 24, w: 500, align: 'center' }),
    sprite('picture', '', { w: 500, h: 300 }),
    column(
      { w: 220, self: 'center' },
      button('claimBtn', Lang[100240], 'claim', { w: 220 }),
      dot('red', { at: { right: -6, top: -6 } }),
      tapArea('@mask', 'tellWay', { at: { left: 0, right: 0, top: 0, bottom: 0 }, silent: true }),
    ),
    label('', Lang[100770], { size: 18, align: 'center', color: 0xb9c4e4 }),
  ),
);
