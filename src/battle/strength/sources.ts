/*
 * Breaks the strength of a team down into eleven sources, each with a title and figures to show.
 * `sourcesOf` runs one function per source over the same `TeamVo`. Each picks the gear or levels
 * that count, gathers what they give in bags of attributes and has `sum` turn these into lines,
 * except the shield, whose two figures come straight from its table row. A source the team lacks
 * still gets its entry, with an empty title, so the list keeps its length and order.
 */
import { AttrBag } from '~/data/attr/AttrData';
import { getGemAttr, getNakedMagicWeaponAttr, getRelicAttr, getRuneAttr } from '~/data/attr/gearSources';
import { geStarForceBeadAttr } from '~/data/attr/heroSources';
import { attrLines } from '~/data/attr/lines';
import { exact } from '~/data/attr/numbers';
import { attrPairs } from '~/data/attr/tableLists';
import { getDeedAttr, getFeteAttr, getFeteMasterAttr, getHelpAttr } from '~/data/attr/teamSources';
import { down, type Order, order } from '~/data/kit/order';
import modelData from '~/data/modelData';
import assistantData from '~/data/stores/AssistantData';
import type BattleHeroVo from '~/data/vo/BattleHeroVo';
import type EquipVo from '~/data/vo/EquipVo';
import type MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import type RelicVo from '~/data/vo/RelicVo';
import type TeamVo from '~/data/vo/TeamVo';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** What a team has of one source of strength. */
export interface Source {
  /** 1 to 11, as its icon is numbered. */
  type: number;
  /** Empty while the team has nothing of it. */
  titleInfo: string;
  /** Names and values, to be shown two beside each other. */
  figures: readonly Figure[];
}

export interface Figure {
  name: string;
  value: string | number;
}

/**
 * Lacks the type, which `sourcesOf` adds from the place of the function in `all`.
 */
type Told = Omit<Source, 'type'>;
const nothing: Told = { titleInfo: '', figures: [] };

/**
 * Rounds up: 12.341 with two decimals gives 12.35. `Math.ceil` alone would also lift the noise of
 * floating point, as 0.07 * 100 is 7.000000000000001 and would become 8.
 */
const upTo = (value: number, decimals: number): number => {
  const unit = 10 ** decimals;
  return Math.ceil(exact(value * unit)) / unit;
};

/**
 * The sum of what single things give. A share for everything is kept in each percentage too; here it stands once.
 * `always` names those that are told even when they are 0.
 */
function sum(bags: readonly AttrBag[], ...always: string[]): Figure[] {
  const attr: Record<string, number> = {};
  for (const bag of bags) {
    for (const [name, value] of Object.entries(bag)) {
      if (typeof value !== 'number') continue;
      // The share is taken out bag by bag, before adding, since each bag has its own: with
      // `allAttr` 0.1, a `phyAtk_R` of 0.15 counts as 0.05. `allAttr` itself doesn't end in `_R`
      // and is added whole.
      attr[name] = (attr[name] ?? 0) + (name.endsWith('_R') ? value - bag.allAttr : value);
    }
  }
  // A subtraction may leave a tiny remainder instead of 0, hence the limit. A name in `always` is
  // told only if some bag holds it; without bags there are no lines.
  const told = Object.entries(attr).filter(
    ([name, value]) => always.includes(name) || Math.abs(value) > 1e-9,
  );
  return attrLines(Object.fromEntries(told), {
    flat: value => upTo(value, 3),
    rate: share => `${upTo(share * 100, 2)}%`,
  });
}

/** The first of the best. */
const bestOf = <T>(things: readonly T[], { beats }: Order<T>): T | undefined =>
  things.reduce<T | undefined>((best, thing) => (!best || beats(thing, best) ? thing : best), undefined);

