import { expect, test, vi } from 'vitest';
import config from '~/boot/config';
import type MainCityNew from '~/city/MainCityNew';
import { director, findPrefab } from '~/engine';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import Lang from '~/ui/Lang';
import uicreator from '~/ui/uicreator';
import modelData from './modelData';
import toStrongerData from './ToStrongerData';

test('while charging is closed every way to a thing opens a panel or says a word, and nothing is offered', async () => {
  const game = await enter('max');
  director.setScene(findPrefab('scene/mainCityNew')!.instantiate());
  director.run(3);
  const { panels } = gameContext.mainCity as unknown as MainCityNew;
  const said = vi.spyOn(uicreator, 'showToast');
  config.isCloseCharge = true;
  /** The panels that a tap has opened, or what it has said. */
  const answerTo = (tap: () => void) => {
    panels.leaveAll();
    said.mockClear();
    tap();
    director.run(0.3);
    return [...said.mock.calls.map(([words]) => words), ...panels.open.map(({ resName }) => resName)];
  };

  const items = Object.values(modelData.data!.Items!);
  const ways = new Set(items.flatMap(({ accesssType }) => (accesssType ?? '').split('|')).filter(Boolean));
  const silent = [...ways].filter(way => !answerTo(() => toStrongerData.Jump(Number(way))).length);
  expect([ways.size > 30, silent]).toEqual([true, []]);
  expect(answerTo(() => uicreator.showActiveUI(41, undefined, 40, 12))).toEqual([Lang[100246]]);
  expect(answerTo(() => uicreator.showHangUpUI())).toEqual([Lang[100246]]);

  for (const isClosed of [true, false]) {
    config.isCloseCharge = isClosed;
    panels.leaveAll();
    expect(game.open('showInsufficientPanel', 20_001, undefined, 5).insuBuyNode.active).toBe(!isClosed);
  }
});
