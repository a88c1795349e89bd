import { condition } from '~/data/growth/conditions';
import ItemXmlId from '~/data/ItemXmlId';
import { type Amount, amountsOf } from '~/data/kit/costs';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type EquipVo from '~/data/vo/EquipVo';
import Lang from '~/words/Lang';
import { countOf, isFree } from '../bag/pieces';
import type { Growth, Keeper, Price } from './step';

/** How equipment grows. */

const changed = (equip: EquipVo, fields: Partial<EquipVo>): EquipVo => Object.assign(equip.copy(), fields);

/** Free pieces never trained, without the one in hand. */
const plain = (equip: EquipVo, me: Keeper, fits: (spare: EquipVo) => boolean): number => {
  const spares = me.equips.filter(spare => isFree(spare) && spare.isPlain() && fits(spare));
  return countOf(spares) - (spares.includes(equip) ? 1 : 0);
};

/** From this VIP level on, strengthening that is lucky brings four levels, not two. */
export const LUCKIER_VIP = 2;

/** For coins, up to the player's own level. A rebirth gives back 90 % where the server has kept no count. */
export const strengthening: Growth<EquipVo> = {
  level: equip => equip.LV,
  top: () => modelData.getMaxPlayerLevel(),
  price: ({ LV, xmlInfo }) => ({
    items: [{ id: ItemXmlId.MONEY, num: modelData.getCostByNTAndStar(LV, LV + 1, xmlInfo.star) }],
  }),
  gates: (equip, me) => [condition(equip.LV < me.level, Lang[101105])],
  isWorth: (_, me) => me.level < 50,
  next: equip => changed(equip, { LV: equip.LV + 1 }),
  refund: ({ LV, cost, xmlInfo }) =>
    LV > 1
      ? [
          {
            id: ItemXmlId.MONEY,
            num: cost || Math.floor(0.9 * modelData.getCostByNTAndStar(1, LV, xmlInfo.star)),
          },
        ]
      : [],
};

/** Items that open into a plain piece, from star 2 on. */
const firstPiece = 20022;

/** Takes another plain piece of the same star; ten steps, and twenty from star 5. */
export const refining: Growth<EquipVo> = {
  level: equip => equip.enchantLevel,
  top: ({ xmlInfo }) => (xmlInfo.star >= 5 ? 20 : 10),
  price({ xmlInfo, enchantLevel }) {
    const row = modelData.getRefiningInfoByStarAndLevel(xmlInfo.star, enchantLevel + 1);
    return row && { items: readItems(row.material), spares: 1 };
  },
  spares: (equip, me) => plain(equip, me, ({ xmlInfo }) => xmlInfo.star === equip.xmlInfo.star),
  next: equip => changed(equip, { enchantLevel: equip.enchantLevel + 1 }),
  before: equip => changed(equip, { enchantLevel: equip.enchantLevel - 1 }),
  refund: equip => amountsOf(modelData.getThingCost(equip.xmlInfo.star, equip.enchantLevel)),
  /** All but the coins, and a piece in place of the one that was used up. */
  returned({ xmlInfo: { star }, enchantLevel }) {
    const [, ...materials] = readItems(modelData.getRefiningInfoByStarAndLevel(star, enchantLevel)?.material);
    return [...materials, { id: firstPiece + star, num: 1 }];
  },
};

/** Takes pieces of the same kind, always at least one. */
export const breach: Growth<EquipVo> = {
  level: equip => equip.breachLevel,
  top: equip => equip.getMaxBreachLv(),
  price({ xmlId, breachLevel }) {
    const row = modelData.getEquipBreachModel(xmlId, breachLevel + 1);
    return row && { items: readItems(row.cost), spares: Math.max(1, row.consume) };
  },
  spares: (equip, me) =>
    plain(equip, me, ({ xmlId, srcId }) => xmlId === equip.srcId || srcId === equip.srcId),
  next: equip => changed(equip, { breachLevel: equip.breachLevel + 1 }),
  before: equip => changed(equip, { breachLevel: equip.breachLevel - 1 }),
  refund: equip => amountsOf(modelData.getEquipBreachCost(equip.xmlId, equip.breachLevel)),
};

/** Experience items of equipment, and what one of each gives. */
const experienceItems = [20174, 20175, 20176];

/** What one of each item gives. */
export const worthOf = (ids: readonly number[]): Amount[] =>
  ids.map(id => ({ id, num: Number(modelData.getItemXmlInfo(id)?.usePara) || 0 }));

/** Some levels take materials, the others experience. */
export const enchantPrice = (
  row: { needMaterials: string; needExp: number } | false | undefined,
  experience: number,
  from: readonly number[],
): Price | undefined => {
  if (!row) return undefined;
  if (row.needMaterials) return { items: readItems(row.needMaterials) };
  return { items: [], experience: { missing: row.needExp - experience, from: worthOf(from) } };
};

/** Experience left over from the levels before stays where a level takes materials. */
export const experienceAfter = (price: Price | undefined, experience: number): number =>
  price?.experience ? 0 : experience;

export const enchantment: Growth<EquipVo> = {
  level: equip => equip.enchantmentLv,
  top(equip) {
    let level = equip.enchantmentLv;
    while (modelData.getEquipEnchantmentById(equip.xmlId, level + 1)) level++;
    return level;
  },
  price: equip => enchantPrice(equip.getEnchantmentNextInfo(), equip.enchantmentExp, experienceItems),
  next: equip =>
    changed(equip, {
      enchantmentLv: equip.enchantmentLv + 1,
      enchantmentExp: experienceAfter(enchantment.price(equip), equip.enchantmentExp),
    }),
  refund: ({ xmlId, enchantmentLv, enchantmentExp }) =>
    amountsOf(modelData.getEquipEnchantmentCost(xmlId, enchantmentLv, enchantmentExp)),
};
