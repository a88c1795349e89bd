/*
 * Compares layouts after a phone has been turned upright with those of a city entered upright from
 * the start. `places` flattens the scene into lines of path, position and size. Two cases are
 * recorded, with the hero panel open during the turn and opened after it, and the last arrival on
 * the upright screen gives the measure for both.
 */
import { afterEach, expect, test, vi } from 'vitest';
import ajustPhoneXUtil from '~/boot/ajustPhoneXUtil';
import { director, Node, screen } from '~/engine';
import { enter, enterCity, named } from '~/testing';
import { GearMarks } from '~/ui/kit/GearMarks';
import uicreator from '~/ui/uicreator';

// Screen size and the phone flag outlive a test, so they are put back.
afterEach(() => {
  vi.restoreAllMocks();
  director.setScene(new Node('empty'));
  screen.measure(640, 1136, 1);
  ajustPhoneXUtil.checkPhoneX();
  ajustPhoneXUtil.isPhoneX = false;
});

/** What goes its own way. */
const WANDERS = /fightUnit|vipEffect|handHint|moduleLayer/;

/** Where everything lies that is seen, and how large it is. A face keeps the marks that one of its things has needed. */
function places(node: Node, path = ''): string[] {
  if (WANDERS.test(node.name) || node.getComponent(GearMarks)) return [];
  const name = `${path}/${node.name}`;
  const { x, y } = node.toWorld(node.left, node.bottom);
  // Rounded, so that fractions of a pixel don't count as a difference.
  const numbers = [x, y, node.width, node.height].map(Math.round).join(' ');
  return [`${name} ${numbers}`, ...node.children.filter(n => n.live).flatMap(n => places(n, name))];
}

test('a phone turned upright in the city shows it, and its panels, as if it had been upright all the time', async () => {
  vi.spyOn(ajustPhoneXUtil, 'isMobile').mockReturnValue(true);
  await enter('mid');
  const arrive = () => {
    ajustPhoneXUtil.checkPhoneX();
    enterCity(2);
  };
  const turn = () => {
    screen.measure(375, 812);
    director.run(2);
  };
  const openHeroes = () => {
    uicreator.createNewGeneral();
    director.run(2);
  };
  const look = () => places(director.canvas);
  const heroes = () => places(named('module/general/newGeneralUI', director.canvas)!);

  screen.measure(812, 375);
  arrive();
  openHeroes();
  turn();
  // Has to be read before the screen is turned back and the city entered again.
  const turnedOpen = heroes();
  screen.measure(812, 375);
  arrive();
  turn();
  const turned = look();
  openHeroes();
  const openedLater = heroes();

  // The screen is still upright here, so this city was never turned.
  arrive();
  expect(turned).toEqual(look());
  openHeroes();
  expect(openedLater).toEqual(heroes());
  expect(turnedOpen).toEqual(heroes());
});
