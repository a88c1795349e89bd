/*
 * Builds the boss page: a stage with the boss, its life and countdown, side buttons at both edges,
 * then the challenge controls and the damage ranking. The dots on the reward and chest buttons
 * have their own names, so each can be switched separately.
 */
import { bossFigure } from '~/contests/bosses/BossFigure';
import RevoltUI from '~/contests/bosses/RevoltUI';
import { sideButton } from '~/contests/bosses/sideButton';
import { turnsLine } from '~/contests/TurnsLine';
import { prefab } from '~/engine';
import { bar, button, column, flow, label, page, skin } from '~/ui/kit';
import { rankList } from '~/ui/kit/RankList';
import { timeLine } from '~/ui/kit/TimeLine';

/**
 * The boss's position is derived from this height, 340 − 24 = 316, so a taller stage moves the
 * boss down with it.
 */
const STAGE = 340;

/**
 * Both challenge buttons call 'btn_challenge', and the argument tells them apart: 1 for a single
 * challenge, 2 for the one-tap version. 'boxBar' at 254 sits below the chest button, which starts
 * at 150.
 */
export default prefab(
  RevoltUI,
  page(
    '',
    { underBar: true, ground: 'bg/empowerment/bg_revolt' },
    column(
      { name: 'stage', h: STAGE },
      column(
        { at: { left: 100, right: 100, top: 0 }, gap: 4, align: 'center' },
        label('bossName', '', { size: 24, align: 'center', quality: 6 }),
        bar('life', 'Red', { w: 407, h: 30, text: 'lifeText' }),
        skin(
          'tip',
          { h: 38, pad: [0, 18], justify: 'center', align: 'center', w: 240 },
          timeLine('time', '倒计时：', { centred: true }),
        ),
      ),
      bossFigure('boss', { size: 0.9, burns: true, at: { left: 304, top: STAGE - 24 } }),
      sideButton('规则', 'book', 'btn_rule', { left: 0, top: 40 }),
      sideButton('商店', 'shop', 'openShop', { left: 0, top: 150 }),
      sideButton('奖励', 'gift', 'btn_award', { red: '@awardDot', right: 0, top: 40 }),
      sideButton('宝箱', 'box', 'btn_box', { red: '@boxDot', right: 0, top: 150 }),
      bar('boxBar', 'Gold', { w: 84, text: 'boxText', at: { right: 0, top: 254 } }),
    ),
    skin(
      'card',
      { h: 128, pad: [6, 16], gap: 6, align: 'center' },
      turnsLine('turns', 'btn_add', { centred: true }),
      flow(
        { h: 60, gap: 24 },
        button('@allButton', '一键挑战', 'btn_challenge', { look: 'Blue', arg: 2, w: 180 }),
        button('', '挑战', 'btn_challenge', { arg: 1, w: 180 }),
      ),
    ),
    skin(
      'tip',
      { h: 38, w: 132, justify: 'center', align: 'center' },
      label('', '伤害排行', { size: 22, quality: 5 }),
    ),
    rankList('ranks'),
  ),
);
