import modelData from '~/data/modelData';
import type FightUnit from '../FightUnit';
import type FightActionVo from '../vo/FightActionVo';

const MAGIC = 2;

/** What is heard when a unit's blow falls or its shot leaves. */
export function soundOf(unit: FightUnit, { effects }: FightActionVo): string {
  const heals = effects?.some(({ id }) => modelData.getEffectsById(id)?.func === 'heal');
  if (heals) return 'audio/heal';
  if (unit.isPet) return 'audio/Battleblow';
  const { heroXmlInfo } = unit;
  if (heroXmlInfo && 'type1' in heroXmlInfo && heroXmlInfo.type1 === MAGIC) return 'audio/magic';
  return unit.isMelee ? 'audio/sword' : 'audio/arrow';
}
