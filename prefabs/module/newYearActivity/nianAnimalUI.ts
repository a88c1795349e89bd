/*
 * Lays out the beast event's page inside the hub frame: a scene with the beast and its life bar,
 * the throwing buttons, a score card with boxes, and a card with the leading places and ways to
 * the ranking, awards and shop. The component moves between states by showing and hiding named
 * nodes that already have their places, such as the dead panel and the two sets of buttons. Names
 * ending in [] stand for several nodes that it fills by position.
 */
import { prefab } from '~/engine';
import NianAnimalUI from '~/events/festival/NianAnimalUI';
import { hubFrame } from '~/events/hub/EventHub';
import { bar, button, column, digits, flow, iconButton, label, row, skin, sprite } from '~/ui/kit';
import { boxBar } from '~/ui/kit/BoxBar';
import { signButton } from '~/ui/kit/signButton';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';

/**
 * Stretches a child over its whole parent. Both rows of buttons use it, so they share one place
 * and swapping them does not shift the page.
 */
const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };
/**
 * Height of the scene. The beast's point is worked out from it, 372 / 2 + 24 = 210, a little below
 * the middle, so the beast moves along when this changes.
 */
const SCENE = 372;

/** A thing to throw and how many there are, on its button. */
const weapon = (icon: string) => [
  sprite<NianAnimalUI>('', `icon/item/${icon}`, { w: 38, h: 38 }),
  label<NianAnimalUI>('counts[]', '', { size: 22, style: 8, w: 84, h: 30, fit: true }),
];

/**
 * The place node has no size, so whatever hangs on it is set around one point; the thrown picture,
 * 72 wide and high, needs -36 both ways to be centred there. The weapon helper runs four times and
 * each run adds a counts[] label, in the order cracker, bomb, cracker, bomb, with the last two in
 * the hidden row. Changing the order of the buttons therefore changes which number lands on which.
 */
export default prefab(
  NianAnimalUI,
  column(
    { gap: 10 },
    column(
      { h: SCENE },
      sprite('', 'bg/newYearActivity/nian_town', FULL),
      column(
        { at: { left: 0, right: 0, top: SCENE / 2 + 24 }, align: 'center' },
        column(
          { name: 'place', w: 0, h: 0, align: 'center', justify: 'center' },
          sprite('beast', 'bg/newYearActivity/nian_alive', { scale: 0.74 }),
          sprite('thrown', '', { w: 72, h: 72, hidden: true, at: { left: -36, top: -36 } }),
          digits('damage', 'tavrin_fight', 'fightnum-', '', {
            align: 'center',
            hidden: true,
            at: { left: 0, top: 0 },
          }),
        ),
      ),
      skin(
        'panelInset',
        { at: { left: 12, top: 12 }, w: 300, pad: [6, 14], gap: 2 },
        flow(
          { h: 30, gap: 4, justify: 'start', align: 'center' },
          label('state', '年兽离开还有：', { size: 20 }),
          timeLine('change', '', { size: 22 }),
        ),
        label('leader', '', { size: 18, w: 250, h: 24, fit: true }),
      ),
      iconButton('', 'ui:btnHelp', 'showRules', { at: { right: 12, top: 12 } }),
      skin(
        'panelInset',
        {
          name: 'dead',
          hidden: true,
          at: { left: 154, top: 150 },
          w: 300,
          pad: [16, 12],
          gap: 8,
          align: 'center',
        },
        label('', '年兽已被击退', { size: 28, quality: 5 }),
        timeLine('revive', '复活倒计时：', { size: 22, centred: true }),
      ),
      bar('life', 'Red', { h: 30, text: 'lifeText', at: { left: 64, right: 64, bottom: 12 } }),
    ),
    column(
      { h: 62 },
      row(
        { name: 'attackButtons', gap: 16, justify: 'center', ...FULL },
        button('', '鞭炮', 'throwCracker', { w: 286, gap: 10 }, ...weapon('firework')),
        button('', '轰天雷', 'throwBomb', { w: 286, gap: 10 }, ...weapon('bomb')),
      ),
      row(
        { name: 'moreButtons', gap: 16, justify: 'center', hidden: true, ...FULL },
        button('', '获取鞭炮', 'moreCrackers', { w: 286, gap: 10, look: 'Blue' }, ...weapon('firework')),
        button('', '获取轰天雷', 'moreBombs', { w: 286, gap: 10, look: 'Blue' }, ...weapon('bomb')),
      ),
    ),
    skin(
      'card',
      { pad: [8, 16, 10, 16], gap: 2, align: 'center' },
      flow(
        { h: 30, gap: 6, justify: 'center', align: 'center' },
        label('', '猎魔积分：', { size: 20 }),
        label('score', '0', { size: 24, quality: 5 }),
      ),
      boxBar('boxes', 'showRules'),
    ),
    skin(
      'card',
      { dir: 'row', pad: [10, 8, 10, 16], gap: 8 },
      column(
        { grow: 1, gap: 4 },
        label('', Lang[101977], { size: 20, quality: 5 }),
        ...[0, 1, 2].map(() => label<NianAnimalUI>('places[]', '', { size: 18, w: 280, h: 24, fit: true })),
        label('myRank', '', { size: 18, w: 280, h: 24, fit: true, quality: 2 }),
      ),
      signButton('rank', Lang[101972], 'golookrank'),
      signButton('gift', '排名奖励', 'btn_award'),
      signButton('shop', '年兽商店', 'showShop'),
    ),
  ),
  hubFrame,
  'otherPanel',
);
