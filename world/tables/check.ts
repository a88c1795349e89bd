/*
 * Looks through a whole set of tables and gathers a message for each broken rule, going on after a
 * failure so that one run shows them together. `checkTables` first walks every cell for ids,
 * number and type errors and unknown things in item lists. Then it goes through the lists declared
 * above it, such as `ranges`, `references` and `packs`, so a new rule of a known sort is a new
 * line there. Its last passes hold rules for single tables. The passes share only the list of
 * messages and do not change the tables.
 */
import { kindOf } from '~/data/itemKinds';
import type { TableName, TablesRecord } from '~/data/rows';

type Rows = Record<string, unknown>[];
type Target = TableName;

/** Ids by which the game tells things apart. */
const ranges: [TableName, from: number, to: number][] = [
  ['Generals', 1, 9999],
  ['Items', 10_001, 29_999],
  ['Equipments', 30_001, 39_999],
  ['Deeds', 51_001, 52_000],
  ['Relics', 52_001, 53_000],
  ['MagicWeapons', 53_001, 54_000],
  ['Gems', 60_001, 65_100],
  ['MatrixStones', 65_101, 70_000],
  ['Runes', 80_001, 84_999],
  ['Magics', 85_001, 89_999],
  ['DragonBalls', 90_001, 91_000],
  ['InstanceCitys', 400_101, 405_600],
];

/** Kinds of things as item lists number them. */
const kinds: Record<number, Target> = {
  1: 'Items',
  2: 'Items',
  3: 'Equipments',
  4: 'Generals',
  5: 'Runes',
  6: 'Gems',
  7: 'Deeds',
  9: 'Relics',
  10: 'MatrixStones',
  11: 'Magics',
  12: 'DragonBalls',
  13: 'MagicWeapons',
};

/** Columns that hold lists of things, whatever their table: what is asked for, and what is given. */
// biome-ignore format: names in rows
export const costs = new Set([
  'compound', 'cost', 'costItem', 'costNum', 'costs', 'material', 'needItems', 'needMaterials', 'price', 'skillExpend',
]);
// biome-ignore format: names in rows
export const gifts = new Set([
  'award', 'bagReward', 'big', 'box1Reward', 'box2Reward', 'boxReward', 'bossReward', 'castRewards', 'collectionReward', 'danRewards', 'decompose', 'downGain', 'firstReward', 'firstRewards', 'firstRewardShow',
  'fixReward', 'fixedReward', 'helpReward', 'item', 'levelReward', 'itemInfo', 'monthCardRewards', 'nowReward', 'oldReward', 'returnRewardItems', 'reward', 'rewardItem', 'reward2', 'reward3', 'rewardShow', 'rewards', 'small',
  'showRewards', 'superReward', 'vipDailyGift',
]);

/** Tables that have something else in such a column: attributes, prices in diamonds. */
export const plain = new Set<string>(['MagicWeapons', 'Exchanges']);

