/*
 * Runs the game's real connection and stores against a world started in the same process, and
 * checks that both sides hold the same after a command. A test signs in, sends commands with
 * send(), and compares held(), read from the stores, with there(), read from the world's record.
 * Stores and world are shared by the tests, so each goes on from what earlier ones left. The
 * messages set off through control('push') are another matter: they tell the game invented values,
 * and the tests look for them in the stores.
 */
import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest';
import WebSocket from 'ws';
import attrData from '~/data/attr/AttrData';
import ConnectType from '~/data/enums/ConnectType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { infoOf } from '~/data/itemKinds';
import { offers, type Place, type Sockets, type WearRequest } from '~/data/kit/socket';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import consumeData from '~/data/player/ConsumeData';
import playerTitleData from '~/data/player/PlayerTitleData';
import summonVo from '~/data/player/SummonVo';
import * as sockets from '~/data/sockets';
import stanceData from '~/data/stanceData';
import { useStores } from '~/data/stores';
import assistantData from '~/data/stores/AssistantData';
import activeData from '~/data/stores/activeData';
import fightBeastData from '~/data/stores/fightBeastData';
import heroContractData from '~/data/stores/heroContractData';
import lawMasterData from '~/data/stores/LawMasterData';
import summonData from '~/data/stores/SummonData';
import taskData from '~/data/stores/TaskData';
import { Component, Node } from '~/engine';
import talentTreeData from '~/gear/TalentTreeData';
import type { CommandName } from '~/net/cmdConfig';
import type { loginBack } from '~/net/messages.generated';
import netEngine from '~/net/netEngine';
import type { Reply } from '~/net/SendData';
import serviceProxy from '~/net/serviceProxy';
import { startWorld } from './main';
import { HOME } from './servers';
import { range } from './tables/kit';
import { exchange } from './testing';
import { giveOne, type Piece, rowOf } from './things';

/** The game's own connection and stores against the world. */

const modules: Record<string, object> = {
  AssistantData: assistantData,
  ConsumeData: consumeData,
  LawMasterData: lawMasterData,
  PlayerTitleData: playerTitleData,
  SummonData: summonData,
  SummonVo: summonVo,
  TalentTreeData: talentTreeData,
  TaskData: taskData,
  activeData,
  fightBeastData,
  heroContractData,
  packageData,
  stanceData,
};
/**
 * Kept so that afterAll can put it back: modelData is one object for everybody who imports it.
 */
const tables = modelData.data;
let world: Awaited<ReturnType<typeof startWorld>>;

