import { attackOf, criticalFactor, damageOf, isCritical, isHit, type Random } from '~/data/attr/battleRules';
import { readIds } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { EffectRow, SkillRow } from '~/data/rows';
import type { Fields } from '~/net/codec';
import type { AtkResidueHp } from '~/net/messages.generated';
import { HERO_SHIELD } from '../tables/Effects';
import { reached } from './aims';
import { type Hero, type Side, type Strength, specialOf } from './units';

type Record = Fields<'FightDataBack'>;
type Action = Fields<'FightAction'>;
type Damage = Fields<'AttackResultVO'>;

/** The last round in which anything begins; a battle lasts 30 seconds, ten rounds each. */
const LAST_ROUND = 280;
/** Points that a unit surely walks in a round, also while time runs faster. */
const PACE = 36;
/** Rounds between two blows of a unit. */
const REST = { least: 13, more: 5 };
const PET_REST = 90;
const FIRST_PET = 40;
const FULL_RAGE = 1000;
/** Rage that a plain blow brings. */
const RAGE = { least: 200, more: 101 };
/** One plain blow in four is harder by what the magic weapon adds. */
const WEAPON_CHANCE = 0.25;
const ARMS_LENGTH = 80;
/** Units stay in their lanes and spread over the field: a foe aside, or one that others fight, counts as further. */
const LANES = 2.2;
const CROWD = 130;
const PET = 2;
const HERO = 1;

/** Somebody on the field. */
export interface Unit extends Pick<Hero, 'shield' | 'weapon' | 'magic'> {
  id: number;
  side: 0 | 1;
  tile: number;
  x: number;
  y: number;
  /** How far it strikes; 0 for those who come close. */
  reach: number;
  /** Its own attributes, and the same with what buffs add. */
  own: Strength;
  attr: Strength;
  hp: number;
  hpMax: number;
  rage: number;
  skillLevel: number;
  blow: number;
  special: number;
  /** Round from which it can act. */
  ready: number;
  target?: Unit;
  /** Damage that is on its way. */
  coming: number;
  /** Effect → the round in which it ends. */
  buffs: Map<number, number>;
}

/** An effect of a skill that is due in a later round. */
interface Due {
  actor: Unit;
  skillId: number;
  damages: { target: Unit; damage: Damage }[];
}

const tilesOf = new Map<string, { x: number; y: number }[]>();
function place(side: 0 | 1, tile: number): { x: number; y: number } {
  const text = modelData.getConfigById(side ? 10082 : 10081)?.value ?? '';
  let tiles = tilesOf.get(text);
  if (!tiles) {
    tiles = text.split('|').map(entry => {
      const [x = 0, y = 0] = entry.split(',').map(Number);
      return { x, y };
    });
    tilesOf.set(text, tiles);
  }
  return tiles[tile] ?? { x: 0, y: 0 };
}

const isAlive = (unit: Unit): boolean => unit.hp > 0;
/** What a shield takes of a damage. */
const takenOf = ({ shield }: Unit, damage: number): number =>
  shield && damage > 0 ? Math.min(shield.left, Math.floor(damage * shield.share)) : 0;
/** Whether a unit will fall by what is on its way. */
const isDoomed = (unit: Unit): boolean => unit.coming - takenOf(unit, unit.coming) >= unit.hp;
const effectRow = (id: number): EffectRow => modelData.getEffectsById(id) as EffectRow;

/** Computes one battle, round by round, and writes it down as the game plays it. */
export class Battle {
  readonly rounds: Action[][] = [];
  readonly units: Unit[] = [];
  private readonly pets: Unit[] = [];
  private readonly due: Due[][] = [];
  private round = 0;
  /** Something that holds the battle was begun in this round: nothing may follow it. */
  private isHeld = false;

  constructor(
    private readonly sides: readonly [attacker: Side, defender: Side],
    private readonly random: Random,
  ) {
    for (const side of [0, 1] as const) {
      for (const hero of sides[side].heroes) this.addHero(side, hero);
    }
    for (const side of [0, 1] as const) this.addPet(side);
    const shielded = this.units.filter(unit => unit.shield && isAlive(unit));
    this.rounds.push(
      shielded.map(({ id }) => ({
        type: 'addBuff',
        attId: id,
        effects: [{ id: HERO_SHIELD, tarIds: [id] }],
      })),
    );
  }

