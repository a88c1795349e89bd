/*
 * Checks how a growth step treats its button and the price below it, just before the top and at
 * it. Each test stands a panel holding one step, shows it a plain number as the thing, and reads
 * the nodes afterwards.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import type { Growth } from '~/data/growth';
import ItemXmlId from '~/data/ItemXmlId';
import { Component, director, loadLayout, Sprite } from '~/engine';
import { tap } from '~/testing';
import uicreator from '../uicreator';
import ColorType from '../uiUtils/ColorType';
import { column } from './blocks';
import type GrowthStep from './GrowthStep';
import { growthStep } from './GrowthStep';
import { stand } from './testing';

class Panel extends Component {
  step!: GrowthStep;
}

/**
 * The thing is its own level, so 8 is one step short of the top and 9 has reached it.
 */
const way: Growth<number> = {
  level: level => level,
  top: () => 9,
  price: () => undefined,
  next: level => level + 1,
  refund: () => [],
};

beforeAll(loadLayout);

test('what has reached its top says so at a tap, and its button stays grey', () => {
  const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
  const { step } = stand(Panel, column<Panel>({}, growthStep('step')));
  // Without `closes` the button stays pressable at the top, so the tap gets as far as the
  // objection.
  step.show({ way, thing: 9, send: () => ['magicTrain', { id: 1 }], redraw() {} });
  const { node } = step.grow;
  tap(node);
  expect([toast.mock.calls.length, node.getComponent(Sprite)!.grey]).toEqual([1, true]);
});

test('the price below a button is red until enough has come by itself, and nothing is asked for at the top', () => {
  const { step } = stand(Panel, column<Panel>({}, growthStep('step', { notes: 'icon/item/money' })));
  const { node } = step.note!;
  const look = (level: number) => {
    step.tellCosts(ItemXmlId.MONEY, [100]);
    step.show({ way, thing: level, send: () => ['magicTrain', { id: 1 }], redraw() {} });
    return [node.live, node.color];
  };
  gameRoleDataManager.roleVo.money = 99;
  const before = look(8);
  // Nothing is shown anew here: 99 of 100 was red, and the step of the director alone must turn it
  // white.
  gameRoleDataManager.roleVo.money = 100;
  director.step();
  // Entries are evaluated in order, so the colour is read before `look(9)` writes the costs again.
  expect([before, [node.live, node.color], look(9)[0]]).toEqual([
    [true, ColorType.TAVRIN_RED],
    [true, ColorType.TAVRIN_WHITE],
    false,
  ]);
});