/** Columns that name rows of another table: one id, or several. 0 and "" name none. */
const references: [TableName, column: string, Target][] = [
  ['Generals', 'model', 'Models'],
  ['Generals', 'srcId', 'Generals'],
  ['Generals', 'occupation', 'Occupations'],
  ['Generals', 'inbornSkillId', 'Skills'],
  ['Generals', 'atkSkill', 'Skills'],
  ['Generals', 'partner', 'Partners'],
  ['Generals', 'fightFriend', 'FightFriends'],
  ['FightFriends', 'partner', 'Generals'],
  ['GeneralAwakens', 'heroId', 'Generals'],
  ['KillGenerals', 'showHero', 'Generals'],
  ['SecretAreas', 'icon', 'Generals'],
  ['GeneralAideProps', 'heroId', 'Generals'],
  ['SeeGenerals', 'heroIds', 'Generals'],
  ['BossCommings', 'show', 'Generals'],
  ['WildBosss', 'showHero', 'Generals'],
  ['CrossWildBosss', 'showHero', 'Generals'],
  ['WorldBosss', 'showHero', 'Generals'],
  ['CrossActivityBosss', 'showHero', 'Generals'],
  ['Revolts', 'showHero', 'Generals'],
  ['BossCommingStages', 'groupId', 'BossCommings'],
  ['TeamRecommends', 'generalId', 'Generals'],
  ['Relics', 'fetterHero', 'Generals'],
  ['OnhookMaps', 'monsterIds', 'Generals'],
  ['OnhookMaps', 'seniorMonsterIds', 'Generals'],
  ['Skills', 'effects', 'Effects'],
  ['Skills', 'atk_up', 'Vfxs'],
  ['Skills', 'atk_down', 'Vfxs'],
  ['Effects', 'bullet', 'Bullets'],
  ['Effects', 'ani_up', 'Vfxs'],
  ['Effects', 'ani_down', 'Vfxs'],
  ['Bullets', 'resId', 'Vfxs'],
  ...(
    [
      'Items',
      'Generals',
      'Equipments',
      'Relics',
      'MagicWeapons',
      'DragonBalls',
      'MatrixStones',
      'Magics',
    ] as const
  ).map((name): [TableName, string, Target] => [name, 'accesssType', 'ItemGetWays']),
  ['Equipments', 'suitId', 'EquipSuits'],
  ['Equipments', 'srcId', 'Equipments'],
  ['EquipBreachs', 'equipId', 'Equipments'],
  ['EquipEnchantments', 'equipXmlId', 'Equipments'],
  ['RuneEnhances', 'xmlId', 'Runes'],
  ['RuneEnchantments', 'runeXmlId', 'Runes'],
  ['DeedEnhances', 'xmlId', 'Deeds'],
  ['DragonBallEnhances', 'xmlId', 'DragonBalls'],
  ['MagicWeapons', 'skillId', 'Skills'],
  ['Pets', 'model', 'Models'],
  ['Pets', 'atkSkill', 'Skills'],
  ['Pets', 'inbornSkillId', 'Skills'],
  ['Pets', 'fragmentId', 'Items'],
  ['PetIntensifys', 'petId', 'Pets'],
  ['PetPartners', 'partner', 'Pets'],
  ['Talents', 'parent', 'Talents'],
  ['Titles', 'taskCondition', 'Tasks'],
  ['TimeLimitTasks', 'finishNum', 'Titles'],
  ['TitleGifts', 'titleId', 'Titles'],
  ['PoachHeros', 'id', 'Generals'],
  ['Experiences', 'functionOpenId', 'FunctionOpens'],
  ['Shops', 'functionID', 'FunctionOpens'],
  ['Vips', 'languageId', 'Languages'],
  ['InstanceCitys', 'onhookMapId', 'OnhookMaps'],
  ['InstanceCitys', 'propType', 'InstanceProps'],
];

/** Things grow from level 0: without its row they would have no strength. */
const fromZero: [TableName, level: string, of: string[]][] = [
  ['GeneralIntensifys', 'intensifyLevel', ['star', 'rarity']],
  ['GeneralShields', 'id', []],
  ['StarPowers', 'level', ['rarity', 'location']],
  ['EmblemLevels', 'id', []],
  ['EquipmentStrengthenings', 'level', ['star']],
  ['EquipLVMasters', 'level', []],
  ['EquipEnchantMasters', 'level', []],
  ['PetIntensifys', 'intensifyLevel', ['petId']],
  ['DeedEnhances', 'enhanceLevel', ['xmlId']],
  ['RuneEnhances', 'grade', ['xmlId']],
  ['MagicWeaponEnhances', 'level', ['star']],
  ['GemSouls', 'level', ['location']],
];

/** Things that have their strength through another table's row of the same columns. */
const grades: [TableName, of: string[], TableName, columns: string[]][] = [
  ['Generals', ['star', 'rarity'], 'GeneralIntensifys', ['star', 'rarity']],
  ['Equipments', ['star'], 'EquipmentStrengthenings', ['star']],
  ['MagicWeapons', ['star'], 'MagicWeaponEnhances', ['star']],
  ['Pets', ['id'], 'PetIntensifys', ['petId']],
];

