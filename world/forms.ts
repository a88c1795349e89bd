import DragonBallVo from '~/data/vo/DragonBallVo';
import EquipVo from '~/data/vo/EquipVo';
import HeroContractVo from '~/data/vo/HeroContractVo';
import HeroVo from '~/data/vo/HeroVo';
import MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import RelicVo from '~/data/vo/RelicVo';
import RuneVo from '~/data/vo/RuneVo';
import type * as wire from '~/net/messages.generated';

/** A thing of a player's record as the game's rules see it, and the way back into the record. */
export interface Form<Data, Vo> {
  /** The kind of thing, as item lists number them. */
  kind: number;
  of(record: Data): Vo;
  enter(record: Data, vo: Vo): void;
}

/** `fields` tells what grows, by the record's names. */
const form = <Data extends object, Vo extends { init(record: Data): void }>(
  kind: number,
  Kind: new () => Vo,
  fields: (vo: Vo) => Partial<Data>,
): Form<Data, Vo> => ({
  kind,
  of(record) {
    const vo = new Kind();
    vo.init(record);
    return vo;
  },
  enter: (record, vo) => void Object.assign(record, fields(vo)),
});

/** All of a hero but what can't grow, so that a new field can't be forgotten. */
type GrownHero = Omit<wire.GeneralVo, 'id' | 'generalXmlId' | 'status' | 'num' | 'talentLevel'>;

export const heroForm = form<wire.GeneralVo, HeroVo>(
  4,
  HeroVo,
  (hero): GrownHero => ({
    level: hero.LV,
    exp: hero.exp,
    intensifyLevel: hero.intensifyLevel,
    reincarnateLevel: hero.reincarnateLevel,
    skillLevel: hero.skillLevel,
    awakenLevel: hero.awakenLevel,
    troopEquipLevel: hero.troopEquipLevel,
    shieldLv: hero.shieldLv,
    starForceBead: hero.starForceBead,
    magicSkillLv: hero.magicSkillLv,
  }),
);

export const equipForm = form<wire.EquipmentVo, EquipVo>(3, EquipVo, equip => ({
  level: equip.LV,
  enchantLevel: equip.enchantLevel,
  breachLevel: equip.breachLevel,
  enchantmentLv: equip.enchantmentLv,
  enchantmentExp: equip.enchantmentExp,
}));

export const runeForm = form<wire.RuneVo, RuneVo>(5, RuneVo, rune => ({
  level: rune.LV,
  exp: rune.exp,
  enhanceLevel: rune.enhanceLevel,
  enchantmentLv: rune.enchantmentLv,
  enchantmentExp: rune.enchantmentExp,
}));

export const relicForm = form<wire.RelicVo, RelicVo>(9, RelicVo, ({ level, enchantLevel }) => ({
  level,
  enchantLevel,
}));

export const ballForm = form<wire.DragonBallVo, DragonBallVo>(12, DragonBallVo, ({ enhanceLevel }) => ({
  enhanceLevel,
}));

export const weaponForm = form<wire.MagicWeaponVo, MagicWeaponVo>(13, MagicWeaponVo, weapon => ({
  level: weapon.enhanceLevel,
}));

export const deedForm = form<wire.DeedVo, HeroContractVo>(7, HeroContractVo, ({ level, enhanceLevel }) => ({
  level,
  enhanceLevel,
}));
