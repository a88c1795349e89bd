import { type Growth, growth, type Keeper } from '~/data/growth';
import modelData from '~/data/modelData';
import EquipVo from '~/data/vo/EquipVo';
import HeroContractVo from '~/data/vo/HeroContractVo';
import HeroVo from '~/data/vo/HeroVo';
import MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import RelicVo from '~/data/vo/RelicVo';
import RuneVo from '~/data/vo/RuneVo';
import type { Player } from '../player';
import { functionOpen } from '../wear';

/** How far things grow, by the game's ways of growing. */
export type Plan = { [Way in keyof typeof growth]?: number };

/** The functions that open some of these ways. */
const functions: Plan = {
  awakening: 18,
  breach: 19,
  contract: 26,
  shield: 27,
  relicLevel: 31,
  relicAdvance: 31,
  starPower: 37,
  enchantment: 43,
  runeSeal: 47,
  gemSoul: 51,
  magicWeapon: 52,
};

/** The ways in which a kind of thing grows. */
type WaysOf<Thing> = {
  [Way in keyof Plan]-?: (typeof growth)[Way] extends Growth<Thing> ? Way : never;
}[keyof Plan];

/** A value object of a record. */
function of<Vo extends { init(record: never): void }>(
  Kind: new () => Vo,
  record: Parameters<Vo['init']>[0],
): Vo {
  const vo = new Kind();
  vo.init(record);
  return vo;
}

/**
 * Raises all that a player uses to the levels of a plan, step by step, as far as the tables go and their conditions
 * hold. Only the price isn't asked.
 */
export function train(me: Player, plan: Plan): void {
  const keeper: Keeper = {
    level: me.level,
    title: me.title,
    count: () => Number.POSITIVE_INFINITY,
    functionOpen: id => functionOpen(me, id),
    heroes: [],
    equips: [],
    runes: [],
    relics: [],
  };
  const grown = <Thing>(start: Thing, ...ways: WaysOf<Thing>[]): Thing => {
    let thing = start;
    for (const way of ways) {
      const wanted = plan[way];
      const opens = functions[way];
      if (!wanted || (opens && !functionOpen(me, opens))) continue;
      const record = growth[way] as unknown as Growth<Thing>;
      while (
        record.level(thing) < Math.min(wanted, record.top(thing)) &&
        record.price(thing) &&
        (record.gates?.(thing, keeper) ?? []).every(({ holds }) => holds)
      )
        thing = record.next(thing);
    }
    return thing;
  };
  const used = <Piece extends { status: number }>(pieces: Piece[]) => pieces.filter(({ status }) => status);

  for (const record of used(me.generalList)) {
    let hero = grown(
      of(HeroVo, record),
      'heroLevel',
      'advancement',
      'awakening',
      'emblems',
      'shield',
      'magicSkill',
    );
    for (const slot of hero.skillLevel.keys()) hero = grown({ hero, slot }, 'skill').hero;
    for (const [bead, power] of Object.values(modelData.getAllStarPowerNames() ?? {}).entries())
      hero = grown({ hero, bead, power }, 'starPower').hero;
    const { LV: level, intensifyLevel, reincarnateLevel, awakenLevel, skillLevel } = hero;
    const { troopEquipLevel, shieldLv, starForceBead, magicSkillLv } = hero;
    Object.assign(record, { level, intensifyLevel, reincarnateLevel, awakenLevel, skillLevel });
    Object.assign(record, { troopEquipLevel, shieldLv, starForceBead, magicSkillLv });
  }
  for (const record of used(me.equipmentList)) {
    const piece = grown(of(EquipVo, record), 'strengthening', 'refining', 'breach', 'enchantment');
    const { LV: level, enchantLevel, breachLevel, enchantmentLv } = piece;
    Object.assign(record, { level, enchantLevel, breachLevel, enchantmentLv });
  }
  for (const record of used(me.runeList)) {
    const {
      LV: level,
      enhanceLevel,
      enchantmentLv,
    } = grown(of(RuneVo, record), 'runeLevel', 'runeGrade', 'runeSeal');
    Object.assign(record, { level, enhanceLevel, enchantmentLv });
  }
  for (const record of used(me.relicList)) {
    const { level, enchantLevel } = grown(of(RelicVo, record), 'relicLevel', 'relicAdvance');
    Object.assign(record, { level, enchantLevel });
  }
  for (const record of used(me.magicWeaponList))
    record.level = grown(of(MagicWeaponVo, record), 'magicWeapon').enhanceLevel;
  for (const record of me.deedList) {
    const { level, enhanceLevel } = grown(of(HeroContractVo, record), 'contract');
    Object.assign(record, { level, enhanceLevel });
  }
  for (const slot of me.stanceList)
    if (slot.generalId)
      slot.gemSoul = slot.gemSoul.map((id, position) => {
        const soul = plan.gemSoul && id < 0 ? growth.gemSoul.next({ position, id }) : { position, id };
        return grown(soul, 'gemSoul').id;
      });
}