/** Packs that are sold for money, and how the game finds what to charge. */
const packs: [TableName, charge: (row: Record<string, unknown>) => Record<string, unknown> | undefined][] = [
  [
    'LoopGifts',
    ({ price, level }) => (level ? { buyType: 13, price, type2: level } : { buyType: 12, price }),
  ],
  [
    'RechargeActivitys',
    ({ type, needCharge, chargeType2 }) =>
      type === 52
        ? { buyType: 6, price: needCharge, type2: chargeType2 }
        : type === 79 || type === 80
          ? { buyType: type, price: needCharge }
          : undefined,
  ],
  [
    'GodsActivitys',
    ({ type, price, param, oldPrice }) =>
      type === 5
        ? { buyType: 22, price, type2: param }
        : type === 8
          ? { buyType: 23, price, type2: oldPrice }
          : undefined,
  ],
  [
    'ActivityNationalDays',
    ({ type, param, chargeType2 }) =>
      type === 3 ? { buyType: 17, price: param, type2: chargeType2 } : undefined,
  ],
  ['ActivityElevens', ({ isBigBox, money }) => (isBigBox ? undefined : { buyType: 82, price: money })],
  ['ActivityMergerServers', ({ type, param }) => (type === 3 ? { buyType: 14, price: param } : undefined)],
  ['ActivityPermitCharges', ({ money }) => ({ buyType: 21, price: money })],
  ['VipLimitBuys', ({ price }) => ({ buyType: 16, price })],
  ['VipSupplyGifts', ({ price }) => ({ buyType: 9, price })],
  ['FlySkyGifts', ({ price }) => ({ buyType: 8, price })],
];

/**
 * Splits a text at bars and commas, so "3|5,7" gives "3", "5" and "7", still as texts. A list is
 * returned as it is, and a single value, even undefined, becomes a list of one; the caller has to
 * skip empty entries.
 */
const several = (value: unknown): unknown[] =>
  Array.isArray(value) ? value : typeof value === 'string' ? value.split(/[|,]/) : [value];

