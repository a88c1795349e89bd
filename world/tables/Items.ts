/*
 * Builds the row of each thing a player can hold, from money to festival chests. Lists by theme
 * call one helper, which fills in defaults and numbers the rows as they are made; series that
 * differ by star or kind are mapped from short lists, with ids counted from a base. The lists are
 * joined at the end into one table. Rewards and prices in other tables name these ids as bare
 * numbers, such as 20_016 in `InnRewardActivitys`, so an id can't be changed here alone.
 */
import type { ItemRow } from '~/data/rows';
import { COINS, DIAMONDS, table } from './kit';
import { petEggs, petFragment, petKinds } from './Pets';

/**
 * All items. The icon is a word of the icon set ("icon/item/" + word), and no two look alike in one colour. What `use` says:
 * 1 opened for its contents, 2 rune experience, 5 joined into something, 6 pet food, 8 melting agent,
 * 11 seal experience, 91 one at a time, 102 a choice of rewards, 200 emblem fragment.
 */
interface More {
  /**
   * Decides how `para` is to be read, and for 1, 5, 91 and 102 also sets `useFlag`. Other numbers,
   * such as 6 for food, leave that flag at 0 unless `discard` is set. Left out, it is written as
   * 0.
   */
  use?: number;
  /** Value or contents of the use. */
  para?: string | number;
  /**
   * Role level that using it asks for, as 10 for the gift 20902; 0 when left out.
   */
  level?: number;
  /** Seconds that it lasts. */
  lasts?: number;
  /**
   * Goes to `needVipLv`, 0 when left out; here just 20905 sets it.
   */
  vip?: number;
  /** `ItemGetWays` ids. */
  ways?: string;
  /**
   * Apart from the colour, which sets star and border: even a thing of colour 7 has rarity 0
   * unless this is given.
   */
  rarity?: number;
  /** It can be thrown away. */
  discard?: boolean;
}

/**
 * Shared by all calls of `item`, so `showOrder` follows the order in which the lists below are
 * evaluated, not the ids: 10030 stands last of the 26 currencies and gets 26, after 10033 with 25.
 * Moving a list or an entry renumbers what comes after it.
 */
let order = 0;
/**
 * Makes a full row from the few things that differ. An icon that starts with a slash is a path of
 * its own, so '/token/x' becomes 'token/x', while 'purse' becomes 'icon/item/purse'. The colour
 * serves as both star and border. `para` is always written as a string: 10 becomes '10', and a
 * missing one ''. Because the defaults use ??, a 0 given on purpose is kept. Each call also moves
 * the counter on, so a call whose row is thrown away would leave a gap in `showOrder`.
 */
function item(id: number, name: string, icon: string, color: number, desc: string, more: More = {}): ItemRow {
  const path = icon.startsWith('/') ? icon.slice(1) : `icon/item/${icon}`;
  const opens = more.use === 1 || more.use === 102 || more.use === 91;
  return {
    id,
    name,
    star: color,
    rarity: more.rarity ?? 0,
    icon: path,
    resUrl: path,
    borderColor: color,
    desc,
    // Costs written without a kind take this one: 1 is paid from the purse, 2 from the bag
    type: id === COINS || id === DIAMONDS ? 1 : 2,
    useEffect: more.use ?? 0,
    usePara: String(more.para ?? ''),
    useFlag: opens || more.use === 5 || more.discard ? 1 : 0,
    needPlayerLevel: more.level ?? 0,
    needVipLv: more.vip ?? 0,
    validity: more.lasts ?? 0,
    discard: more.discard ? 1 : 0,
    showOrder: ++order,
    accesssType: more.ways ?? '',
  };
}

/**
 * None of these has a `use`, so they can't be opened and their `usePara` is empty. Being listed
 * here doesn't make a thing purse money: that depends on the check for COINS and DIAMONDS in
 * `item`, and the rest get type 2. Several ways are joined by a bar: '4|8|10' leads to idle
 * earnings, the wishing pool and the exchange for coins.
 */
