import { configured } from '~/data/configured';
import { DAY, midnight } from '~/data/kit/days';
import { amountOf } from '~/data/kit/money';
import modelData from '~/data/modelData';
import { followInvestment } from '../commands/welfare';
import { monthOf } from '../events/altar';
import { offerLoopGift } from '../events/loopGifts';
import { openVipShop } from '../events/vipShop';
import { noVoyage, type Player } from '../player';
import { addEncounter } from '../shared/encounters';
import { countRun } from '../shared/runs';
import { giftsFor } from '../tables/GeneralKingGifts';
import { LIVENESS } from '../tables/kit';
import { Counts } from '../tables/Tasks';
import { openTasks } from '../tasks';
import { currencies, giveOne, type Kind, piecesOf, rowOf, single } from '../things';
import { wear } from '../wear';
import { climbArena, climbDungeons } from './ladders';
import { accompany, dress, gather, learn, post, rowsOf, setStones, study, tame, team } from './outfit';
import { train } from './training';

/** Counts that show whether numbers fit their places. */
const counts = [1, 12_345, 1_234_567_890];

const DIAMOND_PACK = 1;
const HOUR = 3600;

/** Everything that is kept in pieces. */
const gear = [
  'Equipments',
  'Runes',
  'Gems',
  'Relics',
  'Magics',
  'DragonBalls',
  'MagicWeapons',
  'MatrixStones',
];

/** What emblem fragments are used for, and the row of `Configs` that has the room for them. */
const FRAGMENT = 200;
const ROOM = 10_164;
const FOR_DROPS = 20;
const roomForFragments = (me: Player): number =>
  configured(ROOM) + (modelData.getVipItemByVipLv(me.vipLv)?.emblemBackpack ?? 0);

/** Lets a role have paid so much in the past, for the packs of diamonds that this buys once each. */
function charge(me: Player, money: number, vipLv: number): void {
  const total = amountOf(money);
  let left = total;
  const packs = modelData.getChargesByType(DIAMOND_PACK).filter(({ price }) => {
    if (price > left) return false;
    left -= price;
    return true;
  });
  Object.assign(me, { totalRecharge: total, vipLv });
  Object.assign(me.own.recharge, {
    first: 1,
    totalRecharge: total,
    // On every channel: the game may run on another one than the world
    rechargeLog: Object.values(modelData.getChargeData())
      .filter(({ buyType, price }) => buyType === DIAMOND_PACK && packs.some(pack => pack.price === price))
      .map(({ id }) => id)
      .join(','),
  });
}

/** The day so far: three of its tasks are done and claimed, one more is done, another is on its way. */
function spendDay(me: Player): void {
  const [stages, idle, heroes, treasure, strengthening] = me.taskList.filter(({ taskId }) => taskId > 2000);
  for (const task of [stages, heroes, idle]) {
    task.status = 2;
    me.troops += modelData.getTasksById(task.taskId)?.activityValue ?? 0;
  }
  Object.assign(treasure, { curValue: 2, status: 1 });
  strengthening.curValue = 3;
}

/** Magic weapons hold something: the first an orange attribute beside an empty place. A free one has grown, too. */
function wash(me: Player): void {
  const worn = me.magicWeaponList.filter(({ status }) => status);
  for (const [i, weapon] of worn.entries())
    weapon.magicWeaponPropAttr = i ? 'hpMax_R:3:5.2,crtRat:4:7.5' : 'phyAtk_R:5:9.6';
  const free = me.magicWeaponList.find(({ status }) => !status)!;
  Object.assign(single(me, 13, free.id)!, { level: 7, magicWeaponPropAttr: 'addDmg:2:3.1,evdRat:1:1.4' });
}

/** A spare hero and a spare piece have grown, and one stone was melted: to be made new, and to be broken. */
function outgrow(me: Player): void {
  const spare = (kind: Kind, id: number) =>
    single(me, kind, piecesOf(me, kind).find(piece => rowOf(piece) === id && !piece.status)!.id)!;
  const skillLevel = [1, 20, 15, 10, 1, 1];
  Object.assign(spare(4, 9), { level: 90, skillLevel, intensifyLevel: 6, shieldLv: 20 });
  Object.assign(spare(3, 30_701), { level: 80, enchantLevel: 4, breachLevel: 1 });
  Object.assign(spare(10, 65_108), { secondaryAttr1: 65_808 });
}

/** Lets a ship have left so many seconds ago. */
function sail(me: Player, quality: number, ago: number): void {
  const since = me.playerCreateTime - ago;
  me.own.voyage = { ...noVoyage, quality, since, until: since + HOUR, isOut: true, seen: since };
  countRun(me, 'voyage');
}

