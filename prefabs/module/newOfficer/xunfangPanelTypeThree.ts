/*
 * Fills the shared find dialog with three seats that can be tapped to join, and below them the
 * rewards, a count and a button to ask for help.
 */
import { prefab } from '~/engine';
import { findDialog } from '~/officer/FindPanel';
import XunFangPanelTypeThree from '~/officer/XunFangPanelTypeThree';
import { button, column, label, row, skin, tapArea } from '~/ui/kit';
import { portrait, rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/**
 * Side of the square portrait; the free-seat picture has the same size and place, so it covers the
 * portrait exactly.
 */
const SIDE = 104;

/**
 * The arg tells joinit which seat was tapped. With a side of 104 the portrait starts at 28 of 160,
 * and the name runs from 114 to 142, just inside the height of 144.
 */
const seat = (arg: number) =>
  tapArea<XunFangPanelTypeThree>(
    '',
    'joinit',
    { arg, w: 160, h: SIDE + 40, align: 'center' },
    portrait('joinSprite[]', { size: SIDE, vip: ['vip_headbg[]', 'vipNode[]'] }),
    skin('slotAdd', { name: 'free[]', at: { left: (160 - SIDE) / 2, top: 0 }, w: SIDE, h: SIDE }),
    label('username[]', '', {
      size: 20,
      w: 156,
      h: 28,
      fit: true,
      align: 'center',
      at: { left: 2, top: SIDE + 10 },
    }),
  );

export default prefab(
  XunFangPanelTypeThree,
  findDialog(
    row({ justify: 'center', gap: 12 }, [0, 1, 2].map(seat)),
    row(
      { h: 84, gap: 20, pad: [0, 24], align: 'center' },
      rewardStrip('rewards', { w: 72 }),
      column(
        { grow: 1, gap: 4 },
        label('', '三人合力，各得一份', { size: 20 }),
        label('count', Lang[101939], { size: 18, w: 264, h: 26, fit: true, color: 0xb9c4e4 }),
      ),
      column(
        { w: 140, h: 60 },
        button('@askBtn', Lang[101938], 'lookforhelp', { w: 140, caption: 'askText' }),
      ),
    ),
  ),
);
