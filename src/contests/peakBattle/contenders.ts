/*
 * Turns the server's two formations into the pair that the bout view draws, with the wager written
 * out as text and room for fields of the caller.
 */
import type { TopBattlefieldFormationVo } from '~/net/messages.generated';
import Lang from '~/words/Lang';
import { convertMainTopNum2Str } from '~/words/shortNumbers';
import type { Contender } from '../tournament/BoutSide';

/** Both sides of a bout as the server tells them: red stands on the left. */
export function contenders(
  [one, other]: readonly TopBattlefieldFormationVo[],
  more: (side: TopBattlefieldFormationVo) => Partial<Contender>,
): [Contender | undefined, Contender | undefined] {
  // The caller's fields come last and so win over those set here.
  const write = (side: TopBattlefieldFormationVo | undefined): Contender | undefined =>
    side && {
      ...side,
      hero: side.heroXmlId,
      lineUp: side.formationHeroXmlId,
      stakes: `${Lang[102010]}${convertMainTopNum2Str(side.wager, 7, true, 0)}`,
      ...more(side),
    };
  // A first side without the left mark changes places with the second; an empty list gives two
  // undefined sides.
  return one?.left ? [write(one), write(other)] : [write(other), write(one)];
}