/** Everything wrong with a set of tables, a line each; nothing when they are sound. */
export function checkTables(tables: TablesRecord): string[] {
  const wrong: string[] = [];
  // A table that is absent counts as one without rows. `Object.values` gives whole-number keys in
  // ascending order, whatever order they were added in, and the checks by position further down
  // rely on that.
  const rows = (name: TableName): Rows => Object.values(tables[name] ?? {}) as unknown as Rows;
  // Ids may come as texts cut from a list, hence the conversion. Undefined becomes NaN, which
  // finds no row.
  const has = (name: TableName, id: unknown) => tables[name]?.[Number(id)] !== undefined;

  for (const [name, table] of Object.entries(tables)) {
    // Starts anew for each table, so a column may be a number in one table and a text in another.
    const types = new Map<string, string>();
    for (const [key, row] of Object.entries(table)) {
      const at = `${name} ${key}`;
      // Keys come out of `Object.entries` as texts. The comparison is strict, so an id written as
      // a text is reported even if its digits are right.
      if (Number(key) !== row.id) wrong.push(`${at}: its id is ${row.id}`);
      for (const [column, value] of Object.entries(row)) {
        // NaN and the infinities are of type number too, so the comparison of types below would
        // let them through.
        if (typeof value === 'number' && !Number.isFinite(value)) wrong.push(`${at}: ${column} is ${value}`);
        // Columns are compared strictly: a number must not be a text in another row
        if (value !== '' && value !== undefined) {
          // The first filled value of a column sets the type for the rest of the table. If the odd
          // one comes first, it is the later rows that are reported.
          const type = types.get(column) ?? typeof value;
          types.set(column, type);
          // These two columns may mix numbers and texts from row to row.
          if (type !== typeof value && column !== 'attribute' && column !== 'logicParam')
            wrong.push(`${at}: ${column} is a ${typeof value}, elsewhere a ${type}`);
        }
        // Only texts are taken apart. A number in such a column is passed over here, and so are
        // the tables in `plain`, where these columns hold something else.
        if ((costs.has(column) || gifts.has(column)) && typeof value === 'string' && !plain.has(name)) {
          // Dropping empty pieces lets an empty text stand for an empty list.
          for (const entry of value.split(',').filter(Boolean)) {
            const fields = entry.split('_').map(Number);
            // With three fields or more the type comes first: "4_15_1" is type 4, id 15, looked
            // for in `Generals`. With fewer, the first field is the id, and `kindOf` has to tell
            // the type from it. If it can't, the type becomes 0, which `kinds` does not have, so
            // the entry is reported.
            const [type, id] = fields.length > 2 ? fields : [kindOf(fields[0]) ?? 0, fields[0]];
            // A bare "0" stands for nothing and is allowed. The type is tested before the id,
            // since without a table there is nowhere to look; text that is no number ends here as
            // well.
            if (entry !== '0' && !(kinds[type] && has(kinds[type], id)))
              wrong.push(`${at}: ${column} has no thing ${entry}`);
          }
        }
      }
    }
  }

  // Both ends belong to the range: 9999 is still a good id for `Generals`, 10000 is not.
  for (const [name, from, to] of ranges) {
    for (const { id } of rows(name))
      if (Number(id) < from || Number(id) > to) wrong.push(`${name} ${id}: out of range`);
  }

  // A type that `kinds` doesn't have gives no table name, so `has` finds nothing and the row is
  // reported like one with an unknown id.
  for (const { id, itemType, itemId } of rows('Shops'))
    if (!has(kinds[Number(itemType)]!, itemId)) wrong.push(`Shops ${id}: sells no thing ${itemId}`);

  for (const [name, column, target] of references) {
    for (const row of rows(name)) {
      for (const id of several(row[column])) {
        // The number 0, an empty text and undefined are all falsy, but a "0" cut from a text is
        // not, so it needs a test of its own.
        if (id && id !== '0' && !has(target, id))
          wrong.push(`${name} ${row.id}: ${column} names no ${target} ${id}`);
      }
    }
  }

  for (const [name, level, of] of fromZero) {
    // Hides the imported `kindOf` inside this loop. It names the group a row belongs to: star 5
    // and rarity 2 give "5 2". Without columns each row gives an empty text, so the whole table is
    // one group.
    const kindOf = (row: Record<string, unknown>) => of.map(column => row[column]).join(' ');
    // Groups that have their level 0. The comparison is strict, so a level written as the text "0"
    // would not count.
    const begun = new Set(rows(name).flatMap(row => (row[level] === 0 ? kindOf(row) : [])));
    // The set makes a group without its level 0 show up once, not once for each of its rows. A
    // table without rows has no groups and passes.
    for (const kind of new Set(rows(name).map(kindOf)))
      if (!begun.has(kind)) wrong.push(`${name} ${kind}: no level 0`);
  }

  for (const [name, charge] of packs) {
    for (const row of rows(name)) {
      // Undefined means that this row is not sold for money, as with a `RechargeActivitys` row of
      // type 1.
      const wanted = charge(row);
      if (!wanted) continue;
      // The channels are those found in `Charges` itself, so one that has some charges must have
      // them for all of the packs. Without any charges there is no channel, and nothing is
      // reported.
      for (const channel of new Set(rows('Charges').map(one => one.channel))) {
        // Only the columns named in `wanted` are compared, and strictly. A `LoopGifts` row with
        // price 30 and no level asks for `buyType` 12 and price 30, whatever `type2` the charge
        // has.
        const found = rows('Charges').filter(
          one =>
            one.channel === channel &&
            Object.entries(wanted).every(([column, value]) => one[column] === value),
        );
        // None means that the pack can't be bought on that channel; two or more mean that its
        // columns don't tell which charge is meant.
        if (found.length !== 1) wrong.push(`${name} ${row.id}: ${found.length} charges on ${channel}`);
      }
    }
  }

  // In a running game the functions stand among the tasks, as the same rows
  for (const row of rows('FunctionOpens')) {
    const task: unknown = tables.Tasks?.[Number(row.id)];
    // Compares the objects themselves, not what is in them: an equal copy under the same id is
    // still reported.
    if (task && task !== row) wrong.push(`FunctionOpens ${row.id}: also a task`);
  }
  // Ids and levels must both run 1, 2, 3 and on. After one gap each later row is out of step as
  // well, so the first message is the one to look at.
  rows('PlayerLevels').forEach((row, i) => {
    if (row.roleLevel !== i + 1 || row.id !== i + 1) wrong.push(`PlayerLevels ${row.id}: a gap before it`);
  });
  rows('InstanceCitys').forEach((row, i) => {
    // Ids go up by one from 400101, with five cities to a chapter: the fifth, 400105, is in
    // chapter 1, and 400106 opens chapter 2.
    if (row.id !== 400_101 + i || row.chapter !== 1 + Math.floor(i / 5))
      wrong.push(`InstanceCitys ${row.id}: out of line`);
  });
  for (const [name, of, target, columns] of grades) {
    // Both sides are turned into the same sort of key, column by column in the order listed, so
    // the `id` of a pet can meet the `petId` of its levels. A missing value counts as 0 and
    // matches a row that has 0 there.
    const kindOf = (row: Record<string, unknown>, names: string[]) =>
      names.map(one => row[one] || 0).join(' ');
    // Gathered once for each pair of tables, so that each row below needs only a look into the
    // set.
    const known = new Set(rows(target).map(row => kindOf(row, columns)));
    for (const row of rows(name))
      if (!known.has(kindOf(row, of)))
        wrong.push(`${name} ${row.id}: no ${target} of its ${of.join(' and ')}`);
  }
  return wrong;
}