const currencies = [
  item(10001, '金币', 'money', 5, '走到哪里都认的钱，养人养马都用得上。', { ways: '4|8|10' }),
  item(10002, '钻石', 'gold', 4, '旅人口袋里最亮的一颗，什么好东西都换得来。', { ways: '2|18|21' }),
  item(10003, '经验', 'exp', 3, '走过的路，见过的人，都会让你成长。', { ways: '4|21' }),
  item(10004, '英雄经验', 'heroexp', 3, '伙伴们一路的见闻，用来提升英雄等级。', { ways: '4|21|9' }),
  item(10005, '功勋', 'feats', 4, '击退来犯之敌所得的嘉奖。', { ways: '15' }),
  item(10006, '荣誉', 'honor', 4, '竞技场上赢来的喝彩。', { ways: '12' }),
  item(10007, '活跃度', 'liveness', 3, '今天也认真旅行了。', { ways: '18' }),
  item(10008, '威望', 'prestige', 4, '沿途村镇对你的敬意。', { ways: '18' }),
  item(10009, '魔魂', 'devil', 4, '世界BOSS身上逸散的气息。', { ways: '16' }),
  item(10010, '战魂', 'warsoul', 4, '夺宝途中凝成的斗志。', { ways: '17' }),
  item(10011, '王城币', 'emperor', 5, '王城集市专用的金印。', { ways: '22' }),
  item(10012, '王者点', 'point+crown', 5, '王者之路上的足迹。', { ways: '18' }),
  item(10013, '幸运币', 'luckycoin', 4, '抛起来总是正面。', { ways: '24' }),
  item(10014, '幸运积分', 'lucky', 4, '好运气也可以攒起来。', { ways: '24' }),
  item(10015, '公会贡献', 'contribution', 4, '大家的事，一起出力。', { ways: '31' }),
  item(10016, '王者币', 'king', 5, '王者集市里通行的钱。', { ways: '18' }),
  item(10017, '军功', 'military', 5, '攻下一座城，记上一笔。', { ways: '47' }),
  item(10018, '契约经验', 'contractexp', 4, '与伙伴的约定越久越牢。', { ways: '48' }),
  item(10019, '秘境积分', 'secret', 4, '秘境深处拾来的贝壳。', { ways: '35' }),
  item(10020, '竞技积分', 'competitive', 4, '跨服切磋留下的印记。', { ways: '36' }),
  item(10022, '求助币', 'help', 4, '和好友一起开宝箱得到，可在宝箱商店使用。', { ways: '81' }),
  item(10023, '助力币', 'heart', 4, '好友助力得到，可在助力商店使用。', { ways: '81' }),
  item(10024, '荣耀积分', 'glory', 5, '荣耀战队的勋绩。', { ways: '43' }),
  item(10032, '节日活跃点', 'liveness', 4, '节日里攒下的热闹，越多礼包越便宜。'),
  item(10033, '密令经验', 'order', 5, '密令的历练，攒够了就升一级。', { ways: '18' }),
  item(10030, '圣石', 'superstone', 6, '圣石商店里才用得上的晶石。', { ways: '49' }),
];

/**
 * Three forms of `para` occur here. '10001_10000' is an id and a count, so 10000 coins. A choice
 * (102) puts a kind in front and parts the options by commas: '4_9_1' is kind 4, id 9, one of it,
 * where 9 is a hero's id in `Generals`. A bare number is an amount whose meaning hangs on the
 * item, such as ten more wishes for 20030. Descriptions repeat these amounts by hand, so both must
 * be changed together.
 */
