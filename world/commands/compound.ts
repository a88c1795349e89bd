import { FOUR, fourToOne, joined } from '~/data/compounds';
import { kindOf } from '~/data/itemKinds';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { countOf, giveOne, payOne } from '../things';

const JOIN = 1;
const NOTHING_LEFT = -1;

/** Four free things of one id make one of the next. */
function joinFour(me: Player, type: number, id: number, num: number) {
  const form = fourToOne[type as keyof typeof fourToOne] ?? refuse();
  const made = kindOf(id) === kinds[type] && joined(id);
  if (!made || (num !== 1 && num !== form.all)) refuse();
  const times = num === 1 ? 1 : Math.min(form.most, Math.floor(countOf(me, id) / FOUR));
  if (!times) refuse(NOTHING_LEFT);
  payOne(me, id, FOUR * times, NOTHING_LEFT);
  return { itemVoList: [giveOne(me, made.id, times)] };
}

/** The kind of things that each type joins. */
const kinds: { readonly [type: number]: number | undefined } = { 4: 6, 10: 10, 11: 11 };

export const compound: Handlers = {
  compoundSend: (me, { action, type, star, num }) =>
    action === JOIN ? joinFour(me, type, star, num) : refuse(),
};
