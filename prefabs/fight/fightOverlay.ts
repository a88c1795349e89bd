/*
 * Lays out the battle interface: layers for bars and numbers, a header with title, time and enemy,
 * a skill banner and a row of controls. Order decides what covers what: the bars lie under the
 * dark skill mask, the numbers over it. Offsets that need the screen's safe area are functions, so
 * they are worked out when called and not when the module loads. With safeTop at 40 the enemy
 * block spans 52 to 128 and the time starts at 136, which keeps 8 between them. In the bottom row
 * an empty growing column pushes speed and skip to the right.
 */
import FightUI from '~/battle/FightUI';
import { prefab, screen } from '~/engine';
import { bar, button, column, digits, label, row, skin, sprite, title } from '~/ui/kit';
import { BOTTOM_BAR } from '~/ui/kit/places';

/**
 * Stretches a child over its parent. In the enemy block this lays the Red and the Gold bar over
 * each other in one 250 by 24 box, Gold on top, both starting full. The object is shared by all
 * its uses, so it must not be altered in place.
 */
const all = { left: 0, right: 0, top: 0, bottom: 0 };
/**
 * Makes one side's band of the skill banner; 'blue' gives the frame tavrin_fight:band_blue_96, as
 * high as skillNode. It starts both hidden and at opacity 0, so both have to change before it is
 * seen, and skillNode around it has to be shown as well.
 */
const plate = (name: 'attSkillBgNode' | 'defSkillBgNode', colour: 'blue' | 'red') =>
  sprite<FightUI>(`@${name}`, `tavrin_fight:band_${colour}_96`, { hidden: true, at: all, opacity: 0 });

/** Everything on a battle screen but the units. */
export default prefab(
  FightUI,
  column(
    {},
    column({ name: 'barLayer', at: all }),
    skin('dark', { name: 'skillMask', at: { left: -20, right: -20, top: -20, bottom: -20 }, hidden: true }),
    column({ name: 'fightNumLayer', at: all }),

    // Above: the stage or the kind of battle, the time, the other side
    row(
      { at: { left: 16, top: () => screen.safeTop + 20 }, align: 'center', h: 48 },
      skin(
        'sign',
        { h: 56, minW: 150, pad: [0, 34, 6, 34], justify: 'center', align: 'center' },
        label('fightTypeSp', '战斗', { size: 24, align: 'center', outline: 3 }),
      ),
    ),
    digits('passNameBg', 'tavrin_fight', 'guan_', '', {
      spacing: -9,
      at: { left: 28, top: () => screen.safeTop + 34 },
    }),
    row(
      { at: { left: 0, right: 0, top: () => screen.safeTop + 96 }, justify: 'center', h: 44 },
      skin(
        'tip',
        { w: 130, h: 44, justify: 'center', align: 'center' },
        digits('timeNode', 'tavrin_fight', 'time_', '00m00', { spacing: -9, align: 'center' }),
      ),
    ),
    row(
      {
        name: 'enemyInfoNode',
        at: { right: 12, top: () => screen.safeTop + 12 },
        w: 336,
        h: 76,
        gap: 10,
        align: 'center',
      },
      column(
        { grow: 1, gap: 4, align: 'end' },
        label('nameT', '', { size: 20, align: 'right' }),
        column(
          { w: 250, h: 24 },
          bar('leftOneBar', 'Red', { at: all, progress: 1 }),
          bar('oneMoreBar', 'Gold', { at: all, progress: 1 }),
          label('pipeT', '', { size: 18, align: 'right', at: { right: 10, top: -1 } }),
        ),
      ),
      skin(
        'quality6',
        { w: 76, h: 76, justify: 'center', align: 'center' },
        sprite('head', '', { w: 66, h: 66 }),
      ),
    ),

    // A special skill
    sprite('faceNode', '', { hidden: true, at: { left: '50%', top: '50%' } }),
    column(
      { name: 'skillNode', hidden: true, at: { left: -30, right: -30, top: '57%' }, h: 96, rotation: -4 },
      plate('attSkillBgNode', 'blue'),
      plate('defSkillBgNode', 'red'),
      label('skillHeroName', '', { size: 28, quality: 5, at: { left: 56, top: 30 } }),
      row({ at: all, justify: 'center', align: 'center' }, title('skillName', '', { size: 60 })),
    ),

    // Above the city's row of buttons: speed and skipping to the right, attributes to the left
    row(
      {
        at: { left: 16, right: 16, bottom: () => screen.safeBottom + BOTTOM_BAR + 16 },
        gap: 12,
        align: 'center',
      },
      button('btn_self', '我方属性', 'btn_showAttr', { look: 'Blue', size: 20, h: 52, arg: '1' }),
      button('btn_other', '敌方属性', 'btn_showAttr', { look: 'Blue', size: 20, h: 52, arg: '2' }),
      column({ grow: 1 }),
      button('jiasuBtn', '×2', 'setSpeed', { look: 'Blue', caption: 'speedT', minW: 84, h: 60 }),
      row(
        {},
        button('skipBtn', '跳过', 'onSkip', { look: 'Gold' }),
        skin('lock', { name: 'unlock', hidden: true, at: { right: -10, top: -14 }, w: 34, h: 34 }),
      ),
    ),
  ),
);
