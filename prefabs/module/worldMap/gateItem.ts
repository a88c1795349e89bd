/*
 * Builds one tappable stop on the world map: a mark with a caption, and over it a player's head,
 * three small signs and a tip. Those extras start hidden, and GateItem decides when they appear. A
 * tap anywhere on the square goes to onClicked.
 */
import GateItem from '~/campaign/GateItem';
import { prefab } from '~/engine';
import { column, flow, label, skin, sprite, tapArea, use } from '~/ui/kit';
import user from '../../cell/user';

/**
 * Side of the tappable square. Changing it moves the centred mark and head, but not the tip, whose
 * offsets are written for 92.
 */
const SIDE = 92;
/** Of a head, which stands in the middle. */
const HEAD = 56;

/**
 * The head starts at (92 - 56) / 2 = 18. The tip is 200 wide from -54, so its middle is at 46,
 * half of 92. The three signs share one name and keep their reading order.
 */
export default prefab(
  GateItem,
  tapArea(
    '',
    'onClicked',
    { w: SIDE, h: SIDE },
    column({ w: SIDE, h: SIDE, justify: 'center', align: 'center' }, sprite('mark', '')),
    label('label', '', { size: 20, align: 'center', at: { left: 0, right: 0, top: 66 } }),
    use('head', () => user, { hidden: true, at: { left: (SIDE - HEAD) / 2, top: 0 }, z: 2 }),
    flow(
      { gap: 0, at: { left: 16, top: -66 }, z: 3 },
      ...['挂', '机', '中'].map(sign =>
        label<GateItem>('@signs[]', sign, { size: 20, quality: 5, hidden: true }),
      ),
    ),
    skin(
      'tip',
      {
        name: 'tip',
        hidden: true,
        w: 200,
        h: 64,
        at: { left: -54, top: -60 },
        justify: 'center',
        align: 'center',
      },
      label('tipT', '', { size: 18, lineHeight: 30, align: 'center' }),
    ),
  ),
);
