/*
 * Builds the elite stage page: six stages on a winding path, a box bar with arrows to turn
 * chapters, the boss rewards, and the ranking and challenge buttons. Stage positions come from one
 * table of middles, whose order is also the order of cities[].
 */
import EliteCityItem from '~/contests/dungeons/EliteCityItem';
import EliteCopyUI from '~/contests/dungeons/EliteCopyUI';
import { prefab } from '~/engine';
import { button, column, dot, gap, iconButton, label, page, row, skin, sprite, use } from '~/ui/kit';
import { boxBar } from '~/ui/kit/BoxBar';
import { rewardStrip } from '~/ui/kit/faces';

/** Middles of the six stages on the way up. */
const places = [
  [90, 380],
  [240, 330],
  [420, 350],
  [520, 230],
  [350, 170],
  [130, 110],
] as const;
/**
 * Side of a stage's square. Half of it is taken from a middle to get the corner, so (90, 380) is
 * placed at left 44, top 334.
 */
const SIDE = 92;

/**
 * The mark is centred in the upper 64, which leaves 28 below for the stage label.
 */
const city = prefab(
  EliteCityItem,
  column(
    { w: SIDE, h: SIDE },
    column({ w: SIDE, h: 64, justify: 'center', align: 'center' }, sprite('mark', '')),
    label('stage', '', { size: 20, align: 'center', at: { left: 0, right: 0, top: 64 } }),
  ),
);

/**
 * The computed key pins the arrow to the edge it is named after, 4 beyond the panel's inside. Both
 * call turn, with -1 for left and 1 for right.
 */
const arrow = (name: 'left' | 'right', mark: 'leftDot' | 'rightDot', arg: number) =>
  iconButton<EliteCopyUI>(
    name,
    name === 'left' ? 'ui:arrowLeft' : 'ui:arrowRight',
    'turn',
    { arg, at: { [name]: -4, top: 44 }, z: 2 },
    dot(mark),
  );

/**
 * The empty 132 wide column balances the ranking button, keeping the challenge button near the
 * middle.
 */
export default prefab(
  EliteCopyUI,
  page(
    '',
    { underBar: true, ground: 'bg/eliteCopy/elite_bg' },
    column(
      { grow: 1 },
      ...places.map(([x, y]) =>
        use<EliteCopyUI, EliteCityItem>('cities[]', () => city, {
          at: { left: x - SIDE / 2, top: y - SIDE / 2 },
        }),
      ),
      sprite('@fightAni', 'sign/fight', { w: 56, h: 56, at: { left: 0, top: 0 }, z: 3 }),
      skin(
        'tip',
        { at: { left: 190, top: 0 }, w: 228, h: 46, justify: 'center', align: 'center' },
        label('progress', '', { size: 22, quality: 5, w: 200, align: 'center' }),
      ),
    ),
    skin(
      'panelInset',
      { h: 136, pad: [12, 16], align: 'center' },
      boxBar('boxes', 'claimBox', { w: 500 }),
      arrow('left', 'leftDot', -1),
      arrow('right', 'rightDot', 1),
    ),
    skin(
      'card',
      { dir: 'row', h: 124, pad: [12, 16], gap: 16, align: 'center' },
      label('', '首领\n奖励', { size: 22, lineHeight: 30 }),
      rewardStrip('reward', { size: 84, grow: 1 }),
    ),
    row(
      { h: 64, align: 'center' },
      button('', '排行', 'showRanking', { look: 'Blue' }),
      gap(),
      button('', '挑战', 'fight', { caption: 'challenge', w: 220 }),
      gap(),
      column({ w: 132 }),
    ),
  ),
);