/** Lets events of exploring wait for a day. */
function explore(me: Player, events: number[]): void {
  me.own.finds = events.map(cid => ({
    id: ++me.own.lastId,
    cid,
    endTime: me.playerCreateTime + DAY,
    members: modelData.getlookforsByid(cid)?.eventType === 1 ? [me.userId] : [],
    called: 0,
  }));
}

/** Lets it be the so many-th day of an investment, and says what became of the days before. */
function invest(me: Player, day: number, log: string): void {
  me.own.invested = midnight(me.playerCreateTime, 1 - day);
  me.diamondInvestlog = log;
  followInvestment(me, me.playerCreateTime);
}

/** Lets so many days of the round be signed, today among them, and the first boxes be taken. */
function sign(me: Player, signInDays: number, boxes: number): void {
  const totalSighInRewardLog = [1007, 1014, 1021, 1028].slice(0, boxes);
  Object.assign(me.own.welfare, { signInToday: true, signInDays, totalSighInRewardLog });
}

/** How each sample account is made. */
export const recipes: Record<string, (me: Player) => void> = {
  /** Level 1, without a name, the story's battle still to come. */
  new(me) {
    Object.assign(me, { coins: 5000, diamond: 100, generalExp: 1000, new: true, firstBattle: 1 });
    // The third place is free for whoever is drawn first
    team(me, [1, 2]);
    openTasks(me, 1001);
  },

  /** In the middle of being shown around. */
  guide(me) {
    Object.assign(me, { userName: '小向导', level: 34, title: 3 });
    Object.assign(me, { coins: 200_000, diamond: 800, generalExp: 300_000, prestige: 80 });
    me.instanceVo!.instanceCityId = 400_107;
    team(me, [1, 2, 3, 6]);
    dress(me, 3);
    train(me, { heroLevel: 20, skill: 3, strengthening: 5 });
    gather(me, [4, 10, 30_401, 30_402, 30_403, 30_404, 30_405, 30_406, 20_015, 20_016], 1);
    openTasks(me, 1007);
  },

  /** Short of diamonds: shortages and locks show. */
  mid(me) {
    Object.assign(me, { userName: '半路人', level: 60, title: 10 });
    charge(me, 320, 2);
    Object.assign(me, { coins: 350_000, diamond: 15, generalExp: 900_000, prestige: 300 });
    me.instanceVo!.instanceCityId = 400_400;
    team(me, [8, 17, 19, 7, 12]);
    dress(me, 5);
    // One piece can be refined once, but not twice
    wear(me, 0, 'equipment', giveOne(me, 30_701, 1).id, 0);
    gather(me, [30_702], 1);
    gather(me, [20_112], 30);
    train(me, { heroLevel: 58, skill: 9, advancement: 6, strengthening: 55, runeLevel: 5, relicLevel: 30 });
    const runes = rowsOf('Runes').filter(({ star }) => star === 5);
    gather(me, [...runes.map(({ id }) => id), 30_601, 30_602, 30_603, 30_604, 30_605, 30_606], 1);
    gather(me, [20_016, 20_112, 20_102, 60_003, 61_003, 62_003, 63_003, 52_003, 1, 2, 6, 14], 3);
    gather(me, [51_008, 51_017, 51_019], 2);
    // For one better gem
    gather(me, [60_002], 4);
    // For one more level of a relic
    gather(me, [20_110], 2000);
    // Enough for one more pet, for one star, and for some levels
    tame(me, [1, 4], 30);
    gather(me, [20_134, 20_503], 20);
    gather(me, [20_504], 8);
    gather(me, [20_401, 20_402, 20_403, 20_404], 6);
    post(me, 3, 0);
    explore(me, [201, 200]);
    addEncounter(me, 2, 0.8);
    addEncounter(me, 12);
    me.own.done = { [Counts.RECRUIT]: 64, [Counts.STRENGTHEN]: 41 };
    const now = me.playerCreateTime;
    Object.assign(me, { vipSupplyRewardId: 1, vipSupplyStartTime: now, vipSupplyEndTime: now + 3 * HOUR });
    Object.assign(me, { flySkyRewardId: 2, flySkyEndTime: now + 5 * HOUR });
    openVipShop(me, now, 5 * HOUR);
    offerLoopGift(me, 1, now);
    offerLoopGift(me, 2, now);
    Object.assign(me.own.recharge, { superRechargeId: 6, superRechargeEndTime: now + 8 * HOUR });
    // Friends have come through boxes of the last week: young ones, grown ones, and one who has paid
    const hours = [150, 148, 120, 50, 30, 3];
    Object.assign(me.own.help, {
      opened: hours.map(ago => now - ago * HOUR),
      taken: [1],
      friends: { [100 * me.userId]: [5] },
    });
    Object.assign(me, { helpCoins: 260, beHelpCoins: 120 });
    // A box waits
    sign(me, 7, 0);
    me.own.recharge.instanceGold = 640;
    climbDungeons(me);
    openTasks(me, 1030);
    spendDay(me);
  },

  /** What comes late has just opened; every hero stands elsewhere on its way. */
  late(me) {
    Object.assign(me, { userName: '远行客', level: 125, title: 20 });
    charge(me, 3280, 6);
    Object.assign(me, { coins: 4_000_000, diamond: 2600, generalExp: 20_000_000, prestige: 600 });
    me.instanceVo!.instanceCityId = 401_200;
    // Four in five places: before a rebirth, in the fourth stage, as far as star 6 goes, at the top
    team(me, [15, 16, 17, 8]);
    dress(me, 6);
    train(me, {
      heroLevel: 120,
      skill: 18,
      awakening: 1,
      emblems: 12,
      shield: 40,
      starPower: 1,
      strengthening: 110,
      refining: 6,
      runeLevel: 15,
      relicLevel: 60,
    });
    [9, 43, 9, 30].forEach((level, i) => {
      Object.assign(me.generalList[i]!, {
        reincarnateLevel: Math.floor(level / 10),
        intensifyLevel: level % 10,
      });
    });
    gather(me, [9, 21, 23, 10, 12], 1);
    post(me, 4, 0);
    // Spare ones: a stack, a changed form, a copy of one who stands in the team
    gather(me, [24, 20_016, 20_104], 3);
    gather(me, [216, 15], 1);
    // For some awakenings: of each hero there is a copy for one
    gather(me, [20_105], 100);
    gather(me, [20_106], 20);
    // The last tier is still closed
    study(me, 25, 5, 0);
    // The first stones for the formation, and heroes to join: of each one too few
    gather(me, [65_101, 65_202], 3);
    gather(me, [4, 5], 2);
    // A contract to activate
    gather(me, [51_010], 1);
    // Somebody to fight beside the first hero
    gather(me, [6], 1);
    // To open, to choose from, to join, to throw away, and about to go off
    gather(me, [20_052, 20_068, 20_135, 20_813, 20_905], 2);
    gather(me, [20_001, 20_094], 80);
    // One step for a magic weapon, and some for talents: the second tier has just opened
    gather(me, [20_233], 12);
    gather(me, [20_134], 40);
    learn(me, 5);
    tame(me, [1, 4, 7], 80);
    climbDungeons(me);
    climbArena(me, 24);
    // A card that pays today, and what the first levels gave back
    sign(me, 16, 2);
    Object.assign(me.own.recharge, {
      monthcard1EndTime: me.playerCreateTime + 20 * DAY,
      growthFundFlag: 1,
      growthFundLog: '1,2',
      instanceGold: 1500,
      instanceGoldSum: 4000,
      // Halfway, and two days were missed
      superFund1EndTime: midnight(me.playerCreateTime, 18),
      superFund1Days: 10,
    });
    invest(me, 5, '0|2|0|2|2');
    // Home already, and not unloaded
    sail(me, 3, 1.5 * HOUR);
    // Has risen twice in the tournament of kings, and bought one of its offers
    Object.assign(me, {
      generalKingGiftIds: giftsFor(2).join(','),
      generalKingGiftLogs: '23_1',
      generalKingGiftStartTime: me.playerCreateTime,
    });
    Object.assign(me.own.altar, { month: monthOf(me.playerCreateTime), level: 3, exp: 50 });
    openTasks(me, 1060);
  },

  /** Everything is open, and there is plenty of all. */
  max(me) {
    Object.assign(me, { userName: '走遍天下', level: 180, title: 45 });
    charge(me, 1_234_567, 12);
    for (const [id, currency] of Object.entries(currencies))
      if (Number(id) !== LIVENESS) me[currency] = 12_345;
    Object.assign(me, { coins: counts[2], diamond: counts[2], generalExp: counts[2] });
    Object.assign(me, { prestige: 500, superStone: 99 });
    me.instanceVo!.instanceCityId = 404_400;
    team(me, [222, 224, 209, 16, 15]);
    dress(me, 7);
    train(me, {
      heroLevel: 160,
      skill: 40,
      magicSkill: 5,
      advancement: 52,
      awakening: 5,
      emblems: 40,
      shield: 520,
      starPower: 5,
      strengthening: 150,
      refining: 8,
      breach: 2,
      enchantment: 12,
      runeLevel: 20,
      runeGrade: 4,
      runeSeal: 7,
      relicLevel: 80,
      relicAdvance: 12,
      magicWeapon: 7,
      gemSoul: 4,
    });
    me.own.peak.isKeen = true;
    // One more step closes the ring of the first hero's shield; one of the souls is still to be woken
    me.generalList[0]!.shieldLv = 549;
    me.stanceList[0]!.gemSoul[3] = -1;

    const heroes = rowsOf('Generals').filter(({ id }) => id < 1000);
    const things = [heroes, ...gear.map(rowsOf), rowsOf('Deeds')].flat();
    gather(
      me,
      things.map(({ id }) => id),
      2,
    );
    // Enough magic, gems and stones to make better of
    gather(me, [85_001, 85_002, 85_105, 85_210, 60_001, 60_009, 61_004, 62_007, 64_001], 9);
    gather(me, [65_101, 65_102, 65_205, 65_810], 9);
    // What relics, souls of gems and seals take
    gather(me, [20_110, 20_163, 20_170], 50_000);
    // Free runes that have grown
    for (const [i, id] of [80_701, 80_703, 80_604].entries()) {
      const rune = single(me, 5, giveOne(me, id, 1).id) as (typeof me.runeList)[number];
      Object.assign(rune, { level: 8 + 4 * i, enhanceLevel: i, enchantmentLv: 4 });
    }
    const items = rowsOf('Items').filter(({ id }) => id > 20_000);
    const fragments = items.filter(({ id }) => modelData.getItemXmlInfo(id)?.useEffect === FRAGMENT);
    for (const [i, { id }] of items.entries())
      if (!fragments.some(one => one.id === id)) gather(me, [id], counts[i % 3]);
    // Each has a place of its own: nearly as many as there is room for, so that a boss can still drop some
    gather(
      me,
      fragments.map(({ id }) => id),
      Math.floor((roomForFragments(me) - FOR_DROPS) / fragments.length),
    );

    // One to wear, one about to end, one that is over
    const now = me.playerCreateTime;
    me.playerTitles = [now + 30 * DAY, now + 600, now - DAY].map((endTime, i) => ({
      xmlId: i + 1,
      id: i + 1,
      endTime,
    }));
    Object.assign(me, { playerTitle: 1, heroFeteLv: 10, equipFeteLv: 10 });
    me.own.titleGifts = { id: 41, date: 1, endTime: now + 7200, buyLog: '410' };
    explore(me, [400, 401, 402, 403, 300]);
    for (const id of [1, 13, 4]) addEncounter(me, id, 0.9);
    accompany(me);
    post(me, 15, 4);
    train(me, { heroLevel: 100, advancement: 40, awakening: 3, contract: 5 });
    wash(me);
    // As far as it goes, with cards to spare
    Object.assign(me.deedList.find(({ xmlId }) => xmlId === 51_016)!, { enhanceLevel: 10, num: 4 });
    learn(me, 50);
    setStones(me, 9);
    outgrow(me);
    study(me, 50, 40, 20);
    tame(
      me,
      rowsOf('Pets').flatMap(({ id, evoLevel }) => (evoLevel ? [] : id)),
      150,
      6,
    );
    me.petList.at(-1)!.evoLevel = 1;
    me.own.done = { [Counts.RECRUIT]: 640, [Counts.STRENGTHEN]: 5000 };
    climbDungeons(me);
    climbArena(me, 8);
    sail(me, 4, HOUR / 2);
    // Whatever a day and a card give is taken
    sign(me, 28, 4);
    Object.assign(me.own.recharge, {
      monthcard1EndTime: now + 25 * DAY,
      monthcard1DailyFlag: 1,
      monthcard2EndTime: 1,
      monthcard2DailyFlag: 1,
      growthFundFlag: 1,
      growthFundLog: '1,2,3,4,5,6,7',
      instanceGoldSum: 10_000,
      // The last day
      superFund2EndTime: midnight(now, 1),
      superFund2Days: 29,
    });
    invest(me, 10, '0|2|2|2|2|1|2|2|2|2');
    // The shop is over, and one thing of the last group is left
    Object.assign(me.own.vipShop, {
      endTime: now - DAY,
      buyLog: '1|2|3|4',
      totalMoney: amountOf(1272),
      drawId: 4,
      drawLog: '4_1|4_3|4_0',
    });
    // May fight for the next dan
    me.own.contest.enters = 23;
    // A gold mine, and the next one belongs to his server
    me.own.isRobbed = true;
    Object.assign(me.own.mines, { enters: 105, score: 45_000 });
    // A box away from the altar's last level
    Object.assign(me.own.altar, { month: monthOf(me.playerCreateTime), level: 9, exp: 280, boxes: [0] });
    openTasks(me, 1100);
  },
};
