/*
 * Puts two round faces of the same size on one spot, with a hidden menu beside them. The menu
 * opens at left 64, eight past the 56 of the faces, and its buttons call contact and restart on
 * GMLayer.
 */
import GMLayer from '~/city/player/GMLayer';
import { prefab } from '~/engine';
import { button, row, skin, sprite } from '~/ui/kit';

const FACE = { w: 56, h: 56, at: { left: 0, top: 0 }, align: 'center', justify: 'center' } as const;

/** Word to the service, and a restart. */
export default prefab(
  GMLayer,
  row(
    { w: 56, h: 56 },
    skin('btnRound', { name: 'normalSpriteFrame', ...FACE }, sprite('', 'icon/help', { w: 38, h: 38 })),
    skin('btnClose', { name: 'openSpriteFrame', hidden: true, ...FACE }),
    skin(
      'tip',
      { name: 'menu', hidden: true, dir: 'row', gap: 12, pad: 12, at: { left: 64, top: -14 } },
      button('@gmBtn', '联系客服', 'contact', { look: 'Blue', size: 22 }),
      button('@freshBtn', '重新开始', 'restart', { look: 'Blue', size: 22 }),
    ),
  ),
);
