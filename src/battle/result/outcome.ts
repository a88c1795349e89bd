import FightType from '~/data/enums/FightType';
import Lang from '~/words/Lang';
import { battleType } from '../battleTypes';
import { HERO } from '../vo/FightUnitVo';
import type { BattleRecord } from '../vo/records';

/** Answers of the server to "who won". */
export const WON = 0;
export const TIME_OUT = 2;

/** What a result panel holds below its banner. */
export type Body = 'clear' | 'legend' | 'cards' | 'damage' | 'banner' | 'defeat';

export interface Outcome {
  banner: 'won' | 'lost';
  body: Body;
}

/** What a battle of some type shows at its end. Types that count damage have no losers. */
export function outcomeOf(fightType: number, winResult: number): Outcome {
  const body = battleType(fightType).panel ?? 'banner';
  const isWon = body === 'damage' || winResult === WON;
  if (isWon) return { banner: 'won', body };
  return { banner: 'lost', body: body === 'banner' ? body : 'defeat' };
}

/** A lost battle may lead to the first recharge. */
export const leadsToRecharge = (fightType: number, winResult: number): boolean =>
  winResult !== WON && battleType(fightType).offersRecharge;

/** What some types say of a defeat in place of the usual advice. */
export const remarkOn = (fightType: number): { text: string; quality?: number } | undefined =>
  ({
    [FightType.SECRET_AREA]: { text: Lang[101904] },
    [FightType.MINE_WARFARE]: { text: Lang[101905], quality: 5 },
  })[fightType];

/** Stars of a legend stage: one less for each of the first two heroes that fell. */
const starsFor = (fallen: number): number => Math.max(1, 3 - fallen);

/** The same for a battle that was won. */
export function starsWon({ attFightPlayerVo, fightResult }: BattleRecord): number {
  const heroes = new Set(
    (attFightPlayerVo?.fightUnitVos ?? []).filter(unit => unit.unitType === HERO).map(unit => unit.id),
  );
  const fallen = (fightResult?.atkResidueHpList ?? []).filter(
    ({ unitId, residueHp }) => !residueHp && heroes.has(unitId),
  );
  return starsFor(fallen.length);
}
