/*
 * Lays out the football draw page. A fixed field holds the goal, the ball, the multiple in picture
 * digits and two buttons along its top. Below it stand two shot columns, for one and for ten, and
 * then a check for paying with diamonds beside the price.
 */
import { drawButton } from '~/draws/DrawButton';
import { tabPage } from '~/events/hub/TabPage';
import TalentAwardUI from '~/events/wheels/TalentAwardUI';
import { button, check, column, digits, flow, label, row, sprite } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

const small = { look: 'Blue', size: 20, w: 112, h: 48 } as const;
const BALL = 84;
/**
 * The ball is placed from these sizes: left is (608 - 84) / 2 = 262, and with top 272 its lower
 * edge falls at 356, inside the height of 372.
 */
const FIELD = { w: 608, h: 372 };

/**
 * Each call adds one entry to rewards[], so the order of the calls below fixes the indexes: 0
 * belongs to the single shot and 1 to the ten. Leaving out look passes undefined on to drawButton.
 */
const shot = (name: 'one' | 'ten', on: 'shootOne' | 'shootTen', look?: 'Blue') =>
  column<TalentAwardUI>(
    { gap: 8, align: 'center' },
    flow(
      { h: 72, gap: 10, align: 'center', justify: 'center' },
      itemFace('rewards[]', { size: 68 }),
      label('', '×倍率', { size: 22, quality: 5 }),
    ),
    drawButton(name, on, { w: 210, look }),
  );

export default tabPage(
  TalentAwardUI,
  {
    title: '天赋大奖',
    text: '每次射门，奖励都会翻倍',
    picture: 'banner/quest',
    help: true,
  },
  column(
    FIELD,
    sprite('', 'show/goal', { at: { left: 0, top: 0 } }),
    sprite('@ball', 'show/ball', { w: BALL, h: BALL, at: { left: (FIELD.w - BALL) / 2, top: 272 } }),
    digits('multiple', 'font', 'count_', '', {
      align: 'center',
      at: { left: FIELD.w / 2, top: 116 },
    }),
    row(
      { at: { left: 14, right: 14, top: 14 }, justify: 'between' },
      button('', Lang[103009], 'btn_see', small),
      button('', Lang[102280], 'btn_rank', small),
    ),
  ),
  row({ justify: 'center', gap: 60 }, shot('one', 'shootOne'), shot('ten', 'shootTen', 'Blue')),
  row(
    { h: 40, justify: 'center', align: 'center', gap: 24 },
    check('buys', '卡不够时用钻石购买', 'btn_toggle'),
    label('price', '', { size: 20, color: 0xb9c4e4 }),
  ),
);
