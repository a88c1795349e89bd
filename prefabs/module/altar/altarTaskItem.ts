/*
 * Builds one altar task row: text, reward and progress on the left, and on the right whatever fits
 * the task's state.
 */
import { prefab } from '~/engine';
import AltarTaskItem from '~/legion/altar/AltarTaskItem';
import { button, column, dot, flow, label, skin, sprite } from '~/ui/kit';
import { stamp } from '~/ui/kit/stamp';
import Lang from '~/words/Lang';

const W = 608;
/**
 * Spread before each button's own at, and the later key wins, so both buttons sit at right 16, top
 * 24 with the width of 140 from here.
 */
const AT = { at: { right: 0, top: 20 }, w: 140 } as const;

/**
 * The go and claim buttons, recoverNode and the two stamps overlap at the right edge, so
 * AltarTaskItem should show no more than one of them at a time.
 */
export default prefab(
  AltarTaskItem,
  column(
    { w: W, h: 120 },
    skin(
      'card',
      { w: W, h: 112, pad: [14, 16], gap: 4 },
      label('text', '', { size: 22 }),
      label('reward', '', { size: 20, quality: 5 }),
      label('progress', '', { size: 18 }),
      button('@goButton', Lang[100245], 'go', { look: 'Blue', ...AT, at: { right: 16, top: 24 } }),
      button('@claimButton', Lang[100617], 'claim', { ...AT, at: { right: 16, top: 24 } }, dot('')),
      column(
        { name: 'recoverNode', w: 140, h: 100, at: { right: 16, top: 6 } },
        flow(
          { h: 28, gap: 4, align: 'center' },
          sprite('', 'icon/diamond', { w: 26, h: 26 }),
          label('price', '', { size: 20, quality: 2 }),
        ),
        button('', Lang[100284], 'recover', { w: 140 }),
      ),
      stamp('已完成', { name: 'done', at: { right: 20, top: 26 } }),
      stamp('已追回', { name: 'bought', at: { right: 20, top: 26 } }),
    ),
  ),
);
