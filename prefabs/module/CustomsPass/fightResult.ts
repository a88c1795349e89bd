/*
 * Stacks a full-size Catcher, a dark mask that closes on a tap, the content, and a second Catcher
 * at z 99 above them. The content holds an empty victory box and a ready-made defeat box on the
 * same frame, so one of them has to be out of sight. Within the defeat box, advice and rewards
 * share one area of 140, and the two buttons share one place. Both buttons call onClose, and the
 * recharge one passes 1 to tell them apart.
 */
import NewFightResult from '~/battle/NewFightResult';
import { goOnWords } from '~/battle/result/bodyParts';
import { Catcher, prefab, tree } from '~/engine';
import { button, column, figure, flow, label, row, skin, sprite, tapArea } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/**
 * Zero on four sides stretches a node over its parent. The catchers, the mask and its dark skin
 * must cover the same area, or taps would land differently at the edges. One object serves them,
 * so it must not be changed in place.
 */
const all = { left: 0, right: 0, top: 0, bottom: 0 };

/** Something that would have helped. */
const advice = (icon: string, text: string, arg: string) =>
  tapArea<NewFightResult>(
    '',
    'onClickHandle',
    { gap: 6, align: 'center', w: 120, pressed: 0.94, arg },
    sprite('', `plate/${icon}`, { w: 88, h: 88 }),
    label('', text, { size: 20, align: 'center' }),
  );

/** The frame of all results: the bodies of victories are prefabs of their own. */
export default prefab(
  NewFightResult,
  column(
    { justify: 'center', align: 'center' },
    tree('', { at: all }, [{ type: Catcher }]),
    tapArea(
      'mask',
      'onClose',
      { at: all, silent: true, harmless: true },
      skin('dark', { name: 'dark', at: all }),
    ),
    column(
      { name: 'content', w: 620, h: 500, justify: 'center', align: 'center' },
      skin('dialog', { name: 'frame', at: { left: 0, right: 0, top: 0, bottom: 0 } }),
      column({ name: 'victory', w: 600, h: 500 }),
      column(
        {
          name: 'defeat',
          at: { left: 10, right: 10, top: 55 },
          h: 390,
          pad: [56, 20, 24, 20],
          gap: 10,
          align: 'center',
        },
        flow(
          { dir: 'column', w: 520, h: 66, gap: 4, align: 'center' },
          label('timeOut', '', { size: 22, quality: 7, align: 'center' }),
          label('@tip', '提升实力，再来一战！', { size: 24, align: 'center' }),
          label('remark', '', { size: 24, align: 'center' }),
        ),
        column(
          { h: 140, w: 520, justify: 'center', align: 'center' },
          row(
            { name: 'advice', gap: 36, at: { left: 0, right: 0, top: 6 }, justify: 'center' },
            advice('general', '培养英雄', 'general'),
            advice('equip', '强化装备', 'equip'),
            advice('master', '强化大师', 'master'),
          ),
          rewardStrip('rewards', { size: 88, named: true, side: 'center', w: 520 }),
        ),
        column(
          { h: 64, w: 240, margin: [8, 0, 0, 0] },
          button('@sureButton', Lang[100140], 'onClose', { at: { left: 0, right: 0, top: 0 } }),
          button('@rechargeButton', '首充豪礼', 'onClose', {
            arg: 1,
            at: { left: 0, right: 0, top: 0 },
          }),
        ),
        // Below the frame
        row({ at: { left: 0, right: 0, bottom: -44 }, justify: 'center' }, goOnWords('@leaveHint')),
      ),
      row({ at: { left: 0, right: 0, top: 96 }, justify: 'center' }, goOnWords('@hint')),
      figure('banner', '', { at: { left: 310, top: 0 } }),
    ),
    tree('@blocker', { at: all, z: 99 }, [{ type: Catcher }]),
  ),
);
