import { beforeAll, expect, test, vi } from 'vitest';
import type { Growth } from '~/data/growth';
import { Component, loadLayout, Sprite } from '~/engine';
import { tap } from '~/testing';
import uicreator from '../uicreator';
import { column } from './blocks';
import type GrowthStep from './GrowthStep';
import { growthStep } from './GrowthStep';
import { stand } from './testing';

class Panel extends Component {
  step!: GrowthStep;
}

beforeAll(loadLayout);

test('what has reached its top says so at a tap, and its button stays grey', () => {
  const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
  const { step } = stand(Panel, column<Panel>({}, growthStep('step')));
  const way: Growth<number> = {
    level: level => level,
    top: () => 9,
    price: () => undefined,
    next: level => level + 1,
    refund: () => [],
  };
  step.show({ way, thing: 9, send: () => ['magicTrain', { id: 1 }], redraw() {} });
  const { node } = step.grow;
  tap(node);
  expect([toast.mock.calls.length, node.getComponent(Sprite)!.grey]).toEqual([1, true]);
});
