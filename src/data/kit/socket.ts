import type { Messages } from '~/net/messages.generated';

/** Where something is worn: a place of the formation, and a position there. */
export interface Place {
  location: number;
  position: number;
}

type WearCommand =
  | 'generalBattle'
  | 'changeHelpBattleGeneral'
  | 'equipAide'
  | 'equipEquipmentSend'
  | 'equipGem'
  | 'equipRune'
  | 'equipMagic'
  | 'equipRelic'
  | 'equipMagicWeapon'
  | 'equipDragonBall'
  | 'equipBattlePartner';

/** What is sent to wear something: the command and its fields. */
export type WearRequest = { [C in WearCommand]: readonly [command: C, body: Messages[C]] }[WearCommand];

/** One system of sockets: all that its slot cell, its chooser, its dot and "wear all" need to know. */
export interface Sockets<Piece> {
  /** Positions at one place. */
  positions: number;
  isOpen(place: Place): boolean;
  /** The officer title that opens it, where titles do. */
  title?(place: Place): number | undefined;
  /** What is worn there now. */
  worn(place: Place): Piece | undefined;
  /** The free pieces that the player holds for this position. */
  pool(place: Place): Piece[];
  /** The clash rule: looks at what the other positions hold, once, and tells which pieces may go here. */
  fits(place: Place): (piece: Piece) => boolean;
  /** Would the piece be better than the one worn? */
  isBetter(piece: Piece, worn: Piece): boolean;
  /** Wears the piece of this id, or takes off what is there with id 0; heroes and equipment are only exchanged. */
  request(place: Place, id: number): WearRequest;
}

/** The pieces that may go into a position. */
export function offers<Piece>(
  sockets: Sockets<Piece>,
  place: Place,
  pool: readonly Piece[] = sockets.pool(place),
): Piece[] {
  return pool.filter(sockets.fits(place));
}

/** The dot of a position: it is open, and something could be worn, or something better than now. */
export function canImprove<Piece>(sockets: Sockets<Piece>, place: Place): boolean {
  if (!sockets.isOpen(place)) return false;
  const worn = sockets.worn(place);
  return offers(sockets, place).some(piece => !worn || sockets.isBetter(piece, worn));
}

/** The best piece for a position when it beats what is worn there; for "wear all". */
export function bestOffer<Piece>(sockets: Sockets<Piece>, place: Place): Piece | undefined {
  if (!sockets.isOpen(place)) return undefined;
  let best = sockets.worn(place);
  for (const piece of offers(sockets, place)) if (!best || sockets.isBetter(piece, best)) best = piece;
  return best === sockets.worn(place) ? undefined : best;
}
