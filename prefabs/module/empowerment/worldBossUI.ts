/*
 * Builds the world boss page, with a stage on top, an action card under it and the damage ranking
 * at the bottom. The stage holds a picture, a life bar with the end time and a revival countdown,
 * while the card holds an announcement, an attack row and a reward row. All six start hidden, so
 * nothing of them appears until the component shows the ones that fit the current phase.
 */
import { bossFigure } from '~/contests/bosses/BossFigure';
import { sideButton } from '~/contests/bosses/sideButton';
import WorldBossUI from '~/contests/bosses/WorldBossUI';
import { prefab } from '~/engine';
import { bar, button, column, flow, gap, label, list, page, row, skin, sprite } from '~/ui/kit';
import { rewardBox } from '~/ui/kit/BoxBar';

/**
 * The boss is placed from this height at 400 − 30 = 370, so changing it moves the boss too.
 */
const STAGE = 400;
/**
 * Makes the three rows of the action card cover the same area, so showing two at once would draw
 * one over the other.
 */
const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };
/**
 * Shared style of the three column headings, each of which adds its own width. The const assertion
 * keeps 'center' a literal type instead of widening it to string.
 */
const head = { size: 20, align: 'center' } as const;

/**
 * The inspire button has an empty caption because its content is the child flow: the word, a coin
 * and the price, which can then change alone. 'claimLine' groups the claim countdown with its
 * caption, so one switch covers both. The heading widths of 90 and 130 have to agree with
 * worldBossItem. The player's own rank and share stand below the list, outside it, and so stay in
 * view while it scrolls.
 */
export default prefab(
  WorldBossUI,
  page(
    '',
    { underBar: true, ground: 'bg/empowerment/worldBoss' },
    column(
      { h: STAGE },
      column(
        { name: 'painting', hidden: true, at: { left: 104, right: 104, top: 96 }, align: 'center', gap: 8 },
        sprite('', 'bg/empowerment/worldBossAway', { w: 400, h: 230 }),
        skin(
          'tip',
          { w: 400, h: 46, justify: 'center', align: 'center' },
          label('best', '', { size: 22, align: 'center', quality: 5 }),
        ),
      ),
      bossFigure('boss', { size: 1.1, at: { left: 304, top: STAGE - 30 } }),
      column(
        { name: 'lifeNode', hidden: true, at: { left: 100, right: 100, top: 0 }, gap: 6, align: 'center' },
        bar('life', 'Red', { w: 407, h: 30, text: 'lifeText' }),
        flow(
          { h: 30, gap: 6, align: 'center' },
          label('endTime', '00:00:00', { size: 22, quality: 5 }),
          label('', '后结束挑战', { size: 22 }),
        ),
      ),
      flow(
        {
          name: 'nextNode',
          hidden: true,
          at: { left: 100, right: 100, top: 8 },
          h: 56,
          gap: 8,
          align: 'center',
        },
        label('nextTime', '00:00:00', { size: 42, quality: 5 }),
        label('', '后复活', { size: 24 }),
      ),
      sideButton('规则', 'book', 'btn_detial', { left: 0, top: 80 }),
      sideButton('商店', 'shop', 'openShop', { left: 0, top: 190 }),
      sideButton('排名奖励', 'rank', 'btn_award', { right: 0, top: 60 }),
      sideButton('击杀奖励', 'fight', 'btn_killAward', { right: 0, top: 170 }),
      sideButton('全服奖励', 'gift', 'btn_serverAward', { right: 0, top: 280 }),
    ),
    skin(
      'card',
      { h: 104 },
      row(
        { name: 'announced', hidden: true, ...FULL, justify: 'center', align: 'center' },
        label('hours', '', { size: 24, align: 'center', quality: 5 }),
      ),
      row(
        { name: 'attack', hidden: true, ...FULL, pad: [0, 16], gap: 12, align: 'center' },
        flow(
          { w: 200, dir: 'column', gap: 4, align: 'start' },
          label('', '当前鼓舞增益：', { size: 20 }),
          label('bonus', '', { size: 20, quality: 2 }),
          label('restTime', '', { size: 20, quality: 6 }),
        ),
        gap(),
        button(
          'inspire',
          '',
          'btn_comeOn',
          { look: 'Blue', w: 170, minW: 170 },
          flow(
            { h: 34, gap: 6, align: 'center' },
            label('', '鼓舞', { size: 26, style: 7, outline: 4 }),
            sprite('@coin', 'icon/gold', { w: 30, h: 30 }),
            label('price', '', { size: 24, style: 7, outline: 4 }),
          ),
        ),
        button('', '挑战', 'btn_challenge', { caption: 'challenge', w: 160 }),
      ),
      row(
        { name: 'reward', hidden: true, ...FULL, pad: [0, 16], gap: 12, align: 'center' },
        rewardBox('box', { scale: 0.9 }),
        flow(
          { name: 'claimLine', h: 30, gap: 4, justify: 'start', align: 'center' },
          label('', '领取倒计时：', { size: 20 }),
          label('claimTime', '00:00:00', { size: 20, quality: 5 }),
        ),
        gap(),
        button('@claimButton', '领取', 'btn_GetAward', { w: 160 }),
      ),
    ),
    skin(
      'panelInset',
      { grow: 1, pad: [10, 16], gap: 4 },
      row(
        { h: 30, align: 'center' },
        label('', '排名', { ...head, w: 90 }),
        label('', '玩家', { ...head, grow: 1 }),
        label('', '伤害占比', { ...head, w: 130 }),
      ),
      list('list', 'module/empowerment/worldBossItem'),
      row(
        { h: 34, align: 'center' },
        label('ownRank', '', { size: 22, quality: 5 }),
        gap(),
        label('ownShare', '', { size: 22, align: 'right', quality: 5 }),
      ),
    ),
  ),
);