  private addHero(side: 0 | 1, hero: Side['heroes'][number]): void {
    const row = modelData.getHeroXmlInfo(hero.heroId);
    const hpMax = Math.max(1, Math.round(hero.attr.hpMax));
    // Formations that were kept before special skills were taught know nothing of them
    const own: Strength = Object.assign({ skillAddDmg: 0, skillSubDmg: 0 }, hero.attr);
    const rage = own.rage - (this.sides[side ? 0 : 1].reduceRage ?? 0);
    const { shield, weapon, magic } = hero;
    this.units.push({
      id: this.units.length + 1,
      side,
      tile: hero.tile,
      ...place(side, hero.tile),
      reach: row?.type2 === 1 ? 0 : (row?.atkRng ?? 0),
      own,
      attr: own,
      hp: Math.min(hpMax, Math.max(0, Math.round(hero.hp ?? hpMax))),
      hpMax,
      rage: Math.min(FULL_RAGE, Math.max(0, rage)),
      skillLevel: hero.skillLevel,
      blow: row?.atkSkill ?? 1,
      special: hero.skillLevel ? specialOf(hero.heroId).id : 0,
      ready: 1 + Math.floor(6 * this.random()),
      coming: 0,
      buffs: new Map(),
      ...{ shield: shield && { ...shield }, weapon, magic },
    });
  }

  /** A pet strikes as its heroes do on average, with each star harder, as its panel tells. Nobody strikes it. */
  private addPet(side: 0 | 1): void {
    const { petId, petStar = 0, heroes } = this.sides[side];
    const skill = petId ? modelData.getPetById(petId)?.atkSkill : 0;
    if (!skill || !heroes.length) return;
    const attack = heroes.reduce((sum, { attr }) => sum + attackOf(attr), 0) / heroes.length;
    const own = { ...heroes[0].attr, phyAtk: attack, magAtk: 0, hitRat: 2 };
    this.pets.push({
      ...{ id: this.units.length + this.pets.length + 1, side, tile: 4, x: 0, y: 0, reach: 0 },
      ...{ own, attr: own },
      ...{ hp: 1, hpMax: 1, rage: 0, skillLevel: petStar, blow: skill, special: 0 },
      ...{ coming: 0, buffs: new Map() },
      ready: FIRST_PET + 20 * side,
    });
  }

  /** Fights to the end and tells who won: 0 the attacker, 1 the defender, 2 nobody in time. */
  run(): number {
    for (; this.round <= LAST_ROUND; this.round++) {
      this.isHeld = false;
      this.rounds[this.round] ??= [];
      this.settle();
      this.endBuffs();
      const [own, foes] = [this.living(0), this.living(1)];
      if (!foes.length) return 0;
      if (!own.length) return 1;
      for (const unit of this.units) {
        if (isAlive(unit) && !isDoomed(unit) && unit.ready <= this.round && !this.isHeld) this.act(unit);
      }
      for (const pet of this.pets) if (pet.ready <= this.round && !this.isHeld) this.leap(pet);
    }
    // What is on its way still arrives
    for (; this.round < this.due.length; this.round++) {
      this.rounds[this.round] ??= [];
      this.settle();
      this.endBuffs();
    }
    if (!this.living(1).length) return 0;
    return this.living(0).length ? 2 : 1;
  }

  private living(side: 0 | 1): Unit[] {
    return this.units.filter(unit => unit.side === side && isAlive(unit));
  }

  private write(action: Action): void {
    this.rounds[this.round]!.push(action);
  }

  // Acting -------------------------------------------------------------------------------------------------

  private act(unit: Unit): void {
    const target = this.targetOf(unit);
    if (!target) return;
    if (this.walk(unit, target)) return;
    const isSpecial = unit.special > 0 && unit.rage >= FULL_RAGE && this.isWorthwhile(unit);
    if (isSpecial) unit.rage -= this.random() < (unit.magic ?? 0) ? FULL_RAGE / 2 : FULL_RAGE;
    else unit.rage = Math.min(FULL_RAGE, unit.rage + RAGE.least + Math.floor(RAGE.more * this.random()));
    this.write({ type: 'spChange', attId: unit.id, sp: unit.rage });
    this.cast(unit, target, isSpecial ? unit.special : unit.blow);
    this.isHeld = isSpecial;
    unit.ready = this.round + REST.least + Math.floor(REST.more * this.random());
  }