const strongestWeapon = order<MagicWeaponVo>(
  down(weapon => weapon.xmlInfo.star),
  down(weapon => weapon.enhanceLevel),
);
/** Changed relics are better than plain ones. */
const strongestRelic = order<RelicVo>(
  down(relic => relic.xmlInfo.star),
  down(relic => relic.xmlId !== relic.srcId),
  down(relic => relic.enchantLevel),
  down(relic => relic.level),
);
const strongestShield = order<BattleHeroVo>(down(hero => hero.heroVo.shieldLv));

const TOP_STAR = 7;
/** What a melted stone keeps of its strength. */
const MELTED = 0.8;

function gems({ battleHeroList }: TeamVo): Told {
  // Only a team without heroes has nothing here; heroes without gems get a score of 0 and a share
  // of 0%.
  if (!battleHeroList.length) return nothing;
  const worn = battleHeroList.flatMap(hero => hero.gemVoList);
  const score = worn.reduce((total, { xmlInfo }) => total + (xmlInfo?.score ?? 0), 0);
  return { titleInfo: format(Lang[101995], score), figures: sum(battleHeroList.map(getGemAttr), 'allAttr') };
}

function helpers(team: TeamVo): Told {
  const { battleHeroList, helpHeroVoList } = team;
  const heroes = battleHeroList.map(hero => hero.heroVo);
  const worn = battleHeroList.map(hero => hero.equipmentVoList);
  const bonds = assistantData.getAllFetter(heroes, helpHeroVoList, worn).length;
  if (!bonds && !helpHeroVoList.length) return nothing;
  const bag = new AttrBag();
  bag.add('allAttr', getHelpAttr(team));
  return { titleInfo: format(Lang[105335], bonds), figures: sum([bag], 'allAttr') };
}

function runes({ battleHeroList }: TeamVo): Told {
  // A rune without a table row drops out too, since `undefined >= 7` is false.
  const best = battleHeroList.flatMap(hero => hero.runeVoList).filter(rune => rune.xmlInfo?.star >= TOP_STAR);
  if (!best.length) return nothing;
  return { titleInfo: Lang[105337] + best.length, figures: sum([getRuneAttr(best)]) };
}

function contracts({ deedVoList }: TeamVo): Told {
  const made = deedVoList.filter(deed => deed.level > 0);
  if (!made.length) return nothing;
  return {
    titleInfo: format(Lang[105336], made.length),
    figures: sum(made.map(deed => getDeedAttr([deed]))),
  };
}

/**
 * A level without a table row gives an empty bag, which adds nothing to the sum.
 */
function breachOf({ xmlId, breachLevel }: EquipVo): AttrBag {
  const bag = new AttrBag();
  const row = modelData.getEquipBreachModel(xmlId, breachLevel);
  if (!row) return bag;
  for (const [name, value] of attrPairs(row.type, row.value)) bag.add(name, value);
  bag.add('allAttr', row.allEffect || 0);
  return bag;
}

function breaches({ battleHeroList }: TeamVo): Told {
  const worn = battleHeroList.flatMap(hero => hero.equipmentVoList).filter(equip => equip.breachLevel > 0);
  if (!worn.length) return nothing;
  const levels = worn.reduce((total, equip) => total + equip.breachLevel, 0);
  return { titleInfo: Lang[105329] + levels, figures: sum(worn.map(breachOf)) };
}

function shield({ battleHeroList }: TeamVo): Told {
  const best = bestOf(battleHeroList, strongestShield)?.heroVo;
  // Among heroes without shields there is still a best one; its level of 0 finds no row and so
  // leads to `nothing`.
  const row = best?.shieldLv ? modelData.getGeneralShieldsById(best.shieldLv) : undefined;
  if (!best || !row) return nothing;
  return {
    titleInfo: format(Lang[105330], best.shieldLv, best.xmlInfo.name),
    figures: [
      { name: Lang[102143], value: row.maxValue },
      { name: Lang[102144], value: `${row.shieldRate / 100}%` },
    ],
  };
}

