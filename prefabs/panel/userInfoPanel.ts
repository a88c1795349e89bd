/*
 * Describes the profile window as one tree for UserInfoPanel: a card with head picture and name,
 * one with level, rank and ID, one with amounts, one for the title, then rows of buttons. Nodes
 * are named after what the component reads or fills, and taps are given as names of its methods,
 * so renaming either there means renaming it here.
 */
import UserInfoPanel from '~/city/player/UserInfoPanel';
import { prefab } from '~/engine';
import {
  bar,
  button,
  card,
  column,
  digits,
  flow,
  gap,
  iconButton,
  label,
  modal,
  row,
  skin,
  sprite,
  tapArea,
} from '~/ui/kit';

/**
 * The names that fact may give to its value label; a new row needs its name added here, or the
 * compiler refuses the call.
 */
type Line = 'nameT' | 'idT' | 'levelT' | 'rankT' | 'corpsT';
/**
 * Captions take a fixed 70 units, so the values of stacked rows start at the same place, 70 + 8 =
 * 78. Extra pieces such as the copy button come after the gap.
 */
const fact = (caption: string, name: Line, ...more: ReturnType<typeof iconButton<UserInfoPanel>>[]) =>
  row<UserInfoPanel>(
    { gap: 8, h: 40 },
    label('', caption, { size: 20, w: 70 }),
    label(name, '', { size: 22, quality: 2 }),
    gap(),
    ...more,
  );
/**
 * Without the const assertion, look would widen from 'Blue' to string.
 */
const small = { size: 20, minW: 84, h: 48, look: 'Blue' } as const;

export default prefab(
  UserInfoPanel,
  modal(
    '个人信息',
    {},
    card(
      { h: 150, gap: 20 },
      tapArea(
        '',
        'chooseHead',
        { w: 116, h: 116, pressed: 0.95 },
        skin('quality3', { at: { left: 6, top: 6 }, w: 104, h: 104 }),
        sprite('headIcon', '', { w: 104, h: 104, at: { left: 6, top: 6 } }),
        sprite('vipFrame', '', { at: { left: 58, top: 108 } }),
        column({ name: 'vipNode', at: { left: 58, top: 108 } }),
      ),
      column(
        { grow: 1, gap: 4 },
        fact('名称：', 'nameT', button('@renameBtn', '改名', 'rename', small)),
        digits('capacity', 'tavrin_mainCity', 'main_fight_num-', '-0', { spacing: -5, h: 40 }),
      ),
    ),
    card(
      { dir: 'column', align: 'stretch', gap: 6 },
      fact('等级：', 'levelT'),
      bar('expBar', 'Green', { text: 'expT' }),
      fact('段位：', 'rankT'),
      fact('公会：', 'corpsT'),
      fact('ID：', 'idT', button('', '复制', 'copy', small)),
    ),
    card(
      { h: 56 },
      flow(
        { grow: 1, gap: 24 },
        label('goldT', '', { size: 18 }),
        label('prestigeT', '', { size: 18 }),
        label('moneyT', '', { size: 18 }),
      ),
    ),
    card(
      { h: 84 },
      label('', '个性设置', { size: 20 }),
      gap(),
      row(
        { w: 170, h: 48, justify: 'end' },
        button('@titleBtn', '称号', 'openTitles', small),
        iconButton('titleImg', '', 'openTitles', { w: 168, h: 46, at: { right: 0, top: 1 } }),
      ),
    ),
    row(
      { justify: 'center', gap: 24, margin: [8, 0, 0, 0] },
      button('', '刷新', 'refreshAccount', { look: 'Blue', w: 160 }),
      button('', '设置', 'openSettings', { w: 160 }),
    ),
    row(
      { justify: 'center', at: { left: 0, right: 0, bottom: -84 } },
      button('@exitBtn', '退出游戏', 'exit', { look: 'Blue', w: 160, hidden: true }),
    ),
  ),
);
