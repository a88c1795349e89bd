/*
 * Runs the bag and the formation against a handful of table rows, with only the role's sync
 * method, the city hub and the console replaced by mocks. The bag, the formation, the tables and
 * the game context are shared objects that outlive a test, so each test begins by loading tables,
 * role, bag and formation anew, in that order, because records look up their table rows and slots
 * look up the bag's heroes. Records then go in as a login reply or a push would bring them, and
 * the tests check lists, counts and often object identity.
 */
import { afterAll, beforeEach, describe, expect, test, vi } from 'vitest';
import type { loginBack, syncItemInfo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import gameRoleDataManager from './gameRoleDataManager';
import modelData from './modelData';
import packageData from './packageData';
import RoleVo from './player/RoleVo';
import type { TablesRecord } from './rows';
import stanceData from './stanceData';
import type HeroVo from './vo/HeroVo';

/**
 * The useEffect of 200 sends item 20002 to the fragments, while 20001 goes to the ordinary items.
 * Ids missing here, such as 29001 or hero 13, serve as things that the tables lack.
 */
const tables = {
  Items: {
    20001: { id: 20001, useEffect: 1, validity: 0 },
    20002: { id: 20002, useEffect: 200 },
  },
  Generals: { 11: { id: 11, name: '甲', star: 5, face: 'jia' }, 12: { id: 12, name: '乙', star: 5 } },
  Equipments: { 301: { id: 301, star: 4, type: 1 } },
  Runes: { 81: { id: 81, star: 4, attribute: '10025' } },
  Magics: { 86: { id: 86, type: 1, level: 1 } },
};
const syncPlayerAttr = vi.fn();
const { roleVo } = gameRoleDataManager;

/** A login reply with some of its lists. */
const login = (lists: object) => lists as Partial<loginBack>;
const sync = (changes: object) => packageData.syncPileInfo(changes as Partial<syncItemInfo>);

beforeEach(() => {
  // addData keeps the very object it is given, so a clone gives each test rows that no earlier one
  // has touched.
  modelData.addData(structuredClone(tables) as unknown as TablesRecord);
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), { money: 700, syncPlayerAttr });
  // With no backpackList the set of kept ids is empty, so both item lists lose whatever the test
  // before left in them.
  packageData.matchLogin({});
  stanceData.initStanceList();
  stanceData.initAideHeroVoList();
});
afterAll(() => {
  gameRoleDataManager.roleVo = roleVo;
  gameContext.mainCity = undefined;
});