const tokens = [
  item(20001, '小袋金币', 'purse', 2, '打开获得 10000 金币。', { use: 1, para: '10001_10000' }),
  item(20002, '大袋金币', 'purse', 4, '打开获得 100000 金币。', { use: 1, para: '10001_100000' }),
  item(20003, '旅人手记', 'book', 2, '打开获得 5000 英雄经验。', { use: 1, para: '10004_5000', ways: '6' }),
  item(20004, '名将手记', 'book', 4, '打开获得 50000 英雄经验。', { use: 1, para: '10004_50000' }),
  item(20005, '一小把钻石', 'diamond-gems', 4, '打开获得 100 钻石。', { use: 1, para: '10002_100' }),
  item(20014, '传说英雄卡', 'herocard+crown', 6, '从四位传说伙伴中选一位同行。', {
    use: 102,
    para: '4_9_1,4_16_1,4_22_1,4_24_1',
  }),
  item(20015, '装备宝珠', 'crystal-ball+sword', 4, '在寻宝处使用，寻得一件装备。', { ways: '18|5' }),
  item(20016, '英雄宝珠', 'crystal-ball', 4, '在召唤处使用，请来一位英雄。', { ways: '18|5' }),
  item(20030, '许愿令', 'star', 3, '使用后多十次许愿。', { use: 1, para: 10, ways: '5' }),
  item(20031, '改名帖', 'rename', 4, '换个名字，重新出发。', { ways: '5' }),
  item(20052, '神装宝匣', 'treasure+armor', 6, '从三件神装里挑一件。', {
    use: 102,
    para: '3_30701_1,3_30702_1,3_30706_1',
  }),
  item(20068, '试炼令', 'order', 4, '使用后多一次魔军挑战。', { use: 1, para: 1, level: 38, ways: '18' }),
  item(20086, '猎首令', 'wildboss', 4, '使用后多一次野外BOSS挑战。', { use: 1, para: 1, ways: '18' }),
  item(20133, '礼包码', 'letter', 3, '一封盖了火漆的信。'),
  item(20135, '褪色的护符', 'charm', 2, '打开获得 2000 金币，不想留着也可以丢掉。', {
    use: 1,
    para: '10001_2000',
    discard: true,
  }),
  item(20150, '月卡', 'monthcard', 5, '三十天里，每天都有一份心意。', { use: 1, para: '10002_300' }),
  item(20162, '竞技令', 'token', 3, '使用后多一次竞技场挑战。', { use: 1, para: 1, ways: '18' }),
  item(22224, 'VIP 经验', 'vipexp', 5, '使用后获得 10 点 VIP 经验。', { use: 1, para: 10 }),
  item(20244, '属性珠', 'prayer-beads', 5, '英雄王之战中全队属性略微提升。', { use: 1, para: 1 }),
  item(20266, '领主积分', 'slaver', 4, '跨服领主商店使用。', { ways: '99' }),
];

/** What comes back for spare things that were used up: a plain one of their star. */
const stars = ['二', '三', '四', '五', '六', '七'];
/**
 * The place in `stars` gives the star: 五 stands at 3, so its equipment is 20027 with 'piece_5' and
 * its hero 20045 with 'fellow_5'. The list must start at two stars and stay in order. A seventh
 * name would give equipment the id 20030, which the wishing token already has. `cards` below
 * counts on the same list.
 */
const returned = stars.flatMap((name, i) => [
  item(20024 + i, `${name}星装备`, 'equip', 2 + i, `打开获得一件普通的${name}星装备。`, {
    use: 1,
    para: `piece_${i + 2}`,
  }),
  item(20042 + i, `${name}星英雄`, 'herocard', 2 + i, `打开获得一位普通的${name}星英雄。`, {
    use: 1,
    para: `fellow_${i + 2}`,
  }),
]);

/**
 * Joining rune experience pays: five of 100 are worth 500 and the next star gives 600, five of 600
 * are 3000 against 3500, and five of 3500 are 17500 against 20000. Keep each step above five times
 * the one before, or joining would lose experience. The melting agents hold whole percents, so 5
 * means 5%.
 */
