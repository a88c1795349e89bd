/*
 * Builds a small window with two switches, music and effects. A switch is made of two buttons on
 * the same spot, one for on and one for off, and SettingLayer shows the one that fits. Their
 * handler is the same, and the args 1 to 4 tell it which button was tapped.
 */
import { prefab, type Tree } from '~/engine';
import { iconButton, label, modal, row, skin } from '~/ui/kit';
import SettingLayer from '~/ui/panels/SettingLayer';

/**
 * The four names under which the component finds the buttons. A name misspelt in a call below
 * fails to compile.
 */
type Switch = 'musicOpenBtn' | 'musicCloseBtn' | 'effectOpenBtn' | 'effectCloseBtn';

/** One look of a switch; the component shows and hides its picture, and with it the button. */
function look(name: Switch, text: string, arg: number): Tree<SettingLayer> {
  // The caption decides the look: '开' gives the green button and style 5, while other text gives
  // grey and style 6. Translating the caption means changing this test as well.
  const isOn = text === '开';
  // Made without a name, since the name is set on the finished tree below.
  const made = iconButton<SettingLayer>(
    '',
    isOn ? 'ui:btnGreen' : 'ui:btnGrey',
    'onClickHandler',
    { arg, w: 120, h: 60, at: { left: 0, top: 0 }, justify: 'center', align: 'center', pad: [0, 0, 6, 0] },
    label('', text, { size: 24, style: isOn ? 5 : 6, align: 'center' }),
  );
  // Puts the name on the node and turns round the order of its parts. The parts are copied first
  // because reverse works in place and would otherwise alter the tree just made.
  return { ...made, names: [name], parts: [...made.parts].reverse() };
}

/**
 * One card with its caption on the left and the looks on the right. The looks are both placed at
 * 0, 0 in a 120 by 60 row, so they overlap instead of standing side by side.
 */
const line = (text: string, ...looks: Tree<SettingLayer>[]) =>
  skin<SettingLayer>(
    'card',
    { dir: 'row', h: 88, pad: [12, 20], justify: 'between', align: 'center' },
    label('', text, { size: 26 }),
    row({ w: 120, h: 60 }, ...looks),
  );

export default prefab(
  SettingLayer,
  modal(
    '设置',
    { h: 290, w: 480 },
    line('音乐', look('musicOpenBtn', '开', 1), look('musicCloseBtn', '关', 2)),
    line('音效', look('effectOpenBtn', '开', 3), look('effectCloseBtn', '关', 4)),
  ),
);