describe('the bag', () => {
  test('takes changes in place and drops what is gone, whichever list holds it', () => {
    packageData.initItemList([
      { itemId: 20001, num: 5 },
      { itemId: 20002, num: 9 },
    ]);
    packageData.initEquipList([{ id: 1, equipmentId: 301, level: 1 }]);
    const equip = packageData.findEquipVoById(1)!;
    // Fragments are not counted here: 20002 is owned nine times but gives 0, and its 9 shows up in
    // getGadListCount. The 700 for id 10001 comes from the role's money, not from an item.
    expect([packageData.getItemNumByXmlId(20001), packageData.getItemNumByXmlId(20002)]).toEqual([5, 0]);
    expect([packageData.getItemNumByXmlId(10001), packageData.getGadListCount()]).toEqual([700, 9]);

    const propList = [{ itemId: 10001, num: 1 }];
    // A count of 0 leaves the item in its list; only delList removes it. Type 99 has no handler
    // and is passed over. The deletion has id 0, so its itemId is used, and 20002 is then found
    // among the fragments.
    sync({
      changeList: [
        { type: 3, id: 1, equipmentId: 301, level: 8 },
        { type: 2, itemId: 20001, num: 0 },
        { type: 5, id: 2, xmlId: 81, num: 1 },
        { type: 99, id: 2 },
      ],
      delList: [{ type: 2, id: 0, itemId: 20002 }],
      propList,
    });
    expect(packageData.equipList).toEqual([equip]);
    expect([equip.LV, packageData.getRuneVoById(2)?.num]).toEqual([8, 1]);
    expect([packageData.itemList.length, packageData.getGadListCount()]).toEqual([1, 0]);
    expect(syncPlayerAttr).toHaveBeenLastCalledWith(propList);
  });

  test('leaves out what the tables lack, and says so once', () => {
    const error = vi.spyOn(console, 'error').mockImplementation(() => {});
    const unknown = { backpackList: [{ itemId: 29001 }], runeList: [{ id: 1, xmlId: 29002 }] };
    packageData.matchLogin(login(unknown));
    packageData.matchLogin(login(unknown));
    expect([packageData.itemList, packageData.runeList]).toEqual([[], []]);
    // Two unknown ids over two logins give two errors, not four.
    expect(error).toHaveBeenCalledTimes(2);
    error.mockRestore();
  });

  test('comes out of a second login with the same objects', () => {
    const first = login({
      backpackList: [{ itemId: 20001, num: 5 }],
      generalList: [
        { id: 1, generalXmlId: 11 },
        { id: 2, generalXmlId: 12 },
      ],
    });
    packageData.matchLogin(first);
    const hero = packageData.findGeneralVoById(2)!;
    const { generalList } = packageData;
    packageData.matchLogin(login({ generalList: [{ id: 2, generalXmlId: 12, level: 30 }] }));
    // The list must stay the same array too, since the bag took its reference to it once, when it
    // was built.
    expect(packageData.generalList).toBe(generalList);
    expect([generalList, hero.LV, packageData.itemList]).toEqual([[hero], 30, []]);
  });

  test('keeps up with a thing that has become another; one that the tables lack stays as it was', () => {
    const error = vi.spyOn(console, 'error').mockImplementation(() => {});
    packageData.matchLogin(login({ generalList: [{ id: 1, generalXmlId: 11 }] }));
    const hero = packageData.findGeneralVoById(1)!;
    sync({ changeList: [{ type: 4, id: 1, generalXmlId: 12, level: 3 }] });
    expect([hero.xmlInfo.name, hero.srcId, hero.LV]).toEqual(['乙', 12, 3]);
    // Hero 13 has no row, so the whole record is dropped: the level stays 3 as well as the name.
    sync({ changeList: [{ type: 4, id: 1, generalXmlId: 13, level: 4 }] });
    expect([hero.xmlInfo.name, hero.LV]).toEqual(['乙', 3]);
    error.mockRestore();
  });

  test('looks at the dots of the city that are not lit yet', () => {
    const city = { refreshGeneralRed: vi.fn(), refreshCompoundRed: vi.fn(), refreshBagRed: vi.fn() };
    gameContext.mainCity = {
      ...city,
      red_compound: { active: true },
    } as unknown as typeof gameContext.mainCity;
    sync({ changeList: [{ type: 5, id: 2, xmlId: 81, num: 1 }] });
    expect(city.refreshGeneralRed).not.toHaveBeenCalled();
    // Hero 7 is not owned, yet the refresh runs, because it goes by the type of the change and not
    // by its outcome. The compound dot is already lit and so is skipped, and an item with count 0
    // returns before the bag's dot.
    sync({ delList: [{ type: 4, id: 7 }], changeList: [{ type: 2, itemId: 20001, num: 0 }] });
    expect(city.refreshGeneralRed).toHaveBeenCalledTimes(1);
    expect([city.refreshCompoundRed.mock.calls.length, city.refreshBagRed.mock.calls.length]).toEqual([0, 0]);
    gameContext.mainCity = undefined;
  });

  test('takes used fragments out', () => {
    packageData.initItemList([{ itemId: 20002, num: 9 }]);
    packageData.reduceGadItem(20002, 4);
    expect(packageData.getGadListCount()).toBe(5);
    // 5 - 40 falls below zero, which removes the fragment instead of keeping a negative count.
    packageData.reduceGadItem(20002, 40);
    expect(packageData.gadList).toEqual([]);
  });
});

