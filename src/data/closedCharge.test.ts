/*
 * Walks the ways of `toStrongerData.Jump` and two other entry points with charging closed, then
 * checks the buy node with it closed and open.
 */
import { expect, test, vi } from 'vitest';
import config from '~/boot/config';
import { director } from '~/engine';
import { enter, enterCity } from '~/testing';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import toStrongerData from './ToStrongerData';

/** The only way that is none. */
const NOWHERE = 3;

test('while charging is closed every way to a thing opens a panel or says a word, and nothing is offered', async () => {
  const game = await enter('max');
  const { panels } = enterCity();
  const said = vi.spyOn(uicreator, 'showToast');
  config.isCloseCharge = true;
  /** The panels that a tap has opened, or what it has said. */
  const answerTo = (tap: () => void) => {
    // Open panels and recorded words are cleared first, so the list holds the answer to this tap
    // alone; an empty one means neither a toast nor a panel.
    panels.leaveAll();
    said.mockClear();
    tap();
    director.run(0.3);
    return [...said.mock.calls.map(([words]) => words), ...panels.open.map(({ resName }) => resName)];
  };

  const silent = Array.from({ length: 100 }, (_, i) => i + 1).filter(
    way => !answerTo(() => toStrongerData.Jump(way)).length,
  );
  expect(silent).toEqual([NOWHERE]);
  expect(answerTo(() => uicreator.showActiveUI(41, undefined, 40, 12))).toEqual([Lang[100246]]);
  expect(answerTo(() => uicreator.showHangUpUI())).toEqual([Lang[100246]]);

  // The order matters for what runs later: ending on false leaves the shared flag with charging
  // open.
  for (const isClosed of [true, false]) {
    config.isCloseCharge = isClosed;
    panels.leaveAll();
    expect(game.open('showInsufficientPanel', 20_001, undefined, 5).insuBuyNode.active).toBe(!isClosed);
  }
});
