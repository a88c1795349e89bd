import { type Growth, growth } from '~/data/growth';
import modelData from '~/data/modelData';
import { deedForm, equipForm, type Form, heroForm, relicForm, runeForm, weaponForm } from '../forms';
import { isWayOpen, keeperOf, type Way } from '../growth';
import type { Player } from '../player';

/** How far things grow, by the game's ways of growing. */
export type Plan = { [W in Way]?: number };

/** The ways in which a kind of thing grows. */
type WaysOf<Thing> = {
  [W in Way]: (typeof growth)[W] extends Growth<Thing> ? W : never;
}[Way];

/**
 * Raises all that a player uses to the levels of a plan, step by step, as far as the tables go and their conditions
 * hold. Only the price isn't asked.
 */
export function train(me: Player, plan: Plan): void {
  const keeper = keeperOf(me, { count: () => Number.POSITIVE_INFINITY });
  const grown = <Thing>(start: Thing, ...ways: WaysOf<Thing>[]): Thing => {
    let thing = start;
    for (const way of ways) {
      const wanted = plan[way];
      if (!wanted || !isWayOpen(me, way)) continue;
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
  /** Grows the records that are in use. */
  const raise = <Data extends { status: number }, Vo>(
    records: Data[],
    form: Form<Data, Vo>,
    ways: WaysOf<Vo>[],
    more = (vo: Vo) => vo,
  ) => {
    for (const record of records)
      if (record.status) form.enter(record, more(grown(form.of(record), ...ways)));
  };

  const powers = Object.values(modelData.getAllStarPowerNames() ?? {});
  const ofHeroes = ['heroLevel', 'advancement', 'awakening', 'emblems', 'shield', 'magicSkill'] as const;
  raise(me.generalList, heroForm, [...ofHeroes], start => {
    let hero = start;
    for (const slot of hero.skillLevel.keys()) hero = grown({ hero, slot }, 'skill').hero;
    for (const [bead, power] of powers.entries()) hero = grown({ hero, bead, power }, 'starPower').hero;
    return hero;
  });
  raise(me.equipmentList, equipForm, ['strengthening', 'refining', 'breach', 'enchantment']);
  raise(me.runeList, runeForm, ['runeLevel', 'runeGrade', 'runeSeal']);
  raise(me.relicList, relicForm, ['relicLevel', 'relicAdvance']);
  raise(me.magicWeaponList, weaponForm, ['magicWeapon']);
  for (const record of me.deedList) deedForm.enter(record, grown(deedForm.of(record), 'contract'));
  if (!plan.gemSoul || !isWayOpen(me, 'gemSoul')) return;
  for (const slot of me.stanceList) {
    if (!slot.generalId) continue;
    slot.gemSoul = slot.gemSoul.map((id, position) => {
      const soul = { position, id };
      return grown(id < 0 ? growth.gemSoul.next(soul) : soul, 'gemSoul').id;
    });
  }
}
