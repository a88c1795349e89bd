/*
 * Checks when bonds become active and how a hero's sheet shows them, together with its numbers and
 * skills. The first test asks the bond logic directly, with a team whose heroes, helpers and gear
 * are set by hand. The others open the sheet for a team and a place in it, then read its labels or
 * tap its parts. Tests write straight into heroes and the player's role, and each one enters the
 * game again beforehand.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import attrData from '~/data/attr/AttrData';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import type HeroVo from '~/data/vo/HeroVo';
import ItemInfoLayer from '~/ui/items/ItemInfoLayer';
import { closePanel } from '~/ui/kit';
import uicreator from '~/ui/uicreator';
import { enter } from '../testing';
import FertterOfItem from './FertterOfItem';
import fetter from './Fetter';

let game: Awaited<ReturnType<typeof enter>>;
beforeEach(async () => {
  game = await enter('max');
});

test('bonds wait for their partner, in the team or as a helper; those with gear also for a rebirth', () => {
  const team = attrData.buildTeamVo();
  const place = team.getBattelHeroVo(0)!;
  const { xmlInfo } = place.heroVo;
  const bonds = xmlInfo.partner.map(id => modelData.getPartnersById(id)!);
  const withHero = bonds.find(({ type }) => type === 1)!;
  const withGear = bonds.find(({ type }) => type === 2)!;
  // A helper needs no more than its srcId here, so the cast lets this stub stand for a whole hero.
  const hero = (srcId: number) => ({ srcId }) as HeroVo;
  team.battleHeroList = [place];
  const complete = () =>
    fetter
      .getBattleHeroFetterWhtiTeamVo(0, team)
      .filter(({ isActive }) => isActive)
      .map(({ fetterVo }) => fetterVo.id);

  // The hero's own id among the helpers completes nothing; the bond wants the id of its partner.
  team.helpHeroVoList = [hero(place.heroVo.srcId)];
  place.equipmentVoList = [];
  expect(complete()).toEqual([]);
  team.helpHeroVoList = [hero(withHero.partner)];
  place.equipmentVoList = [{ srcId: withGear.partner } as never];
  // The matching piece is worn, yet intensify level 9 doesn't replace a rebirth: only the bond
  // with a hero is active. At rebirth 1 the gear bond joins it, even with intensify level 0.
  Object.assign(place.heroVo, { reincarnateLevel: 0, intensifyLevel: 9 });
  expect(complete()).toEqual([withHero.id]);
  Object.assign(place.heroVo, { reincarnateLevel: 1, intensifyLevel: 0 });
  expect(complete()).toEqual([withHero.id, withGear.id]);
  expect(fetter.getBattleHeroFetterWhtiTeamVo(3, team)).toEqual([]);
});

test('a bond with gear names the first rebirth only to heroes before it', () => {
  const team = attrData.buildTeamVo();
  const place = team.getBattelHeroVo(0)!;
  place.equipmentVoList = [];
  // No gear is worn either time, so the bond stays incomplete and only the rebirth changes its
  // text: level 0 reads as locked until the first rebirth, level 1 as not active.
  const states = [0, 1].map(reincarnateLevel => {
    Object.assign(place.heroVo, { reincarnateLevel });
    const sheet = game.open('showNewGeneralDetailsUI', team, 0);
    const state = sheet.bonds.children.at(-1)!.getComponent(FertterOfItem)!.state.string;
    closePanel(sheet);
    return state;
  });
  expect(states).toEqual(['一转解锁', '未激活']);
});

test('a sheet tells all about a hero; a bond leads to its partner, and closing comes back', () => {
  const closed = vi.fn();
  const sheet = game.open('showNewGeneralDetailsUI', attrData.buildTeamVo(), 0, closed);
  // The order of the labels is fixed: attack and three more plain numbers, which may be shortened
  // with 万, then seven percentages with at most two decimals, and the starting rage last.
  expect(sheet.numbers.map(({ string }) => string)).toEqual([
    expect.stringMatching(/^攻击：[\d.]+万?$/),
    ...Array(3).fill(expect.stringMatching(/^.+：[\d.]+万?$/)),
    ...Array(7).fill(expect.stringMatching(/^.+：\d+(\.\d\d?)?%$/)),
    expect.stringMatching(/^初始怒气：\d+$/),
  ]);
  expect(sheet.skills.map(({ levelT }) => levelT.string)).toContain('40级');
  const [bond] = sheet.bonds.children.map(node => node.getComponent(FertterOfItem)!);
  // Keeps the partner's sheet from opening, while the call still records the team built for it,
  // with the partner at place 0.
  const show = vi.spyOn(uicreator, 'showNewGeneralDetailsUI').mockImplementation(() => {});
  bond!.face.tap();
  const partner = show.mock.lastCall![0].getBattelHeroVo(0)!.heroVo;
  expect(partner.srcId).toBe(bond!.face.thing!.info!.id);
  show.mockRestore();
  closePanel(sheet);
  expect(closed).toHaveBeenCalledOnce();
});

test.each([
  [4, 20, false],
  [20, 4, true],
])("skills are open by the title of the hero's owner: his is %i, the player's %i", (theirs, own, isOpen) => {
  const team = attrData.buildTeamVo();
  team.title = theirs;
  // The player's title always lies on the other side of the owner's, so a sheet that went by the
  // wrong one would fail both cases.
  gameRoleDataManager.roleVo.title = own;
  const sheet = game.open('showNewGeneralDetailsUI', team, 0);
  const skill = sheet.skills.filter(({ node }) => node.active).at(-1)!;
  skill.clicked();
  const note = game.panel(ItemInfoLayer)!;
  expect([!skill.icon.grey, note.levelOrHaveT.string.startsWith('等级：')]).toEqual([isOpen, isOpen]);
});

test('without a hero at the place there is an empty sheet that can be closed', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  // A place without a hero is reported on the console instead of thrown, and the sheet is still
  // returned, so it can be closed like any other.
  const sheet = game.open('showNewGeneralDetailsUI', attrData.buildTeamVo(), 7);
  expect(error.mock.lastCall).toEqual(['需要的数据错误']);
  closePanel(sheet);
  expect(sheet.isValid).toBe(false);
});