describe('the formation', () => {
  // Runs after the outer beforeEach, so this login meets an emptied bag. The heroes must be there
  // before the slots that name them.
  beforeEach(() => {
    packageData.matchLogin(
      login({
        generalList: [
          { id: 1, generalXmlId: 11, reincarnateLevel: 4, intensifyLevel: 2 },
          { id: 2, generalXmlId: 12 },
        ],
        magicList: [{ id: 5, xmlId: 86, num: 1, status: 1 }],
      }),
    );
    stanceData.initStanceList([
      { location: 0, generalId: 2, equipment: [0, 7], magic: [0, 5, 0, 0] },
      { location: 1, generalId: 1, equipment: [8], relic: 3 },
      { location: 2 },
    ]);
  });

  test('resolves its ids through the bag', () => {
    // Empty sockets stay as 0, so each magic keeps its position.
    expect(stanceData.getFirstStanceVo()?.magic).toEqual([0, packageData.findMagicById(5), 0, 0]);
    expect([stanceData.getMyVsFace(), stanceData.getReliceOwner(3), stanceData.getMagicWeaOwner(3)]).toEqual([
      'Face/jia',
      '甲',
      undefined,
    ]);
    expect([stanceData.isDevil(11, 1), stanceData.isDevil(11, 2), stanceData.isDevil(12, 1)]).toEqual([
      true,
      false,
      false,
    ]);
    // The 0 belongs to slot 0, whose hero has neither level; the 42 to slot 1, whose hero has
    // reincarnateLevel 4 and intensifyLevel 2. Slot 2 has no hero and adds no entry.
    expect(stanceData.getUpInsLvList()).toEqual([0, 42]);
    expect(stanceData.buildTeamVo(2).battleHeroList[0]?.heroVo).toBe(packageData.findGeneralVoById(2));
  });

  test('knows who wears what, and can take it off', () => {
    // Id 0 fills an empty socket in slot 0 but must not count as worn by its hero.
    expect([7, 8, 9, 0].map(id => stanceData.getWearInfoByEquipId(id))).toEqual([2, 1, false, false]);
    // The order matters: the first call names the wearer, hero 2, and takes the magic off, so the
    // second finds nobody.
    expect([stanceData.getWearInfoByMagicId(5, true), stanceData.getWearInfoByMagicId(5)]).toEqual([
      2,
      false,
    ]);
  });

  test('changes in place with the pushed slots; a second record of a slot is refused', () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    const slot = stanceData.getstanceBylocation(2);
    stanceData.addHeroData({ location: 2, generalId: 9 });
    expect([slot?.generalId, warn.mock.calls.length]).toEqual([0, 1]);
    stanceData.updateInfo([{ location: 0 }, { location: 1, generalId: 1 }, { location: 2, generalId: 2 }]);
    expect([stanceData.getLocationByGeneralId(2), stanceData.getstanceBylocation(2)]).toEqual([2, slot]);
    // 0 marks a slot without a hero, so asking for it must not match the slot that the push has
    // just emptied.
    expect([stanceData.getLocationByGeneralId(0), stanceData.WhetherFightOrBattle(0)]).toEqual([
      undefined,
      [],
    ]);
    warn.mockRestore();
  });

  test('places aides at their sites', () => {
    // The second argument is the site, counted from 0: heroes at 0 and 3 leave 0 in the two sites
    // between, and hero id 0 clears a site.
    stanceData.addAideData(1, 0);
    stanceData.addAideData(2, 3);
    const aide = (id: number) => packageData.findGeneralVoById(id) as HeroVo;
    expect(stanceData.aideHeroVoList).toEqual([aide(1), 0, 0, aide(2)]);
    stanceData.addAideData(0, 0);
    expect(stanceData.aideHeroVoList[0]).toBe(0);
  });
});
