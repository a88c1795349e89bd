/*
 * Presses the buttons of the pages for skills and emblems and checks the levels of the hero in the
 * first place. Each test enters an account, opens the hero panel on the tab it needs and takes the
 * page from there. What is lacking shows in the spies, which stand in for the toast and the panel
 * of missing items.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { heroAt } from '~/data/bag/formation';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import ItemXmlId from '~/data/ItemXmlId';
import uicreator from '~/ui/uicreator';
import { giveOne } from '../../world/things';
import { enter } from '../testing';
import GeneralSkillMO from './GeneralSkillMO';
import NewGeneralSkill from './NewGeneralSkill';
import NewGeneralSoldier from './NewGeneralSoldier';

let game: Awaited<ReturnType<typeof enter>>;
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
const lack = vi.spyOn(uicreator, 'showInsufficientPanel').mockImplementation(() => {});
const SKILLS = 3;
const EMBLEMS = 4;
const SUPPLIES = 20116;

beforeEach(async () => {
  vi.clearAllMocks();
  game = await enter('late');
});

/**
 * Looked up at each call, so it also fits after a test has entered another account.
 */
const hero = () => heroAt(0)!;

test('a skill grows by one, or all as far as the title lets them; locked ones name their title', () => {
  game.open('createNewGeneral', 0, SKILLS);
  const page = game.panel(NewGeneralSkill)!;
  const { roleVo } = gameRoleDataManager;
  // The first level is the inborn skill, which the page leaves out: its skills[0] is index 1 here.
  const [inborn, first = 0, ...others] = hero().skillLevel;
  page.skills[0]!.step.press();
  expect(hero().skillLevel).toEqual([inborn, first + 1, ...others]);
  expect(page.skills[0]!.level.string).toBe(`${first + 1}级`);
  page.step.press();
  // One press raises all five to the player's title, which is the upper limit; no arrow is left
  // then.
  expect(hero().skillLevel.slice(1)).toEqual(Array(5).fill(roleVo.title));
  expect(page.skills.map(({ arrow }) => arrow.active)).toEqual(Array(5).fill(false));
  page.skills[0]!.step.press();
  expect(toast.mock.lastCall).toEqual(['已经达到最大等级']);

  roleVo.money = 1;
  // The skills are still at their limit, yet both buttons ask for money: the lack of it is told
  // before the limit.
  page.skills[0]!.step.press();
  page.step.press();
  expect(lack.mock.calls.map(([id]) => id)).toEqual([ItemXmlId.MONEY, ItemXmlId.MONEY]);
  roleVo.title = 2;
  // The title was set directly on the role, so the page is drawn again to see it. With title 2 the
  // first three are open and the last two name theirs.
  page.initGeneral(hero().id);
  expect(page.skills.map(({ lock }) => lock.string)).toEqual(['', '', '', '行者★4开启', '游侠★3开启']);
});

test('the skill of magic waits for the fourth rebirth, then grows by an item', async () => {
  game = await enter('max');
  game.open('createNewGeneral', 0, SKILLS);
  const page = game.panel(NewGeneralSkill)!;
  const { reincarnateLevel, magicSkillLv } = hero();
  // Three rebirths are one too few, so a message comes and no panel; the true number is put back
  // before the second try.
  hero().reincarnateLevel = 3;
  page.showSkill2Panel();
  expect([toast.mock.lastCall, game.panel(GeneralSkillMO)]).toEqual([['英雄魔化等级不足'], undefined]);
  hero().reincarnateLevel = reincarnateLevel;
  page.showSkill2Panel();
  game.panel(GeneralSkillMO)!.step.press();
  expect(hero().magicSkillLv).toBe(magicSkillLv + 1);
});

test('the lowest emblem is marked with what it gains, and grows', () => {
  game.open('createNewGeneral', 0, EMBLEMS);
  const page = game.panel(NewGeneralSoldier)!;
  const marked = () => page.emblems.map(({ choiceFlame }) => choiceFlame.active);
  const [attack = 0, ...others] = hero().troopEquipLevel;
  // The mark sits on the lowest emblem only, with its gain beside it.
  expect([marked(), page.emblems[0]!.gain.string]).toEqual([[true, false, false, false], '+63']);
  // Without supplies the press leads to the panel for item 20116 and the levels stay.
  page.step.press();
  expect(lack.mock.lastCall?.[0]).toBe(SUPPLIES);
  game.world.edit(game.me().userId, me => void giveOne(me, SUPPLIES, 1000));
  page.step.press();
  expect(hero().troopEquipLevel).toEqual([attack + 1, ...others]);
  // The first has grown past the second, so the mark moves on.
  expect([marked(), page.emblems[0]!.level.text]).toEqual([[false, true, false, false], `l${attack + 1}`]);
  page.step.pressMany();
  // The many-step press must lift even the lowest above where the first emblem began.
  expect(Math.min(...hero().troopEquipLevel)).toBeGreaterThan(attack);
});
