/*
 * Follows one soul of the gem soul panel from dormant through its first levels, and checks the
 * panel when the soul can't be woken. Presses go through the same step as a player's. After each
 * one the counted strength must equal what the test world works out for the same player.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import attrData from '~/data/attr/AttrData';
import { slots } from '~/data/bag/formation';
import { gems } from '~/data/bag/stores';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { powerOf } from '../../../world/power';

const LIFE = 3;
vi.spyOn(uicreator, 'showfetterUI').mockImplementation(() => {});
let game: Awaited<ReturnType<typeof enter>>;
beforeEach(async () => {
  game = await enter('max');
});

it('a soul is woken, then raised, and the gem panel is told at the end', () => {
  const gemPanel = { refreshCount: vi.fn() };
  const panel = game.open('showGeneralGemSoulUI', gemPanel, 0);
  // The panel opens with position 0 chosen, so the soul has to be tapped first.
  panel.souls[LIFE]!.taps[0]!();
  for (const [id, caption, woken] of [
    [-1, 104137, false],
    [400, 104136, true],
    [401, 104136, true],
  ] as const) {
    // These are the values before the press: -1 is dormant, and the press on it leads to 400. The
    // woken sign shows from the second round on.
    expect([slots.find(0)!.gemSoul[LIFE], panel.step.growText.string, panel.woken.active]).toEqual([
      id,
      Lang[caption],
      woken,
    ]);
    panel.step.press();
    expect(attrData.getCountPower(attrData.buildTeamVo())).toBe(powerOf(game.me()));
  }
  gameContext.closePanel(panel.node);
  expect(gemPanel.refreshCount).toHaveBeenCalledOnce();
});

it('without a good gem a soul only tells what it waits for', () => {
  // Gem types count from 1 and positions from 0, hence the + 1. filter makes a list of its own, so
  // removing gems doesn't disturb the loop.
  for (const gem of gems.list.filter(({ xmlInfo }) => xmlInfo.gemType === LIFE + 1)) gems.remove(gem.id);
  const panel = game.open('showGeneralGemSoulUI', undefined, 0);
  panel.souls[LIFE]!.taps[0]!();
  expect([panel.waits.active, panel.step.node.active, panel.souls[LIFE]!.dot.active]).toEqual([
    true,
    false,
    false,
  ]);
});
