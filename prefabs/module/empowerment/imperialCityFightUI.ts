/*
 * Builds the siege battle page for both sides. The upper panel holds the defending figure, its
 * portrait, the remaining time and the red life bar. Below it, 'attackView' and 'guardView' occupy
 * the same area: one has ranking, inspire and attack controls, the other the guard list and three
 * skills. Both are built together and neither is hidden here, so choosing between them is left to
 * the component.
 */
import { coolButton } from '~/contests/siege/CoolButton';
import ImperialCityFightUI from '~/contests/siege/ImperialCityFightUI';
import { prefab } from '~/engine';
import {
  bar,
  button,
  column,
  figure,
  flow,
  gap,
  iconButton,
  label,
  list,
  page,
  row,
  skin,
  title,
} from '~/ui/kit';
import { portrait } from '~/ui/kit/faces';
import { nothing } from '~/ui/kit/nothing';
import { timeLine } from '~/ui/kit/TimeLine';

/**
 * Pins a node to all four edges of its parent. Both views use it, which is why they overlap
 * instead of stacking.
 */
const full = { left: 0, right: 0, top: 0, bottom: 0 } as const;
/**
 * Called once for each view, so the name 'bonus[]' occurs twice, first in 'attackView' and then in
 * 'guardView'. Only the justification differs: 'start' in the first, 'end' in the second.
 */
const bonus = (justify: 'start' | 'end') =>
  flow<ImperialCityFightUI>(
    { h: 32, gap: 4, justify, align: 'center' },
    label('', '攻击加成：', { size: 22 }),
    label('bonus[]', '', { size: 22, quality: 2 }),
  );
/**
 * The union type limits the value label to the two names used here, so a misspelt name fails to
 * compile.
 */
const fact = (caption: string, name: 'rank' | 'damage') =>
  flow<ImperialCityFightUI>(
    { h: 32, gap: 4, justify: 'start', align: 'center' },
    label('', caption, { size: 22 }),
    label(name, '', { size: 22, quality: 5 }),
  );

/**
 * The 'hero' node is listed between the two effect figures, and that order should be kept if one
 * effect is to stay behind it and the other in front. The three skill buttons share the name
 * 'skills[]' and the handler 'useSkill', and only the last argument, 1 to 3, tells them apart.
 * Their order and numbers therefore have to change together. The two lists name their row prefabs
 * by path, so moving a row file means editing the string too.
 */
export default prefab(
  ImperialCityFightUI,
  page(
    '',
    { underBar: true, ground: 'bg/imperialCity/city_bg' },
    skin(
      'panel',
      { h: 300, pad: 16 },
      column(
        { at: { left: 130, bottom: 60 }, w: 0, h: 0 },
        figure('', 'vfx/boss_effect_down'),
        column({ name: 'hero', w: 0, h: 0 }),
        figure('', 'vfx/boss_effect_up'),
      ),
      column(
        { at: { left: 260, right: 20, top: 18 }, gap: 10 },
        row(
          { gap: 14, align: 'center' },
          portrait('head', { size: 76 }),
          column(
            { grow: 1, gap: 4 },
            title('post', '', { size: 34, align: 'left', h: 42 }),
            label('guardName', '', { size: 22, w: 220, h: 30, fit: true }),
          ),
        ),
        skin(
          'bubbleOther',
          { h: 84, pad: [10, 16], justify: 'center' },
          label('', '觉悟吧，为了神圣\n王殿的荣耀！', { size: 20, style: 9, lineHeight: 28, outline: 0 }),
        ),
        timeLine('time', '剩余攻城时间', { size: 22 }),
      ),
      iconButton('', 'ui:btnHelp', 'showRules', { at: { right: 14, top: 14 } }),
      bar('life', 'Red', { h: 28, text: 'share', at: { left: 20, right: 20, bottom: 16 } }),
    ),
    column(
      { grow: 1 },
      column(
        { name: 'attackView', at: full, gap: 12 },
        skin(
          'card',
          { dir: 'row', h: 142, pad: [8, 16], align: 'center' },
          column(
            { grow: 1, gap: 4 },
            fact('我的排名：', 'rank'),
            fact('我的伤害：', 'damage'),
            bonus('start'),
          ),
          coolButton('inspiring', 'sign/drum', '鼓舞', 'inspire'),
        ),
        column(
          { grow: 1 },
          list('ranking', 'module/empowerment/imperialCityFightItemAtk'),
          nothing('unranked', '还没有人攻城', { icon: 'sign/fight' }),
        ),
        row(
          { h: 72, align: 'center' },
          button('', '排名奖励', 'showAwards', { look: 'Blue' }),
          gap(),
          row(
            { name: 'rest', gap: 8, align: 'center' },
            label('restTime', '00:00', { size: 22, quality: 5, w: 64, align: 'right' }),
            button('', '清除', 'endRest', { look: 'Blue', minW: 92, w: 92, h: 52, size: 22 }),
          ),
          gap(12),
          button('attackButton', '攻城', 'attack', { w: 190, h: 72, size: 30 }),
        ),
      ),
      column(
        { name: 'guardView', at: full, gap: 12 },
        skin(
          'card',
          { dir: 'row', h: 56, pad: [8, 16], align: 'center' },
          label('', '攻城方', { size: 22, quality: 5 }),
          gap(),
          bonus('end'),
        ),
        list('guards', 'module/empowerment/imperialCityFightItemDef'),
        row(
          { h: 130, justify: 'between', align: 'center' },
          coolButton('skills[]', 'sign/team', '同仇敌忾', 'useSkill', 1),
          coolButton('skills[]', 'sign/wall', '城墙加固', 'useSkill', 2),
          coolButton('skills[]', 'sign/blood', '不屈热血', 'useSkill', 3),
          button('', '日志', 'showLog', { look: 'Blue', minW: 110 }),
        ),
      ),
    ),
  ),
);