const growth = [
  item(20101, '护盾晶核', 'core', 5, '点亮护盾光珠的晶核。', { ways: '19' }),
  item(20100, '护盾碎片', 'shard', 4, '提升护盾等级的材料。', { ways: '19' }),
  item(20102, '转生石', 'spirit', 5, '英雄转生时照亮前路的石头。', { ways: '5|26|19' }),
  item(20103, '转生圣水', 'flask', 6, '高阶转生所需的圣水。', { ways: '28|19' }),
  item(20104, '进阶丹', 'elixir', 4, '进阶时可以代替一位同星英雄。', { ways: '5|26|92' }),
  item(20105, '觉醒之羽', 'feather', 5, '觉醒所需的羽毛，还带着风。', { ways: '14' }),
  item(20106, '觉醒之心', 'heart', 6, '觉醒所需的心火。', { ways: '28' }),
  item(20107, '魔化秘典', 'manual', 6, '提升魔化技能等级。', { ways: '19' }),
  item(20110, '神器经验', 'essence', 4, '提升神器等级。', { ways: '95|41' }),
  item(20111, '神器之尘', 'golden-dust', 5, '神器进阶所需。', { ways: '41' }),
  item(20112, '精炼石', 'refine', 4, '精炼装备所需。', { ways: '93|5' }),
  item(20113, '小礼物', 'gift', 3, '路过的人塞给你的。', { use: 1, para: '10001_5000,10004_1000' }),
  item(20114, '突破图纸', 'recipe', 5, '装备突破所需的图纸。', { ways: '27' }),
  item(20115, '星铁', 'ore', 6, '从天上落下来的铁，突破时用。', { ways: '14' }),
  item(20116, '军备箱', 'troop', 4, '提升士兵纹章所需。', { ways: '26' }),
  item(20134, '天赋书页', 'page', 4, '点亮天赋树所需。', { ways: '5|19' }),
  item(20155, '星尘', 'stardust', 5, '点亮星力珠的细尘。', { ways: '44' }),
  item(20156, '初级熔炼剂', 'vial', 3, '阵法石熔炼成功率提升 5%。', { use: 8, para: 5, ways: '19' }),
  item(20157, '中级熔炼剂', 'potion', 4, '阵法石熔炼成功率提升 10%。', { use: 8, para: 10, ways: '19' }),
  item(20158, '高级熔炼剂', 'flask', 5, '阵法石熔炼成功率提升 20%。', { use: 8, para: 20, ways: '19' }),
  item(20159, '完美熔炼剂', 'elixir', 6, '阵法石熔炼成功率提升 30%。', { use: 8, para: 30, ways: '19' }),
  item(20161, '魔法研习册', 'book', 5, '魔法学院研究所需。', { ways: '19' }),
  item(20163, '宝石之灵', 'gemsoul', 5, '提升精魄属性所需。', { ways: '99' }),
  item(20164, '祭典香料', 'herb', 5, '祭祀所需的香料。', { ways: '99' }),
  item(20170, '符文升华石', 'crystal', 6, '符文注灵升华所需。', { ways: '41' }),
  item(20171, '附魔升华石', 'gem', 6, '装备附魔升华所需。', { ways: '44' }),
  item(20174, '附魔粉末', 'dust', 3, '装备附魔经验 +10。', { para: 10, ways: '19' }),
  item(20175, '附魔精粉', 'dust', 4, '装备附魔经验 +100。', { para: 100, ways: '19' }),
  item(20176, '附魔晶粉', 'dust', 5, '装备附魔经验 +1000。', { para: 1000, ways: '19' }),
  item(20177, '注灵墨', 'oil', 3, '符文注灵经验 +10。', { use: 11, para: 10, ways: '27' }),
  item(20178, '注灵金墨', 'pen', 5, '符文注灵经验 +200。', { use: 11, para: 200, ways: '41' }),
  item(20179, '符文残片', 'fragment', 2, '符文经验 +50。', { use: 2, para: 50, ways: '94|79' }),
  item(20180, '符文原石', 'stone', 4, '符文经验 +500。', { use: 2, para: 500, ways: '5|41' }),
  // Five of a star make one of the next
  item(20032, '二星符文经验', 'bottle+rune', 2, '符文经验 +100。', { use: 2, para: 100, ways: '79' }),
  item(20033, '三星符文经验', 'bottle+rune', 3, '符文经验 +600。', { use: 2, para: 600, ways: '79' }),
  item(20034, '四星符文经验', 'bottle+rune', 4, '符文经验 +3500。', { use: 2, para: 3500, ways: '79' }),
  item(20035, '五星符文经验', 'bottle+rune', 5, '符文经验 +20000。', { use: 2, para: 20_000, ways: '79' }),
  item(20184, '龙珠之息', 'dragon-breath', 5, '龙珠进阶所需。', { ways: '13|99' }),
  item(20233, '神兵碎片', 'shard', 6, '神兵进阶所需。', { ways: '45' }),
  item(20234, '洗练石', 'whetstone', 4, '改变神兵一条属性的数值。', { ways: '45' }),
  item(20235, '高级洗练石', 'ice-whetstone', 6, '改变神兵一条属性的种类。', { ways: '45' }),
];

