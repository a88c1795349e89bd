/*
 * Rolls a single blow between two units from their attributes alone: whether it lands, its damage,
 * and whether that is multiplied.
 */
import { criticalFactor, damageOf, type Fighter, isCritical, isHit } from '~/data/attr/battleRules';
import { random } from '~/engine';

interface Unit {
  attr: Fighter;
}

const MISS = -1;
const HIT = 0;
const CRITICAL = 1;

/** Blows that the client rolls itself. */
const battleUtil = {
  /** One blow: `type` -1 misses, 0 hits, 1 is critical. */
  onhookDamage({ attr: attacker }: Unit, { attr: defender }: Unit): { type: number; damage: number } {
    // A miss returns before anything else is drawn, so the critical roll takes place only for
    // blows that land.
    if (!isHit(attacker, defender, random)) return { type: MISS, damage: 0 };
    const damage = damageOf(attacker, defender);
    if (!isCritical(attacker, defender, random)) return { type: HIT, damage };
    return { type: CRITICAL, damage: damage * criticalFactor(attacker) };
  },
};
export default battleUtil;
