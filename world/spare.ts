import type { Breakable, BreakableKind } from '~/data/breakUp';
import { ballForm, equipForm, type Form, heroForm, relicForm, runeForm, weaponForm } from './forms';
import type { Player } from './player';
import { refuse } from './refusal';
import { type Piece, piecesOf, remove } from './things';

const forms = { 3: equipForm, 4: heroForm, 5: runeForm, 9: relicForm, 12: ballForm, 13: weaponForm };

/** A free thing of the bag, with its stack. */
export interface Spare<Vo> {
  piece: Piece;
  vo: Vo;
}

/** What of a kind serves nowhere. */
export function spares<Kind extends BreakableKind>(me: Player, kind: Kind): Spare<Breakable[Kind]>[] {
  const { of } = forms[kind] as unknown as Form<object, Breakable[Kind]>;
  return piecesOf(me, kind).flatMap(piece => (piece.status ? [] : { piece, vo: of(piece) }));
}

/** Takes one copy of each id out of the bag and answers them. A stack that is used up has no more. */
export function takeSpares<Kind extends BreakableKind>(
  me: Player,
  kind: Kind,
  ids: readonly number[],
  result: number,
): Breakable[Kind][] {
  return ids.map(id => {
    const { vo } = spares(me, kind).find(({ piece }) => piece.id === id) ?? refuse(result);
    remove(me, kind, id);
    return vo;
  });
}
