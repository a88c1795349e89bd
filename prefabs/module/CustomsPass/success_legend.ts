/*
 * Builds the victory body that earns stars: three stars, the condition met, the rewards and the
 * way on. A tap on the body calls onClose, while the buttons call again and next. The timed hint
 * lies over the same area as those buttons, so the two are not meant to show together. The
 * received stamp sits mid-strip, as (540 - 140) / 2 = 200.
 */
import legendFightResult from '~/battle/legendFightResult';
import { goOnLine } from '~/battle/result/bodyParts';
import { prefab } from '~/engine';
import { button, column, flow, label, row, skin, tapArea } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/**
 * The lit star lies hidden inside the unlit one at the same size, so showing it covers the place
 * exactly. Each call adds one to both places[] and stars[], which keeps their indexes in step.
 */
const star = () =>
  skin<legendFightResult>(
    'starOff',
    { name: 'places[]', w: 64, h: 64 },
    skin('star', { name: 'stars[]', w: 64, h: 64, hidden: true }),
  );

/** Below the banner of a victory that earns stars. */
export default prefab(
  legendFightResult,
  tapArea(
    '',
    'onClose',
    { w: 600, h: 344, pad: [22, 20, 8, 20], gap: 4, align: 'center', silent: true },
    flow({ gap: 12, h: 64 }, star(), star(), star()),
    column(
      { h: 34, justify: 'center' },
      label('condition', '恭喜达成通关条件 : 敌方全灭', { size: 20, quality: 2, align: 'center' }),
    ),
    column(
      { h: 124, w: 540, justify: 'center', align: 'center' },
      rewardStrip('rewards', { size: 84, named: true, side: 'center', w: 540 }),
      skin(
        'stampDone',
        {
          name: 'received',
          at: { left: 200, top: 32 },
          w: 140,
          h: 56,
          rotation: -12,
          justify: 'center',
          align: 'center',
        },
        label('', '已领取', { size: 24, quality: 2, align: 'center' }),
      ),
    ),
    column(
      { h: 76, w: 540, justify: 'center', align: 'center' },
      flow(
        { gap: 20 },
        button('@againButton', Lang[101579], 'again', { look: 'Blue', w: 180 }),
        button('@nextButton', Lang[101580], 'next', { w: 180 }),
      ),
      row({ name: 'hint', at: { left: 0, right: 0, top: 26 }, justify: 'center' }, goOnLine('time')),
    ),
    row(
      { name: 'secretMark', at: { right: 16, top: 24 } },
      skin('tip', { pad: [6, 14], align: 'center' }, label('', '秘境', { size: 20, quality: 5 })),
    ),
  ),
);