/**
 * Here `para` is how many souls make one hero, as 30 for three stars. The ids jump from 20095 to
 * 20181, so the star can be told by the colour but not counted from the id.
 */
const pieces = [
  item(20094, '三星英雄魂', 'soul', 3, '集齐 30 个，合成一位三星英雄。', { use: 5, para: 30 }),
  item(20095, '四星英雄魂', 'soul', 4, '集齐 50 个，合成一位四星英雄。', { use: 5, para: 50 }),
  item(20181, '五星英雄魂', 'soul', 5, '集齐 50 个，合成一位五星英雄。', { use: 5, para: 50 }),
  item(20182, '六星英雄魂', 'soul', 6, '集齐 80 个，合成一位六星英雄。', { use: 5, para: 80 }),
  item(20183, '七星英雄魂', 'soul', 7, '集齐 100 个，合成一位七星英雄。', { use: 5, para: 100 }),
];

/**
 * Most of these are spent elsewhere and have no `use`; 29999 is the one that opens, for 888
 * diamonds. The four exchange tokens take ids 20311 to 20314 by their place in the inner list, so
 * a new sort belongs at its end, or the later ones would change their meaning for players who hold
 * them.
 */
const events = [
  item(20091, '鞭炮', 'firework', 3, '响一声，年兽退一步。节日结束后消失。', { ways: '32|33' }),
  item(20092, '轰天雷', 'bomb', 5, '比鞭炮响得多。节日结束后消失。', { ways: '33' }),
  item(20093, '春意', 'charm', 4, '赶年兽得来，在年兽商店使用。节日结束后消失。'),
  item(20165, '射门卡', 'ticket+soccer-ball', 4, '对准球门踢一脚，看看手气。'),
  item(20173, '星钻券', 'ticket+diamond', 5, '在宝树上摇一摇。'),
  item(20186, '节日兑换币', 'token+lantern', 4, '在节日集市兑换奖品。节日结束后消失。', { ways: '32|33' }),
  item(20196, '彩灯券', 'ticket+lantern', 5, '点亮一盏彩灯。'),
  item(20304, '糖画', 'candy', 4, '路边老人画的小龙。诸神竞赛时挂机扫荡能得到，也能在那里换奖品。', {
    ways: '4',
  }),
  item(20305, '夹子币', 'coins', 4, '抓一个布老虎回家。'),
  item(20306, '礼盒券', 'ticket+gift', 4, '翻开一张牌。'),
  ...(
    [
      ['装备', 'sword'],
      ['英雄', 'recruit'],
      ['宝石', 'gem'],
      ['符文', 'rune'],
    ] as const
  ).map(([sort, sign], i) =>
    item(20311 + i, `${sort}兑换牌`, `token+${sign}`, 5, `在${sort}召唤的商店里兑换奖品。`),
  ),
  // For draws from pools
  item(20321, '神箭', 'arrow', 4, '搭上弓，射中哪个靶子，奖品就归你。'),
  item(20322, '幸运卡', 'card', 4, '换一次翻牌的机会。'),
  item(20323, '六芒星券', 'ticket+moebius-star', 5, '六芒星阵认得它，再探一次宝。'),
  item(20324, '幸运钥匙', 'goldkey', 5, '九个宝箱，它都能打开。'),
  item(20325, '矿铲', 'shovel', 5, '挖一次矿就磨钝了。'),
  item(29994, '幸运儿', 'lucky', 5, '今天轮到你走运：为主人干活产出双倍积分，战败也有一半机会逃脱。'),
  item(29995, '战意·准', 'haste', 4, '跨服领主的战斗中，全队命中提高10%。'),
  item(29996, '战意·韧', 'courage', 4, '跨服领主的战斗中，全队生命提高10%。'),
  item(29997, '战意·坚', 'guard', 4, '跨服领主的战斗中，全队防御提高10%。'),
  item(29998, '战意·勇', 'attack', 4, '跨服领主的战斗中，全队攻击提高10%。'),
  item(29999, '惊喜', 'gift', 7, '打开才知道。', { use: 1, para: '10002_888' }),
];

