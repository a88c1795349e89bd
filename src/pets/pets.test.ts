/*
 * Checks the stores behind pets, lineups, group shop and daily gifts against a few small tables,
 * without opening a panel. Before each test the tables, the role, the bag, the dragon balls and
 * the heroes are set anew, since all these stores are shared. Tests then feed in answers as the
 * server would send them and read the lists, dots and offers that follow.
 */
import { afterAll, beforeEach, describe, expect, test } from 'vitest';
import config from '~/boot/config';
import { dragonBalls, heroes } from '~/data/bag/stores';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import RoleVo from '~/data/player/RoleVo';
import type { TablesRecord } from '~/data/rows';
import activeData from '~/data/stores/activeData';
import fightBeastData from '~/data/stores/fightBeastData';
import summonData from '~/data/stores/SummonData';
import type { getActivityGrouponInfoBack, getTotalRechargeActivityInfoBack } from '~/net/messages.generated';

/**
 * Kept from before the tests, so that afterAll can put it back.
 */
const { roleVo } = gameRoleDataManager;
const keyed = <Row extends { id: number }>(...rows: Row[]) =>
  Object.fromEntries(rows.map(row => [row.id, row]));
const pet = (id: number, typeId: number, evoLevel: number, star: number) => ({
  id,
  typeId,
  evoLevel,
  star,
  fragmentId: 20000 + typeId,
  needNum: 10,
});
/**
 * Just the rows and fields that these tests need. Pets 1 and 101 share typeId 1 and are two stages
 * of one pet.
 */
const tables = {
  Pets: keyed(pet(1, 1, 0, 7), pet(2, 2, 0, 5), pet(3, 3, 0, 5), pet(101, 1, 1, 8)),
  PetLevels: keyed(
    { id: 1, star: 5, level: 2, levelUpExp: 100 },
    { id: 2, star: 5, level: 3, levelUpExp: 200 },
    { id: 3, star: 5, level: 4, levelUpExp: 0 },
  ),
  PetIntensifys: keyed({ id: 1, petId: 2, intensifyLevel: 1, cost: '20002_5,10001_300' }),
  PetPartners: keyed({ id: 1, partner: [1, 2] }),
  Items: keyed({ id: 20001 }, { id: 20002 }, { id: 20090, type: 2, useEffect: 6, usePara: '50' }),
  DragonBallLocations: keyed(
    { id: 1, needStar: 5, needEnhanceLv: 0 },
    { id: 2, needStar: 5, needEnhanceLv: 3 },
  ),
  DragonBalls: keyed({ id: 91, type: 1, star: 3 }, { id: 92, type: 2, star: 3 }),
  TeamRecommends: keyed({ id: 1, generalId: '11,12,13,14,15' }),
  Generals: keyed({ id: 12, star: 5 }),
  ActivityGrouponBoxs: keyed({ id: 7, grouponId: 1, needTimes: 50 }, { id: 8, grouponId: 2, needTimes: 50 }),
  RechargeActivitys: keyed(
    { id: 1, type: 52, index: 3, times: 2 },
    { id: 2, type: 52, index: 3, times: 1 },
    { id: 3, type: 52, index: 4, times: 1 },
  ),
};
const own = (id: number) => fightBeastData.findPetVoById(id);
/**
 * Joins the flags into a string with a digit for each dot, so '01000' means that the second alone
 * is lit.
 */
const reds = (id: number) => fightBeastData.getRedListByPetVo(own(id)).map(Number).join('');

beforeEach(() => {
  modelData.addData({});
  fightBeastData.initpetList();
  // Each test gets its own copy of the rows, so what one changes can't reach the next.
  modelData.addData(structuredClone(tables) as unknown as TablesRecord);
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), { level: 30, petId: 3 });
  packageData.initItemList();
  dragonBalls.fill();
  heroes.fill();
});
afterAll(() => {
  gameRoleDataManager.roleVo = roleVo;
  packageData.initItemList();
  for (const store of [dragonBalls, heroes]) store.fill();
  activeData.initDataList([]);
});

