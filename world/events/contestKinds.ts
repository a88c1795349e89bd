import { petPower } from '~/data/attr';
import { getHelpAttr } from '~/data/attr/teamSources';
import modelData from '~/data/modelData';
import TeamVo from '~/data/vo/TeamVo';
import type { Player } from '../player';
import { Counts } from '../tables/Tasks';
import { teamOf } from '../team';
import { doneIn, type Span, spentIn } from './ledger';

/** What the contests of a new server are about. */
export interface Contest {
  score: (me: Player, span: Span) => number;
  /** It follows from what a player has, not from what he did that day. */
  stands?: boolean;
}

const sum = <T>(list: readonly T[], of: (one: T) => number): number =>
  Math.round(list.reduce((all, one) => all + of(one), 0));
const team = (me: Player) => TeamVo.coverTeamObj2TeamVo(teamOf(me));
const stands = (score: Contest['score']): Contest => ({ score, stands: true });
/** Steps of a gem: each counts three times the one before. */
const STEP = 3;

/** By the number that the game tells them apart with. Shares are in hundredths of a percent. */
export const contests: Readonly<Record<number, Contest>> = {
  1: { score: (me, span) => doneIn(me, span, Counts.RECRUIT) },
  2: { score: (me, span) => doneIn(me, span, Counts.SEEK_EQUIPMENT) },
  3: stands(({ gemList }) => sum(gemList, ({ xmlId, num }) => num * STEP ** ((xmlId % 1000) - 1))),
  4: stands(({ instanceVo }) => instanceVo?.instanceCityId ?? 0),
  5: stands(me => Math.round(10_000 * getHelpAttr(team(me)))),
  6: stands(({ equipmentList }) => sum(equipmentList, ({ breachLevel }) => 100 * breachLevel)),
  7: { score: spentIn },
  8: stands(({ generalList }) => sum(generalList, ({ shieldLv }) => shieldLv)),
  9: stands(({ generalList }) =>
    sum(generalList, ({ starForceBead }) => sum(starForceBead, level => Math.max(0, level))),
  ),
  10: stands(me => {
    const { petVoList, dragonBallList } = team(me);
    return sum(petVoList, pet => petPower(pet, dragonBallList));
  }),
  11: stands(({ magicWeaponList }) =>
    sum(magicWeaponList, ({ level, enhanceLevel }) => level + 10 * enhanceLevel),
  ),
  12: stands(({ talentList }) => sum(talentList, ({ level }) => level)),
  13: stands(({ matrixStone }) =>
    sum(matrixStone, ({ xmlId, num }) => num * (modelData.getItemXmlInfo(xmlId)?.star ?? 1)),
  ),
  14: stands(({ equipmentList }) => sum(equipmentList, ({ enchantmentLv }) => enchantmentLv)),
};