/** Food for pets on the road: the better, the more experience. */
const food = (
  [
    ['粗粮饼', 'bread', 50],
    ['甜苹果', 'apple', 150],
    ['烤小鱼', 'fish', 400],
    ['百花蜜', 'honey', 1000],
    ['香草烤肉', 'meat', 3000],
    ['月光蘑菇汤', 'mushroom', 10_000],
  ] as const
).map(([name, icon, exp], i) =>
  item(20401 + i, name, icon, 2 + i, `喂给战宠，经验 +${exp}。`, {
    use: 6,
    para: exp,
    ways: i < 5 ? '35' : '5',
  }),
);

/**
 * A fragment's id comes from its pet's place in `petKinds`, counted from 1, so a pet put in the
 * middle would shift the fragments of those after it. The leading slash takes the picture from
 * 'token/' instead of the item icons.
 */
const petFragments = petKinds.map(({ model, name, star }, i) =>
  item(petFragment(i + 1), `${name}信物`, `/token/${model}`, star, `集齐后与${name}结伴，也可用来升星。`, {
    ways: '37',
  }),
);

/**
 * Matched to `petEggs` by place; an egg beyond the third would get the icon 'undefined-egg'.
 */
const shells = ['fire', 'jade', 'magic'];
/**
 * Ids and names come from `Pets`, so eggs are added there, with a shell here.
 */
const eggs = petEggs.map(({ id, name }, i) =>
  item(id, name, `${shells[i]}-egg`, 7, '其中沉睡着战宠的另一个模样。节日时可在商店兑换。'),
);

/** Emblem fragments, kept in a bag of their own. */
const emblems = (
  [
    ['枪兵纹章残片', 'spears', 2],
    ['弓手纹章残片', 'bow-arrow', 2],
    ['骑兵纹章残片', 'mounted-knight', 3],
    ['盾卫纹章残片', 'checked-shield', 3],
    ['亲卫纹章残片', 'crested-helmet', 4],
    ['先锋纹章残片', 'crossed-swords', 4],
    ['王旗纹章残片', 'crown', 5],
    ['龙旗纹章残片', 'dragon-head', 6],
  ] as const
).map(([name, sign, color], i) =>
  item(20601 + i, name, `${sign}+emblem`, color, '拼起来是一枚旧纹章，可分解为军备。', {
    use: 200,
    para: 10 * color ** 2,
    ways: '37',
  }),
);

