import modelData from '~/data/modelData';
import type { Player } from './player';

/** Combat power of a player's formation, roughly: heroes by star and level, and what they wear. */
export function powerOf(me: Player): number {
  let power = 0;
  for (const slot of me.stanceList) {
    const hero = me.generalList.find(one => one.id === slot.generalId);
    const row = hero && modelData.getHeroXmlInfo(hero.generalXmlId);
    if (!row) continue;
    const growth = 1 + 0.09 * hero.level + 0.1 * hero.intensifyLevel + hero.reincarnateLevel;
    const base = (row.phyAtk ?? 0) + (row.magAtk ?? 0) + (row.phyDef ?? 0) + (row.magDef ?? 0);
    const worn = [...slot.equipment, ...slot.gem, ...slot.rune, ...slot.magic, slot.relic, slot.magicWeapon];
    power += (base + 0.1 * (row.hpMax ?? 0)) * growth * (1 + 0.1 * worn.filter(id => id > 0).length);
  }
  return Math.round(power);
}