beforeAll(async () => {
  // The game's connection uses the global WebSocket, so the class from ws takes that name for
  // these tests.
  vi.stubGlobal('WebSocket', WebSocket);
  vi.spyOn(console, 'info').mockImplementation(() => {});
  // Stores are looked up by name; one that is not listed in modules comes out as undefined.
  useStores(name => modules[name]);
  // Port 0 lets the system pick a free one, and world.port tells which.
  world = await startWorld({ port: 0, file: '' });
});
afterAll(async () => {
  netEngine.close();
  await world.close();
  useStores();
  modelData.data = tables;
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

/**
 * Changes the login for a secret, opens the line and logs in with it. The reply is handed back
 * unused, as callers treat it differently: signIn() fills the stores from scratch, while the test
 * of a broken line passes it to refreshTimeData.
 */
async function connect(login: string): Promise<Reply<loginBack>> {
  const secret = await exchange(world.port, login);
  netEngine.init(ConnectType.webSocket, `ws://127.0.0.1:${world.port}/websocket`);
  await new Promise<void>(resolve => netEngine.connect(resolve));
  return new Promise(resolve => serviceProxy.login({ secret, serverId: HOME }, resolve));
}

/**
 * Puts in the player first and then what he owns. The magic training has a request of its own,
 * awaited so that no test begins before it is there.
 */
async function signIn(login: string): Promise<void> {
  const reply = await connect(login);
  gameRoleDataManager.initUser(reply);
  gameRoleDataManager.initUserData(reply);
  await new Promise<void>(resolve => summonData.refreshMagicTrainData(resolve));
}

/** Sends a command as the game does. */
const send = ([command, body]: WearRequest | [CommandName, object]) =>
  new Promise<number>(resolve => {
    const proxy = serviceProxy as unknown as Record<
      string,
      (body: object, then: (reply: Reply) => void) => void
    >;
    // Settles with the result alone, 1 for success. It never rejects, so a reply that doesn't come
    // shows as a timeout of the test.
    proxy[command](body, ({ head }) => resolve(head.result));
  });

/**
 * Without a body JSON.stringify gives undefined, and fetch then sends none.
 */
const control = (path: string, body?: object) =>
  fetch(`http://127.0.0.1:${world.port}/control/${path}`, { method: 'POST', body: JSON.stringify(body) });

/**
 * Gives the world's live record, not a copy: a value to compare with later, such as capacity, must
 * be taken out before the command is sent.
 */
const me = () => world.world.state.players[gameRoleDataManager.roleVo.userId!];
/**
 * Both sides are sorted by the first column, so that a different order of the same pieces doesn't
 * count as a difference.
 */
const byId = (a: number[], b: number[]) => a[0] - b[0];

/** What the game holds of the player, and the same of the world's record. */
const held = () => ({
  power: gameRoleDataManager.roleVo.capacity,
  counted: attrData.getCountPower(attrData.buildTeamVo()),
  money: [gameRoleDataManager.roleVo.money, gameRoleDataManager.roleVo.gold],
  items: [...packageData.itemList, ...packageData.gadList].map(({ xmlId, num }) => [xmlId, num]).sort(byId),
  heroes: packageData.generalList.map(({ id, LV, num, status }) => [id, LV, num, status]).sort(byId),
  equips: packageData.equipList.map(({ id, LV, num, status }) => [id, LV, num, status]).sort(byId),
  gear: (['runeList', 'gemList', 'relicList', 'magicList', 'magicWeaponList'] as const).map(list =>
    packageData[list].map(({ id, num, status }) => [id, num, status]).sort(byId),
  ),
  slots: stanceData.stanceList.map(slot => [
    slot.generalId,
    slot.equipment,
    slot.gem,
    slot.rune,
    slot.magic.map(magic => (magic ? magic.id : 0)),
    slot.relice,
    slot.magicWeapon,
    slot.friendList,
  ]),
  aides: stanceData.aideHeroVoList.map(aide => (typeof aide === 'object' ? aide.id : aide)),
  assistants: assistantData.helpBattleGeneralId,
});
/**
 * Has to keep the shape of held(), which the return type enforces. The one capacity stands for
 * both power and counted: the number the game was told and the one it reckons from its own stores
 * must both agree with it.
 */
const there = (): ReturnType<typeof held> => {
  const { capacity, coins, diamond, ...lists } = me();
  return {
    power: capacity,
    counted: capacity,
    money: [coins, diamond],
    items: lists.backpackList.map(({ itemId, num }) => [itemId, num]).sort(byId),
    heroes: lists.generalList.map(({ id, level, num, status }) => [id, level, num, status]).sort(byId),
    equips: lists.equipmentList.map(({ id, level, num, status }) => [id, level, num, status]).sort(byId),
    gear: (['runeList', 'gemList', 'relicList', 'magicList', 'magicWeaponList'] as const).map(list =>
      lists[list].map(({ id, num, status }) => [id, num, status]).sort(byId),
    ),
    slots: lists.stanceList.map(slot => [
      slot.generalId,
      slot.equipment,
      slot.gem,
      slot.rune,
      slot.magic,
      slot.relic,
      slot.magicWeapon,
      slot.battlePartner,
    ]),
    aides: lists.aideHeroIdList,
    assistants: lists.helpBattleGeneralId,
  };
};

/** One system of sockets, and a place to try it at. Some replies leave it to the panel to note the change. */
interface Worn {
  name: string;
  /**
   * Just the id of a piece matters to the test, so sockets of all kinds are brought to this one
   * type.
   */
  system: Sockets<{ id: number }>;
  place: Place;
  note?: (place: Place, id: number) => void;
  /** Heroes and equipment are only exchanged. */
  stays?: boolean;
}
/**
 * What is given in more is spread last, so a row can replace the place, as the heroes do with
 * location 4, or add note and stays.
 */
const worn = <Piece extends { id: number }>(
  name: string,
  system: Sockets<Piece>,
  position = 0,
  more: Partial<Worn> = {},
): Worn => ({
  name,
  system: system as unknown as Sockets<{ id: number }>,
  place: { location: 0, position },
  ...more,
});

describe('a player who has everything', () => {
  beforeAll(() => signIn('max'));

  it.each([
    worn('heroes', sockets.heroSockets, 0, { place: { location: 4, position: 0 }, stays: true }),
    worn('equipment', sockets.equipSockets, 2, { stays: true }),
    worn('gems', sockets.gemSockets, 1),
    worn('runes', sockets.runeSockets, 3),
    worn('magic', sockets.magicSockets, 2),
    worn('a relic', sockets.relicSockets),
    worn('a magic weapon', sockets.magicWeaponSockets),
    worn('aides', sockets.aideSockets, 1, {
      note: ({ position }, id) => stanceData.addAideData(id, position),
    }),
    worn('assistants', sockets.assistantSockets, 4, {
      note: ({ position }, id) => {
        assistantData.helpBattleGeneralId[position] = id;
      },
    }),
  ])('changes $name and holds what the world holds', async ({ system, place, note, stays }) => {
    // Both sides must agree beforehand, or an older difference would be blamed on this change.
    expect(held()).toEqual(there());
    // An id of 0 stands for an empty place, in the request as in the check. note has to run before
    // the comparisons, which read the stores it fills.
    const wear = async (id: number) => {
      expect(await send(system.request(place, id))).toBe(1);
      note?.(place, id);
      expect(system.worn(place)?.id ?? 0).toBe(id);
      expect(held()).toEqual(there());
    };
    const before = system.worn(place)!.id;
    // Asked anew each time, as the worn piece changes in between. That piece is left out, since
    // putting it on again would change nothing.
    const others = () => offers(system, place).filter(piece => piece.id !== system.worn(place)?.id);
    await wear(others().at(-1)!.id);
    if (!stays) await wear(0);
    // The first piece goes back, so that the player is left as he was found.
    await wear(before);

    // The line breaks between a command and its pushes
    world.world.lines.get(me().userId)!.silent = ['all'];
    // Not awaited: on a silent line the reply can't be counted on.
    void send(system.request(place, others().at(-1)!.id));
    // Once the two differ, the world has carried out the command and the game has not heard of it.
    // Connecting earlier could leave nothing to catch up on.
    await vi.waitFor(() => expect(held()).not.toEqual(there()));
    // After a break the stores are refreshed, not built anew, and the new login reply has to bring
    // them level with the world.
    gameRoleDataManager.refreshTimeData(await connect('max'));
    expect(held()).toEqual(there());
  });

  /** Untrained pieces that a step uses up; of a stack the same id as often as needed. */
  const spares = (list: Piece[], fits: (xmlId: number) => boolean, num = 1) =>
    list
      .flatMap(piece =>
        !piece.status && piece.level === 1 && fits(rowOf(piece)) ? Array(piece.num).fill(piece.id) : [],
      )
      .slice(0, num);

  it('is as strong after each step of growth, or back, as the world says', async () => {
    // The ids are copied out first, as giveOne changes the player's things while the loop runs.
    // Each item gets a million, so that no step fails for want of means.
    const items = me().backpackList.map(({ itemId }) => itemId);
    world.world.edit(me().userId, player => {
      for (const id of [...items, 51_022]) giveOne(player, id, 1_000_000);
    });
    const [slot] = me().stanceList;
    const hero = slot.generalId;
    const [id] = slot.equipment;
    const [rune] = slot.rune;
    const star7 = (xmlId: number) => infoOf(xmlId)?.star === 7;
    const kind = (one: number) => rowOf(me().equipmentList.find(piece => piece.id === one)!);
    // The whole table is built before the first command. spares() therefore picks from the
    // untouched record, and two steps must not count on the same single piece. Growth comes first,
    // as the steps marked true take back what it brought.
    const steps: [CommandName, object, isBack?: boolean][] = [
      ['generalLevelUp', { id: hero, level: 5 }],
      ['generalIntensify', { id: hero, id2: 20_104 }],
      ['generalAwaken', { id: hero, costIds: spares(me().generalList, xmlId => xmlId === 22, 2) }],
      ['generalSkillLevelUp', { id: hero, skillLocation: 1 }],
      ['generalSkillLevelUp', { id: hero, skillLocation: -1 }],
      ['troopEquipLevelUp', { id: hero }],
      ['generalShieldLevelUp', { id: hero, type: 1 }],
      ['levelUpStarForceBead', { generalId: hero, location: 0 }],
      ['equipmentLvUpSend', { ids: [id], nums: [5] }],
      ['intensifyEquipmentSend', { id, consumeId: spares(me().equipmentList, star7)[0] }],
      ['equipBreach', { id, costIds: spares(me().equipmentList, xmlId => xmlId === kind(id)) }],
      ['equipEnchantment', { id }],
      ['runeEnhance', { id: rune, costIds: spares(me().runeList, star7, 2) }],
      ['runeEnchantment', { id: rune }],
      ['relicLevelUp', { id: slot.relic, level: 5 }],
      ['relicEnhance', { id: slot.relic }],
      ['levelUpMagicWeapon', { id: slot.magicWeapon }],
      ['gemSoulLevelUp', { stanceLocation: 0, gemSoulLocation: 0 }],
      ['deedLevelUp', { xmlId: 51_001 }],
      ['deedEnhance', { id: 51_022 }],
      ['generalDegeneration', { id: hero }, true],
      ['generalAwakenReturn', { id: hero }, true],
      ['intensifyEquipmentBackSend', { id }, true],
      ['equipBreachReturn', { id }, true],
      ['relicEnhanceReturn', { id: slot.relic }, true],
      ['relicLevelUpReturn', { id: slot.relic }, true],
      ['levelDownMagicWeapon', { id: slot.magicWeapon }, true],
      ['generalRebirth', { id: hero }, true],
    ];
    for (const [command, body, isBack] of steps) {
      const { capacity } = me();
      expect(await send([command, body]), command).toBe(1);
      // Math.sign gives 0 when nothing changed, so a step without effect fails just like one in
      // the wrong direction. The command as second argument tells which row it was.
      expect(Math.sign(me().capacity - capacity), command).toBe(isBack ? -1 : 1);
      expect(held(), command).toEqual(there());
    }
  });

  it('raises talents', async () => {
    const { capacity } = me();
    const panel = new Node('tree').addComponent(Component);
    // The promise is kept when requestByType calls its third argument; a bare component on a new
    // node serves as the panel it takes.
    await new Promise<void>(done => talentTreeData.requestByType(2, 101, done, () => {}, panel));
    expect(talentTreeData.findTalentVoById(101)?.level).toBe(51);
    expect(me().capacity).toBeGreaterThan(capacity);
    expect(held()).toEqual(there());
  });

  it('takes many steps at once as far as the means go, and pays for just those', async () => {
    // Sets the coins instead of adding to them, so 3_000_000 less what is left afterwards is the
    // price paid.
    await control('money?login=max&id=10001&num=3000000');
    const hero = packageData.findGeneralVoById(me().stanceList[1].generalId)!;
    // The old levels are needed for the bill below. This relies on the store getting a new array
    // with the reply: one changed in place would show no raise, and the bill would be empty.
    const { troopEquipLevel: before } = hero;
    const supplies = packageData.getItemNumByXmlId(20_116);
    expect(await send(['troopEquipLevelUp', { id: hero.id, equipIndex: 100 }])).toBe(1);
    // Reckons the bill from the tables: a place raised from 3 to 5 costs what the rows of levels 4
    // and 5 ask, and an unchanged place nothing. The cost texts are joined with commas and read as
    // one list.
    const paid = before.flatMap((from, place) =>
      readItems(
        range(from + 1, hero.troopEquipLevel[place])
          .map(level => modelData.getEmblemLevelsByLevel(level)!.cost)
          .join(),
      ),
    );
    const sum = (item: number) => paid.reduce((total, { id, num }) => (id === item ? total + num : total), 0);
    expect(supplies - packageData.getItemNumByXmlId(20_116)).toBe(sum(20_116));
    expect(3_000_000 - me().coins).toBe(sum(10_001));
    // Without this line a command that raised nothing would pass, as 0 equals 0.
    expect(sum(20_116)).toBeGreaterThan(0);
  });

  // The last entry of a row is a function, since the list of trained pieces is asked for again
  // once the piece is new.
  it.each([
    ['equipment', 3, () => packageData.listEquipIsBase()],
    ['a hero', 4, () => packageData.listHeroIsBase()],
    ['a magic weapon', 13, () => packageData.getMagicWeaponListJJ()],
    ['a rune', 5, () => packageData.runeList.filter(rune => !rune.status && rune.enhanceLevel)],
  ])('makes %s new again, and gives back what it had cost', async (_, type, trained) => {
    const [{ id }] = trained();
    // Kinds of pieces may give back different things, so coins, experience and an item are added
    // up, and the sum has to grow.
    const coins = me().coins + me().generalExp + packageData.getItemNumByXmlId(20_233);
    expect(await send(['rebirth', { type, id }])).toBe(1);
    expect(me().coins + me().generalExp + packageData.getItemNumByXmlId(20_233)).toBeGreaterThan(coins);
    expect(trained().map(piece => piece.id)).not.toContain(id);
    expect(held()).toEqual(there());
    expect(await send(['rebirth', { type, id }])).toBe(-2);
  });

  it('sets stones into the formation, two of a title', async () => {
    expect(lawMasterData.getStoneLimitLevel()).toMatchObject({ id: 9 });
    const [stone] = lawMasterData.replaceableStoneList(3, true);
    // The title of this stone has its two already, so one more is refused with -3 below, even at
    // another place.
    const full = lawMasterData.getStoneList(true).find(({ xmlInfo }) => xmlInfo.title === '命中')!;
    expect(await send(['equipMatrixStone', { formation: 3, id: stone.id }])).toBe(1);
    // The test notes the change itself, like note in the rows above, before the stores are
    // compared.
    lawMasterData.equipMatrixStone[3] = stone.id;
    expect(held()).toEqual(there());
    expect(await send(['equipMatrixStone', { formation: 4, id: full.id }])).toBe(-3);
  });

  /** The developer's switch sends a message; it reaches the store that keeps what it tells. */
  const role = () => gameRoleDataManager.roleVo;
  // A row gives the message, its body, where to look and what to find there. Rows run in order on
  // the same stores: stone 99_999 is added by one and taken away by the next. Since values such as
  // a power of 5 are told to the game alone, tests that compare held() with there() belong before
  // these.
  it.each<[name: CommandName, body: object, kept: () => unknown, value: unknown]>([
    ['syncPlayerLog', { playerLog: { arenaRank: 7 } }, () => summonVo.arenaRank, 7],
    ['syncPlayerInfo', { level: 181, power: 5, vipLv: 3 }, () => [role().level, role().capacity], [181, 5]],
    [
      'syncStanceInfo',
      { stanceInfo: [{ location: 2, formation: 7 }] },
      () => stanceData.stanceList.map(slot => slot.formation)[2],
      7,
    ],
    [
      'syncItemInfo',
      { changeList: [{ type: 2, itemId: 20016, num: 5 }], propList: [{ itemId: 10005, num: 6 }] },
      () => [packageData.getItemNumByXmlId(20016), role().feats],
      [5, 6],
    ],
    [
      'syncItemInfo',
      { changeList: [{ type: 7, xmlId: 51001, level: 3, num: 4 }] },
      () => heroContractData.heroContractList.dic.get(51001)?.num,
      4,
    ],
    [
      'syncItemInfo',
      { changeList: [{ type: 10, id: 99_999, xmlId: 65_101, num: 4 }] },
      () => lawMasterData.findStoneVoById(99_999)?.num,
      4,
    ],
    [
      'syncItemInfo',
      { delList: [{ type: 10, id: 99_999 }] },
      () => lawMasterData.findStoneVoById(99_999),
      undefined,
    ],
    [
      'syncTriggerTask',
      { type: 0, taskList: [{ taskId: 2001, curValue: 3 }] },
      () => taskData.taskList.find(({ taskId }) => taskId === 2001)?.curValue,
      3,
    ],
    [
      'updateTaskInfo',
      { taskVo: { taskId: 2002, status: 1 } },
      () => taskData.taskList.find(({ taskId }) => taskId === 2002)?.status,
      1,
    ],
    [
      'updateTimeLimitTask',
      { taskVo: [{ taskId: 1 }] },
      () => taskData.timeLimitTaskList.map(task => task.taskId),
      [1],
    ],
    ['updateConsumeActivity', { consumeSum: 9 }, () => consumeData.total, 9],
    ['updateActiviytConfigInfo', { type: 77 }, () => activeData.judgeActiveOnByType(77), true],
    [
      'updateZeroMoneyBuy',
      { zeroMoneyBuyCityId: 12 },
      () => activeData.serverData,
      { zeroMoneyBuyCityId: 12 },
    ],
    ['updateFlySky', { flySkyRewardId: 8 }, () => role().flySkyRewardId, 8],
    ['updateVipSupply', { vipSupplyRewardId: 9 }, () => role().vipSupplyRewardId, 9],
    [
      'updatePlayerTitle',
      { playerTitle: 2, playerTitles: [{ xmlId: 2 }] },
      () => [role().playerTitle, playerTitleData.PlayerTitleList.map(({ id }) => id)],
      [2, [2]],
    ],
    ['updategetTitleGift', { id: 3, endTime: 50 }, () => playerTitleData.KingWelfareEndTime, 50],
  ])('hears of %s %o', async (name, body, kept, value) => {
    await control(`push?login=max&name=${name}`, body);
    // The answer to control() can be there before the message has reached the stores, hence the
    // wait. Objects and arrays need only contain the expected entries, while plain values and
    // undefined must match exactly.
    await vi.waitFor(() =>
      expect(kept()).toEqual(value && typeof value === 'object' ? expect.objectContaining(value) : value),
    );
  });
});

describe('a player halfway', () => {
  // Signs in over the same stores, which now change to another player, and me() with them.
  beforeAll(() => signIn('mid'));

  it('is as strong after each step of growth as the world says', async () => {
    const [{ generalId, equipment, relic, rune }] = me().stanceList;
    // Runes with a status are left out, so that the worn rune to be raised is not among those it
    // uses up.
    const consumeRuneIds = me().runeList.flatMap(({ id, status }) => (status ? [] : id));
    const steps: [CommandName, object][] = [
      ['generalLevelUp', { id: generalId, level: 2 }],
      ['equipmentLvUpSend', { ids: equipment, nums: equipment.map(() => 1) }],
      ['relicLevelUp', { id: relic, level: 1 }],
      ['runeLevelUp', { id: rune[0], consumeRuneIds }],
    ];
    // The means are handed out after the steps are listed but before the first is sent, as the
    // steps have to be paid for.
    for (const id of [10001, 20110]) await control(`money?login=mid&id=${id}&num=9000000`);
    for (const step of steps) {
      const { capacity } = me();
      expect(await send(step), step[0]).toBe(1);
      expect(me().capacity, step[0]).toBeGreaterThan(capacity);
      expect(held()).toEqual(there());
    }
  });
});