describe('pets', () => {
  test('stand there owned or not, and stay the same objects through logins and evolution', () => {
    fightBeastData.initpetList([{ petId: 2, level: 4 }]);
    const [second, first] = fightBeastData.petList;
    // The owned pet comes first with its level; the others are there too, at level 0.
    expect(fightBeastData.petList.map(({ id, level }) => [id, level])).toEqual([
      [2, 4],
      [1, 0],
      [3, 0],
    ]);
    fightBeastData.updateInfo([{ petId: 1, level: 1, evoLevel: 1 }]);
    fightBeastData.initpetList([
      { petId: 1, level: 1, evoLevel: 1 },
      { petId: 2, level: 5 },
    ]);
    // The objects taken before are still the ones in the store. The evolved pet is found by 1 and
    // by 101, and has 101 as its petId.
    expect([own(2), second!.level, own(1), own(101), first!.petId]).toEqual([second, 5, first, first, 101]);
    expect([fightBeastData.getPetActivatedNum(), fightBeastData.petList.length]).toEqual([1, 3]);
  });

  test('are listed with the one that fights in front, then the activated, the plain before the rare', () => {
    fightBeastData.initpetList([
      { petId: 1, level: 1 },
      { petId: 3, level: 1 },
    ]);
    // Pet 3 fights by the role's petId, pet 1 is activated, pet 2 is neither.
    expect(fightBeastData.beastRank([...fightBeastData.petList]).map(({ id }) => id)).toEqual([3, 1, 2]);
    const viewed = { teamInfo: { petId: 2, petList: [] } };
    // The viewed team's petId wins over the role's. Of the two activated pets, 3 with star 5
    // precedes 1 with star 7.
    expect(fightBeastData.beastRank([...fightBeastData.petList], viewed).map(({ id }) => id)).toEqual([
      2, 3, 1,
    ]);
    expect(fightBeastData.battleModify(undefined, true, viewed)).toMatchObject({ countBattle: 1, total: 0 });
  });

  test('light their dots for what can be paid', () => {
    packageData.initItemList([{ itemId: 20001, num: 10 }]);
    fightBeastData.initpetList([{ petId: 2, level: 1, exp: 40 }]);
    // Ten fragments meet the needNum of pet 1, which isn't owned yet, and light its first dot.
    expect([reds(1), reds(2), reds(3)]).toEqual(['10000', '00000', '00000']);

    packageData.initItemList([
      { itemId: 20002, num: 5 },
      { itemId: 20090, num: 2 },
    ]);
    // Two items of 50 make 100, and with the 40 already there that covers the 100 for the next
    // level. The star stays dark: its 5 fragments are held, but not the 300 money.
    expect(reds(2)).toBe('01000');
    gameRoleDataManager.roleVo.money = 300;
    expect(reds(2)).toBe('01100');

    fightBeastData.updateInfo([{ petId: 1, level: 1 }]);
    // With pet 1 activated both partners are there, so the fifth dot lights on each of them until
    // the bond is in petPartnerIds.
    expect([reds(1), reds(2)]).toEqual(['00001', '01101']);
    gameRoleDataManager.roleVo.petPartnerIds = [1];
    expect(reds(1)).toBe('00000');
  });

  test('call for a dragon ball of another type while a place is open', () => {
    gameRoleDataManager.roleVo.openDays = 11;
    fightBeastData.initpetList([{ petId: 2, level: 1, intensifyLevel: 3, dragoBallList: [5] }]);
    dragonBalls.fill([
      { id: 5, xmlId: 91, status: 1 },
      { id: 6, xmlId: 91 },
    ]);
    // The free ball 6 has the same type as the worn ball 5, so it can't fill a second place.
    expect(reds(2)).toBe('00000');
    dragonBalls.add({ id: 7, xmlId: 92 });
    // Ball 7 has type 2 and lights the dot, which goes out once it is worn.
    expect(reds(2)).toBe('10000');
    own(2).dragoBallList = [5, 7];
    expect(reds(2)).toBe('00000');
  });

  // Starting from 40: 59 more make 99, one short of the 100 needed; 60 more make exactly 100, so
  // level 2 with 0 left; 500 more make 540, less 100 and 200, so level 3 with 240 left.
  test.each([
    [59, [99, 1]],
    [60, [0, 2]],
    [500, [240, 3]],
  ])('%i more experience', (added, expected) => {
    fightBeastData.initpetList([{ petId: 2, level: 1, exp: 40 }]);
    fightBeastData.returnLvAndExpByExp(own(2), added, ({ exp, level }) =>
      expect([exp, level]).toEqual(expected),
    );
    // The outcome goes to the callback, and the pet itself keeps its level.
    expect(own(2).level).toBe(1);
  });
});

test('the dot of the lineups calls for heroes owned, then for the whole lineup', () => {
  const lit = (singleLog: number[], rewardLog = 0) => {
    summonData.initData([{ teamId: 1, singleLog, rewardLog }]);
    // The dot is a stored value, so it must be worked out again after the new log is in.
    summonData.refreshRed();
    return summonData.accessWayRed;
  };
  expect(lit([])).toBe(false);
  heroes.fill([{ id: 1, generalXmlId: 12 }]);
  // Hero 12 is owned but not logged, then logged, then all five are logged with the reward open,
  // then the reward is logged too.
  expect([lit([]), lit([12]), lit([11, 12, 13, 14, 15]), lit([11, 12, 13, 14, 15], 1)]).toEqual([
    true,
    false,
    true,
    false,
  ]);
});

test('the group shop calls for boxes that the role has a part in', () => {
  const lit = (boxLog: string, myBuyTimes: number, AllBuyTimes = 50) => {
    summonData.initGroupShop({ boxLog, grouponList: [{ id: 1, myBuyTimes, AllBuyTimes }] });
    return summonData.setGroupShopRed();
  };
  // Box 7 needs 50 purchases by the group. It goes dark when already in the log, when the role
  // bought nothing, or at 49.
  expect([lit('', 1), lit('7', 1), lit('', 0), lit('', 1, 49)]).toEqual([true, false, false, false]);
  // An answer without any fields must count as an empty shop.
  summonData.initGroupShop({} as getActivityGrouponInfoBack);
  expect(summonData.setGroupShopRed()).toBe(false);
});

test('gifts of the day are offered until all are bought', () => {
  activeData.initDataList([{ type: 52, beginTime: 0, endTime: 0, param: 0 }]);
  const offered = (totalLog: string) => {
    summonData.initEverydayGifts({ dailyModelId: 3, totalLog } as getTotalRechargeActivityInfoBack);
    return summonData.judgeMianIcon();
  };
  // Model 3 has gift 1 twice and gift 2 once. '1_1|2_1' leaves one purchase of gift 1 open,
  // '1_2|2_1' leaves none.
  expect([offered(''), offered('1_1|2_1'), offered('1_2|2_1')]).toEqual([true, true, false]);
  // One level below the 30 set before each test, the gifts are not offered even with nothing
  // bought.
  gameRoleDataManager.roleVo.level = 29;
  expect([offered(''), config.isAudit]).toEqual([false, false]);
});