  /** The one that it fights already, else the nearest that others won't fell anyway. */
  private targetOf(unit: Unit): Unit | undefined {
    const foes = this.living(unit.side ? 0 : 1);
    const left = foes.filter(foe => !isDoomed(foe));
    if (unit.target && left.includes(unit.target)) return unit.target;
    const friends = this.living(unit.side);
    const far = (foe: Unit) =>
      Math.hypot(foe.x - unit.x, LANES * (foe.y - unit.y)) +
      CROWD * friends.filter(one => one !== unit && one.target === foe).length;
    let nearest: Unit | undefined;
    for (const foe of left) if (!nearest || far(foe) < far(nearest)) nearest = foe;
    unit.target = nearest;
    return nearest;
  }

  /** Goes where the target can be struck. Answers whether there was any way to go. */
  private walk(unit: Unit, target: Unit): boolean {
    const side = unit.side ? 1 : -1;
    const goal = unit.reach ? target : { x: target.x + side * ARMS_LENGTH, y: target.y };
    const distance = Math.hypot(goal.x - unit.x, goal.y - unit.y);
    const way = distance - unit.reach;
    if (way <= ARMS_LENGTH / 2) return false;
    unit.x += ((goal.x - unit.x) * way) / distance;
    unit.y += ((goal.y - unit.y) * way) / distance;
    this.write({ type: 'run', attId: unit.id, tarId: target.id });
    unit.ready = this.round + 1 + Math.ceil(way / PACE);
    return true;
  }

  /** Healers wait until somebody is wounded. */
  private isWorthwhile(unit: Unit): boolean {
    const skill = modelData.getSkillXmlInfo(unit.special) as SkillRow;
    const heals = effectRow(readIds(skill.effects, ',')[0]).func === 'heal';
    return !heals || this.living(unit.side).some(({ hp, hpMax }) => hp < 0.8 * hpMax);
  }

  /** A pet leaps out of nowhere; all else waits for it. */
  private leap(pet: Unit): void {
    const target = this.targetOf({ ...pet, target: undefined });
    if (!target) return;
    this.cast(pet, target, pet.blow);
    this.isHeld = true;
    pet.ready = this.round + PET_REST;
  }

  /** Begins a skill. What its effects do is decided now and comes when it is due. */
  private cast(unit: Unit, target: Unit, skillId: number): void {
    const skill = modelData.getSkillXmlInfo(skillId) as SkillRow;
    const delays = readIds(skill.effectsDelay, ',');
    const effects = readIds(skill.effects, ',').map((id, i) => {
      const row = effectRow(id);
      const other = unit.side ? 0 : 1;
      const targets = reached(row.target, unit, target, this.living(unit.side), this.living(other));
      const when = this.round + 1 + (delays[i] ?? 0);
      if (row.isBuff) for (const one of targets) this.strengthen(one, row);
      else this.plan(unit, skillId, row, targets, when);
      return { id, tarIds: targets.map(one => one.id) };
    });
    this.write({ type: 'skill', attId: unit.id, skillId, effects });
  }

  private plan(unit: Unit, skillId: number, row: EffectRow, targets: Unit[], when: number): void {
    const isSpecial = skillId === unit.special;
    let share = (row.atkRBase + row.atkRAdd * unit.skillLevel) / 10_000;
    if (isSpecial) share += unit.attr.skillAddDmg;
    else if (unit.weapon && this.random() < WEAPON_CHANCE) share += unit.weapon;
    const damages = targets.map(target => {
      const resisted = isSpecial && row.func !== 'heal' ? target.attr.skillSubDmg : 0;
      return { target, damage: this.roll(unit, target, row, share - resisted) };
    });
    for (const { target, damage } of damages) target.coming += Math.max(0, damage.hp ?? 0);
    this.due[when] ??= [];
    this.due[when]!.push({ actor: unit, skillId, damages });
  }