function magicWeapon({ battleHeroList }: TeamVo): Told {
  const worn = battleHeroList.flatMap(hero => (hero.magicWeapon?.xmlInfo ? hero.magicWeapon : []));
  const best = bestOf(worn, strongestWeapon);
  const owner = battleHeroList.find(hero => hero.magicWeapon === best);
  // Without any weapon `best` is undefined and `find` may match a hero who wears none, so `best`
  // has to be checked as well as `owner`.
  if (!best || !owner) return nothing;
  return {
    titleInfo: `${Lang[105334]}${best.xmlInfo.name}（${owner.heroVo.xmlInfo.name}）`,
    figures: sum([getNakedMagicWeaponAttr(best)]),
  };
}

function relic({ battleHeroList }: TeamVo): Told {
  const worn = battleHeroList.flatMap(hero => (hero.relic?.xmlInfo ? hero.relic : []));
  const best = bestOf(worn, strongestRelic);
  if (!best) return nothing;
  const owner = battleHeroList.find(hero => hero.relic === best);
  return { titleInfo: Lang[105331] + best.getName(), figures: sum([getRelicAttr(owner)]) };
}

function starPower({ battleHeroList, lv }: TeamVo): Told {
  // The index decides whether a bead counts, the value is its level; beads whose state doesn't
  // hold at the team's `lv` stay out of the total.
  const levels = battleHeroList.flatMap(({ heroVo }) =>
    heroVo.starForceBead.filter((_, bead) => heroVo.getThisStarPowerState(bead, lv)),
  );
  const total = levels.reduce((all, level) => all + level, 0);
  if (!total) return nothing;
  const bags = battleHeroList.map(({ heroVo }) => geStarForceBeadAttr(lv, heroVo));
  return { titleInfo: format(Lang[103086], total), figures: sum(bags) };
}

function matrix({ equipMatrixStoneVoArray: places }: TeamVo): Told {
  const stones = places.flatMap(stone => stone ?? []);
  if (!stones.length) return nothing;
  const bag = new AttrBag();
  for (const { xmlInfo, secondaryAttr1 } of stones) {
    bag.addEach(xmlInfo?.prop);
    // `secondaryAttr1` is the id of another stone row, of which four fifths are added: 10 attack
    // gives 8.
    if (secondaryAttr1) bag.addEach(modelData.getMatrixStoneById(secondaryAttr1)?.prop, MELTED);
  }
  const isFull = stones.length === places.length;
  // The lowest stone sets the master: levels 5, 4 and 3 give 3. One empty place, or a stone
  // without a row, makes it 0.
  const master = isFull ? Math.min(...stones.map(({ xmlInfo }) => xmlInfo?.level ?? 0)) : 0;
  if (master > 0) bag.addEach(modelData.getMatrixMastersById(master)?.prop);
  return { titleInfo: format(Lang[105332], master), figures: sum([bag]) };
}

function sacrifices({ heroFeteLv, equipFeteLv }: TeamVo): Told {
  // One kind is enough to be told, though the title takes the lower level: 3 and 0 give master 0.
  if (heroFeteLv <= 0 && equipFeteLv <= 0) return nothing;
  const rage = new AttrBag();
  rage.add('subRage', modelData.getFeteByTypeAndLevel(2, equipFeteLv)?.reduceRage ?? 0);
  const levels = [heroFeteLv, equipFeteLv] as const;
  return {
    titleInfo: format(Lang[105333], Math.min(...levels)),
    figures: sum([getFeteAttr(...levels), rage, getFeteMasterAttr(...levels)]),
  };
}

/**
 * The order is the numbering: `gems` is type 1, `sacrifices` type 11, and an entry put in between
 * shifts the icons of those after it.
 */
const all = [
  gems,
  helpers,
  runes,
  contracts,
  breaches,
  shield,
  magicWeapon,
  relic,
  starPower,
  matrix,
  sacrifices,
];

/** Where the strength of a team comes from. */
export const sourcesOf = (team: TeamVo): Source[] =>
  all.map((source, i) => ({ type: i + 1, ...source(team) }));
