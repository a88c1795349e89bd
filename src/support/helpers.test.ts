/*
 * Tests helpers and aides through their panels: a slot is tapped, a hero chosen by the buttons in
 * told, and then the world, the stores and the panel must agree. helpSlot is also tested by
 * itself, with made-up teams. Each test enters the game anew, so exchanges in one don't reach the
 * next.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import attrData from '~/data/attr/AttrData';
import { aiding } from '~/data/bag/formation';
import { heroes } from '~/data/bag/stores';
import stanceData from '~/data/stanceData';
import assistantData from '~/data/stores/AssistantData';
import TeamVo from '~/data/vo/TeamVo';
import type { Node } from '~/engine';
import NewGeneralUINoStance from '~/heroes/NewGeneralUINoStance';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import { populate } from '../../world/accounts/others';
import { powerOf } from '../../world/power';
import { teamOf } from '../../world/team';
import AssistantPanel from './AssistantPanel';
import AssistantUI from './AssistantUI';
import HeroAideChoice from './HeroAideChoice';
import HeroAideItem from './HeroAideItem';
import HeroAideUI from './HeroAideUI';
import { helpSlot, helpSlots } from './helpers';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
vi.spyOn(uicreator, 'showfetterUI').mockImplementation(() => {});
let game: Awaited<ReturnType<typeof enter>>;

beforeEach(async () => {
  game = await enter('max');
  vi.clearAllMocks();
});

describe('helpers', () => {
  // Slot 0 waits for a title, slot 12 for heroes: five at 40 open it even at title 0, while one at
  // 39 keeps it locked in spite of title 45.
  it.each([
    { slot: 0, title: 0, levels: [], locked: true },
    { slot: 0, title: 45, levels: [], locked: false },
    { slot: 12, title: 45, levels: [40, 40, 40, 40, 39], locked: true },
    { slot: 12, title: 0, levels: [40, 40, 40, 40, 40], locked: false },
  ])('slot $slot at title $title with $levels: locked $locked', ({ slot, title, levels, locked }) => {
    const shown = helpSlot(slot, { helpers: [], title, levels, isOwn: true });
    expect(shown.locked !== undefined).toBe(locked);
  });

  it.each([
    ['', 6, 70],
    [', also where the formation has become too weak for the slot', 12, 0],
  ] as const)('are exchanged, which the world and the totals follow%s', (_, slot, strength) => {
    game.world.edit(game.me().userId, me => {
      // Caps each hero at the given strength. With 0 nobody reaches what slot 12 waits for, yet
      // the helper already there must still be exchangeable.
      for (const hero of me.generalList) hero.reincarnateLevel = Math.min(hero.reincarnateLevel, strength);
    });
    const panel = game.open('showAssistant');
    // Cells follow the order of the scene, not the slot numbers: slot 12 is at index 6, and slot 6
    // at index 8.
    const at = helpSlots.flat().indexOf(slot);
    const before = assistantData.helpBattleGeneralId[slot]!;
    panel.slots[at]!.taps[0]!();
    const chooser = game.panel(AssistantPanel)!;
    // Relies on the order of helpCandidates: the present helper first, then the best free hero,
    // who has nothing to be taken out of and so no second button.
    const [current, best] = chooser.told;
    expect([current!.hero.id, current!.other?.[0], best!.other]).toEqual([before, '下阵', undefined]);
    best!.main![1]();
    expect(game.panel(AssistantPanel)).toBeUndefined();
    expect(game.me().helpBattleGeneralId[slot]).toBe(best!.hero.id);
    // Both statuses have to change: 0 for the hero who left, 2 for the one who helps now.
    expect([heroes.find(before)!.status, best!.hero.status]).toEqual([0, 2]);
    expect(panel.slots[at]!.state.thing?.info?.id).toBe(best!.hero.xmlId);
    expect(panel.jibansT.string).toBe(String(assistantData.getAllFetter().length));
    // The two sides count the power separately, so a total that missed the exchange would differ
    // here.
    expect(attrData.getCountPower(attrData.buildTeamVo())).toBe(powerOf(game.me()));
  });

  it('are trained in their own panel, and the way back leads to them', () => {
    const hub = game.open('createNewGeneral');
    const panel = game.open('showAssistant', undefined, hub);
    panel.slots[0]!.taps[0]!();
    game.panel(AssistantPanel)!.told[0]!.main![1]();
    const own = game.panel(NewGeneralUINoStance)!;
    expect([game.panel(AssistantUI), stanceData.formationUI]).toEqual([undefined, undefined]);
    // Stubbed only after the hub has been opened under the same name, and restored at the end, as
    // clearAllMocks would leave the empty implementation to later tests.
    const opened = vi.spyOn(uicreator, 'createNewGeneral').mockImplementation(() => {});
    own.close();
    expect(opened).toHaveBeenCalled();
    opened.mockRestore();
  });

  it('of another player are only looked at', () => {
    populate(game.world);
    const other = Object.values(game.world.state.players).find(({ level }) => level > 130)!;
    const panel = game.open('showAssistant', TeamVo.coverTeamObj2TeamVo(teamOf(other)));
    // Neither taps nor dots on any slot, though the helpers themselves are still shown.
    expect(panel.slots.some(({ taps, state }) => taps.length || state.dot)).toBe(false);
    expect(panel.slots.filter(({ state }) => state.thing)).toHaveLength(
      other.helpBattleGeneralId.filter(Boolean).length,
    );
  });
});

describe('aides', () => {
  it('serve and are dismissed at open sites; the world refuses a closed one', () => {
    game.open('showHeroAideUI');
    const aide = aiding()[0]!;
    const site = stanceData.aideHeroVoList.indexOf(aide);
    // The cells are fetched anew on each call, since the list may have been shown again after a
    // change. They come in groups and are joined so that the site's index fits.
    const choose = () => {
      const cells: Node[] = [];
      game.panel(HeroAideUI)!.sites.getCells(group => cells.push(...group));
      cells[site]!.getComponent(HeroAideItem)!.tap();
      return game.panel(HeroAideChoice)!;
    };
    // Here the first entry is the serving aide, whose second button dismisses it. Once the site is
    // empty, the first entry below is a hero who could serve.
    choose().told[0]!.other![1]();
    expect([game.me().aideHeroIdList[site], stanceData.aideHeroVoList[site]]).toEqual([0, 0]);
    // Only the world learns of level 1. The game still offers the site and sends the request, so
    // the refusal comes from the world.
    game.world.edit(game.me().userId, me => {
      me.level = 1;
    });
    const chooser = choose();
    chooser.told[0]!.main![1]();
    expect(toast).toHaveBeenCalledWith('该位置开启条件不足');
    // After a refusal the same chooser stays open.
    expect(game.panel(HeroAideChoice)).toBe(chooser);
  });
});