  private roll(unit: Unit, target: Unit, row: EffectRow, share: number): Damage {
    const base = { unitId: target.id, effectId: row.id };
    const { random } = this;
    if (row.func === 'heal') return { ...base, hp: -Math.max(1, Math.floor(attackOf(unit.attr) * share)) };
    if (!isHit(unit.attr, target.attr, random)) return { ...base, miss: true };
    const hp = Math.max(1, damageOf(unit.attr, target.attr, share));
    if (!isCritical(unit.attr, target.attr, random)) return { ...base, hp };
    return { ...base, hp: Math.floor(hp * criticalFactor(unit.attr)), crit: true };
  }

  // What comes of it ---------------------------------------------------------------------------------------

  /** Everything due in this round takes effect. The fallen take nothing more. */
  private settle(): void {
    for (const { actor, skillId, damages } of this.due[this.round] ?? []) {
      const told: Damage[] = [];
      for (const { target, damage } of damages) {
        target.coming -= Math.max(0, damage.hp ?? 0);
        if (!isAlive(target)) continue;
        const felt = this.shield(target, damage);
        target.hp = Math.max(0, Math.min(target.hpMax, target.hp - (felt.hp ?? 0)));
        told.push(isAlive(target) ? felt : { ...felt, isDead: true });
      }
      if (told.length) this.write({ type: 'damage', attId: actor.id, skillId, damages: told });
    }
  }

  /** Lets a unit's shield take its part of a damage, and answers what gets through. */
  private shield(unit: Unit, damage: Damage): Damage {
    const { hp = 0 } = damage;
    const taken = takenOf(unit, hp);
    if (!unit.shield || !taken) return damage;
    unit.shield.left -= taken;
    if (!unit.shield.left) unit.buffs.set(HERO_SHIELD, this.round);
    return { ...damage, hp: hp - taken };
  }

  private strengthen(unit: Unit, row: EffectRow): void {
    unit.buffs.set(row.id, this.round + (row.rounds ?? 0));
    this.refresh(unit);
  }

  private endBuffs(): void {
    for (const unit of this.units) {
      if (!unit.buffs.size) continue;
      const over = [...unit.buffs].flatMap(([effectId, until]) => (until <= this.round ? effectId : []));
      if (!over.length) continue;
      for (const effectId of over) unit.buffs.delete(effectId);
      this.refresh(unit);
      if (isAlive(unit)) this.write({ type: 'clearBuff', attId: unit.id, clearBuffs: over });
    }
  }

  /** Counts a unit's buffs onto its own attributes. */
  private refresh(unit: Unit): void {
    const { own } = unit;
    unit.attr = { ...own };
    for (const effectId of unit.buffs.keys()) {
      for (const [name, value] of Object.entries(effectRow(effectId).prop ?? {})) {
        const raised = name.replace(/_R$/, '') as keyof Strength;
        unit.attr[raised] += name.endsWith('_R') ? own[raised] * Number(value) : Number(value);
      }
    }
  }

  // The record ---------------------------------------------------------------------------------------------

  /** The field as it stands before the first round; to be asked before `run`. */
  lineUp(side: 0 | 1): Fields<'FightPlayerVO'> {
    const { playerId, name, head, level, heroes, petId } = this.sides[side];
    const units = this.units.filter(unit => unit.side === side);
    const pet = this.pets.find(one => one.side === side);
    return {
      ...{ playerId, nick: name, head, level, attack: side === 0 },
      fightUnitVos: [
        ...units.map((unit, i) => ({
          ...{ id: unit.id, unitType: HERO, pos: String(unit.tile), heroId: heroes[i].heroId },
          ...{ hp: unit.hp, hpMax: unit.hpMax, sp: unit.rage, spMax: FULL_RAGE, lv: heroes[i].level },
        })),
        ...(pet ? [{ id: pet.id, unitType: PET, petId, lv: level }] : []),
      ],
    };
  }

  /** What is left of the attacker's units, in their order, the pet last. */
  left(): AtkResidueHp[] {
    const own = this.units.filter(unit => unit.side === 0);
    const pet = this.pets.filter(one => one.side === 0);
    return [
      ...own.map(({ id, hp }) => ({ unitId: id, residueHp: hp })),
      ...pet.map(({ id }) => ({ unitId: id, residueHp: 0 })),
    ];
  }
}

export type { Record as BattleRecord };
