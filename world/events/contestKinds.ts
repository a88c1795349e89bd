import { petPower } from '~/data/attr';
import { getHelpAttr } from '~/data/attr/teamSources';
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

/**
 * Those that a newcomer can enter, by the number that the game tells them apart with. Shares are in hundredths of a
 * percent.
 */
export const contests: Readonly<Record<number, Contest>> = {
  1: { score: (me, span) => doneIn(me, span, Counts.RECRUIT) },
  2: { score: (me, span) => doneIn(me, span, Counts.SEEK_EQUIPMENT) },
  3: stands(({ gemList }) => sum(gemList, ({ xmlId, num }) => num * STEP ** ((xmlId % 1000) - 1))),
  4: stands(({ instanceVo }) => instanceVo?.instanceCityId ?? 0),
  5: stands(me => Math.round(10_000 * getHelpAttr(team(me)))),
  7: { score: spentIn },
  10: stands(me => {
    const { petVoList, dragonBallList } = team(me);
    return sum(petVoList, pet => petPower(pet, dragonBallList));
  }),
  12: stands(({ talentList }) => sum(talentList, ({ level }) => level)),
};
