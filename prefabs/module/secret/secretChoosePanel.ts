/*
 * Lays out the choice of difficulty before a fight: three rows, each with its stars, its rewards
 * and a button, above a button for the line-up.
 */
import SecretChoosePanel from '~/contests/secretArea/SecretChoosePanel';
import { prefab } from '~/engine';
import { button, column, gap, label, modal, row, skin } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';

/**
 * The difficulty is both the number of stars drawn and the number sent to fight. Three stars need
 * 3 × 32 + 2 × 4 = 104, which just fits the 108 given.
 */
const way = (difficulty: number) =>
  skin<SecretChoosePanel>(
    'card',
    { dir: 'row', h: 116, pad: [12, 16], gap: 12, align: 'center' },
    row(
      { w: 108, gap: 4, justify: 'center' },
      Array.from({ length: difficulty }, () => skin<SecretChoosePanel>('star', { w: 32, h: 32 })),
    ),
    label('', '可得：', { size: 20 }),
    rewardStrip('rewards[]', { size: 78, w: 166 }),
    gap(),
    button('', '挑战', 'fight', { arg: difficulty, w: 112, minW: 112 }),
  );

/**
 * Rows are built from 1 to 3, so the rewards for difficulty 2 are at index 1.
 */
export default prefab(
  SecretChoosePanel,
  modal(
    '',
    { w: 600, title: 'title' },
    column(
      { gap: 4, align: 'center' },
      label('', '请选择关卡难度进入战斗', { size: 22, align: 'center' }),
      label('condition', '', { size: 22, quality: 5, align: 'center' }),
    ),
    way(1),
    way(2),
    way(3),
    button('', '布阵', 'lineUp', { look: 'Blue', self: 'center' }),
  ),
);
