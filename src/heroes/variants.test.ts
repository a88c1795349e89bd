/*
 * Checks variants of the hero panel against a running game: another player's team, a free hero,
 * and the way back to the assistants. `game` is set anew before each test, and the panels are
 * opened through it or through the page's own functions. The expectations compare what a panel
 * shows with the data of the world, or follow which panel `stanceData.newGeneralUI` holds while
 * others open and close.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { heroAt } from '~/data/bag/formation';
import { heroes } from '~/data/bag/stores';
import stanceData from '~/data/stanceData';
import { previewHero } from '~/draws/drawn';
import { director } from '~/engine';
import { enter } from '~/testing';
import { lookAtTeam } from '~/ui/otherTeam';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { populate } from '../../world/accounts/others';
import { teamOf } from '../../world/team';
import { visit } from '../../world/testing';
import NewGeneralDetailsUI from './NewGeneralDetailsUI';
import NewGeneralUI from './NewGeneralUI';
import NewGeneralUINoStance from './NewGeneralUINoStance';
import NewGeneralUIOther from './NewGeneralUIOther';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
let game: Awaited<ReturnType<typeof enter>>;

beforeEach(async () => {
  game = await enter('late');
  // Forgets the recorded calls but keeps the silent `showToast`, so a toast from one test can't
  // satisfy the next.
  vi.clearAllMocks();
});

it("shows another player's team, each hero by its own name and levels", () => {
  populate(game.world);
  const other = Object.values(game.world.state.players).find(({ level }) => level > 130)!;
  lookAtTeam(other);
  const panel = game.panel(NewGeneralUIOther)!;
  const own = heroAt(0)!.getShowName();
  for (const { generalVo, location } of teamOf(other).battleGeneralObjList) {
    panel.topCells[location]!.clickSelf();
    expect(panel.location).toBe(location);
    const shown = panel.teamVo.getBattelHeroVo(location)!.heroVo;
    expect([shown.xmlId, panel.header.heroName.string]).toEqual([
      generalVo!.generalXmlId,
      shown.getShowName(),
    ]);
    // The header must follow the other team: a panel that fell back to the player's own hero at
    // place 0 would fail here.
    expect(panel.header.heroName.string).not.toBe(own);
  }
  expect(stanceData.newGeneralUI).toBeUndefined();
  // A shield that was never woken isn't shown
  panel.teamVo.getBattelHeroVo(panel.location)!.heroVo.shieldLv = 0;
  panel.btnHandler(undefined, 15);
  expect(toast).toHaveBeenLastCalledWith(Lang[101415]);
});

it("another player's team is shown without what the page doesn't know, and a tap on that opens nothing", () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const NEW = 999_999;
  // Unknown ids go into a copy, so the team in the world keeps its real ones.
  const teamInfo = structuredClone(teamOf(visit(game.world, 'max').me()));
  const [first, second] = teamInfo.battleGeneralObjList;
  first!.generalVo!.generalXmlId = NEW;
  second!.relic!.xmlId = second!.equipmentVoList[0]!.equipmentId = second!.runeVoList[0]!.xmlId = NEW;
  teamInfo.helpGeneralVoList[0]!.generalXmlId = teamInfo.petList[0]!.petId = NEW;
  const panel = game.open('showOtherGeneralUI', { teamInfo }, undefined);
  // The hero with the unknown id is left out: the panel opens at the place of the second, and a
  // team of five would list four.
  expect([panel.location, panel.teamVo.battleHeroList.length]).toEqual([
    second!.location,
    teamInfo.battleGeneralObjList.length - 1,
  ]);
  const { slots } = game.open('showAssistant', panel.teamVo);
  // The unknown assistant leaves its slot without a thing, so one fewer is filled than the team
  // names.
  expect(slots.filter(({ state }) => state.thing)).toHaveLength(teamInfo.helpGeneralVoList.length - 1);
  previewHero(NEW);
  expect(game.panel(NewGeneralDetailsUI)).toBeUndefined();
});

it('opens the tabs of a free hero by the level of the player, and hands the hero panel back', () => {
  const hub = game.open('createNewGeneral');
  const free = heroes.list.find(({ status }) => !status)!;
  const back = vi.fn();
  const panel = game.open('showNewGeneralUINoStance', 0, free.id, back);
  expect([stanceData.newGeneralUI, panel.showNode.active]).toEqual([panel, true]);
  panel.btnHandler(undefined, 3);
  // Lets a tenth of a second of game time pass before looking at the tab that has opened.
  director.run(0.1);
  expect([panel.showNode.active, panel.otherUI?.constructor.name]).toEqual([false, 'NewGeneralAdvance']);
  panel.close();
  expect(back).toHaveBeenCalledOnce();
  // The panel took the place of the hub in `stanceData.newGeneralUI` when it opened, and must give
  // it back on closing.
  expect(stanceData.newGeneralUI).toBe(hub);
  hub.close();
});

it('leads from an assistant back to the assistants, over the hero panel', () => {
  const assistants = vi.spyOn(uicreator, 'showAssistant').mockImplementation(() => {});
  // No callback is given here, unlike in the test above; with the last argument set, closing must
  // itself leave `NewGeneralUI` open and ask for the assistants over it.
  game
    .open('showNewGeneralUINoStance', 3, heroes.list.find(({ status }) => !status)!.id, undefined, true)
    .close();
  const hub = game.panel(NewGeneralUI)!;
  expect(assistants).toHaveBeenCalledWith(undefined, hub);
  expect(game.panel(NewGeneralUINoStance)).toBeUndefined();
  hub.close();
});
