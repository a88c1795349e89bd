import { beforeAll, expect, test } from 'vitest';
import { director, loadLayout, usePictures } from '~/engine';
import { pictures } from '~art/index';
import { facePrefab } from './faces';
import { GearMarks } from './GearMarks';
import ItemFace from './ItemFace';
import { refined } from './things';

beforeAll(loadLayout);

test('refining is written with a sign for each ten levels', () => {
  const levels = [0, 1, 9, 10, 15, 19, 20];
  expect(levels.map(refined)).toEqual(['', '+1', '+9', '-', '-+5', '-+9', '@']);
});

test('a cell that showed gear keeps none of its marks for what it shows next', () => {
  usePictures(pictures);
  const face = director.canvas.addChild(facePrefab().instantiate()).getComponent(ItemFace)!;
  const shown = [
    { breach: 3, enchanted: 12, state: 'label_zhuzhan' },
    { count: 5 },
    { breach: 1 },
    undefined,
  ].map(thing => {
    face.show(thing);
    const { breach, badge, enchanted, state } = face.node.getComponentInChildren(GearMarks)!;
    return [breach.text, badge.active && enchanted.text, !!state.shown];
  });
  expect(shown).toEqual([
    ['sss', '12', true],
    ['', false, false],
    ['s', false, false],
    ['', false, false],
  ]);
});