/** Keepsakes of the places on the way; the shops of the towns take them. */
const keepsakes = (
  [
    ['麦穗书签', 'wheat', 2, '麦香村的孩子编的。'],
    ['溪石', 'stone', 2, '被溪水磨得圆圆的。'],
    ['风铃', 'bell', 3, '挂在车篷上，走一路响一路。'],
    ['旧地图', 'map', 3, '有人在上面画了个叉。'],
    ['贝壳笛', 'horn', 3, '吹起来像潮声。'],
    ['琥珀', 'gem', 4, '里面睡着一只小虫。'],
    ['沙漏', 'hourglass', 4, '倒过来，就又是一天。'],
    ['望远镜', 'telescope', 4, '能看见下一座城的灯火。'],
    ['雪狐毛', 'hide', 4, '摸起来像云。'],
    ['火山灰瓶', 'ash', 5, '还有一点点暖。'],
    ['月长石', 'moon', 5, '满月夜里会发光。'],
    ['星图', 'star', 6, '标着你来时的路。'],
    ['茶饼', 'tea', 2, '山里人家待客的茶。'],
    ['桃花酒', 'wine', 3, '埋了三年，刚好。'],
    ['糯米团', 'dumpling', 2, '路上饿了就吃一个。'],
    ['老提灯', 'lamp', 3, '照过很多人的夜路。'],
    ['绣花荷包', 'bag', 3, '针脚歪歪的，很用心。'],
    ['铜镜', 'mirror', 3, '照见一张晒黑的脸。'],
    ['龙鳞', 'scale', 6, '它自己掉的，真的。'],
    ['不灭火种', 'torch', 5, '下雨也不熄。'],
  ] as const
).map(([name, icon, color, desc], i) => item(20701 + i, name, icon, color, desc));

/** Chests by star: what is inside is drawn when they are opened. */
const chestKinds = [
  ['木箱', 'chest'],
  ['铁箱', 'steel-chest'],
  ['银箱', 'silver-chest'],
  ['金箱', 'golden-chest'],
  ['彩晶箱', 'ice-chest'],
  ['龙纹箱', 'magic-chest'],
] as const;
/**
 * Four kinds of chest for each material, their ids ten apart, so that a kind has room for ten
 * before it runs into the next. The golden one, at place 3, gives 20804 'hero_5', 20814 'equip_5',
 * 20824 'rune_5' and 20834 'gem_4': gems start at level 1 where the others start at star 2, hence
 * the different sums.
 */
const chests = chestKinds.flatMap(([name, icon], i) => [
  item(20801 + i, `英雄${name}`, `${icon}+red-character`, 2 + i, `打开获得一位 ${i + 2} 星英雄。`, {
    use: 1,
    para: `hero_${i + 2}`,
  }),
  item(20811 + i, `装备${name}`, `${icon}+armor`, 2 + i, `打开获得一件 ${i + 2} 星装备。`, {
    use: 1,
    para: `equip_${i + 2}`,
  }),
  item(20821 + i, `符文${name}`, `${icon}+rune`, 2 + i, `打开获得一枚 ${i + 2} 星符文。`, {
    use: 1,
    para: `rune_${i + 2}`,
  }),
  item(20831 + i, `宝石${name}`, `${icon}+gem`, 2 + i, `打开获得一颗 ${i + 1} 级宝石。`, {
    use: 1,
    para: `gem_${i + 1}`,
  }),
]);

/** Cards of contracts, which are not told before they are drawn. */
const cards = stars.map((name, i) =>
  item(20851 + i, `${name}星契约匣`, 'chest+contract', 2 + i, `打开获得一张${name}星英雄的契约卡片。`, {
    use: 1,
    para: `deed_${i + 2}`,
    ways: ['31|79', '31|18|79', '31|18|79', '31|79', '31|79', '31'][i],
  }),
);

/**
 * `para` lists all that comes out, as id and count parted by commas, without the kind that a
 * choice has in front. 20841 is the chest that `GoldenRoads` pays as `boxId2`, so the two ids must
 * agree. The 259200 seconds of 20905 are 3 × 24 × 3600, the three days its description speaks of.
 */
const gifts = [
  item(20841, '至尊商船宝箱', 'golden-chest+ship', 6, '双倍时间出航的商船才有，打开看看。', {
    use: 1,
    para: '10002_30,20016_1,20111_5',
  }),
  item(20901, '启程礼包', 'gift+compass', 4, '出门在外，多带一点。', {
    use: 1,
    para: '10002_200,20016_5,20015_5,10001_50000',
  }),
  item(20902, '十级礼包', 'gift', 4, '十级可以打开。', {
    use: 1,
    level: 10,
    para: '10002_100,20016_3,10004_20000',
  }),
  item(20903, '三十级礼包', 'gift', 5, '三十级可以打开。', {
    use: 1,
    level: 30,
    para: '10002_300,20102_5,20112_20',
  }),
  item(20904, '六十级礼包', 'gift', 6, '六十级可以打开。', {
    use: 1,
    level: 60,
    para: '10002_600,20102_20,20103_2',
  }),
  item(20905, '限时补给', 'crate', 4, '三天内打开，过期就坏了。', {
    use: 1,
    lasts: 259_200,
    vip: 1,
    para: '10001_100000',
  }),
  item(20906, '每日补给', 'crate', 3, '一天只开一个。', { use: 91, para: '10001_20000,10004_5000' }),
];

/** What the festivals draw, and what they pay with. */
const festive = [
  item(20921, '转生礼包', 'gift+spirit', 6, '打开获得转生石和转生圣水。', {
    use: 1,
    para: '20102_30,20103_3',
  }),
  item(20922, '橙色神兵箱', 'chest+sword', 6, '打开获得一件六星神兵。', { use: 1, para: 'weapon_6' }),
  item(20923, '红色神兵箱', 'chest+sword', 7, '打开获得一件七星神兵。', { use: 1, para: 'weapon_7' }),
  item(20924, '八级宝石自选箱', 'treasure+gem', 6, '从四颗八级宝石里挑一颗。', {
    use: 102,
    para: '6_60008_1,6_61008_1,6_62008_1,6_63008_1',
  }),
  item(20925, '九级宝石箱', 'chest+gem', 7, '打开获得一颗九级宝石。', { use: 1, para: 'gem_9' }),
  item(20926, '神器自选箱', 'treasure+relic', 7, '从四件七星神器里挑一件。', {
    use: 102,
    para: '9_52011_1,9_52012_1,9_52013_1,9_52014_1',
  }),
  item(20927, '红色龙珠箱', 'chest+dragonball', 7, '打开获得一颗七星龙珠。', { use: 1, para: 'ball_7' }),
  item(20928, '橙色龙珠箱', 'chest+dragonball', 6, '打开获得一颗六星龙珠。', { use: 1, para: 'ball_6' }),
  item(20931, '庆典灯笼', 'lantern', 5, '节日期间登录、做任务都能得到，在节日兑换里换奖品。'),
  item(20932, '节日玉牌', 'jade-token+lantern', 5, '节日寻宝每次得一枚，在寻宝的商店里兑换奖品。'),
  item(20933, '合服玉牌', 'jade-token+contribution', 5, '合服寻宝每次得一枚，在寻宝的商店里兑换奖品。'),
  item(20934, '寻宝罗盘', 'compass', 5, '滚动寻宝每次得一枚，在寻宝的商店里兑换奖品。'),
];

/**
 * Changing the order here leaves `showOrder` as it is, since the rows were numbered when their
 * lists were built. Ids of different lists lie between each other, such as 20173 of `events`
 * between 20171 and 20174 of `growth`, so look through all of them before taking a new one.
 */
export default table([
  ...currencies,
  ...tokens,
  ...returned,
  ...growth,
  ...pieces,
  ...events,
  ...food,
  ...petFragments,
  ...eggs,
  ...emblems,
  ...keepsakes,
  ...chests,
  ...cards,
  ...gifts,
  ...festive,
]);
