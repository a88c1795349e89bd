/** Places round a middle, the first one above: how far each lies to the right of it and above it. */
export const ringOf = (places: number): [right: number, up: number][] =>
  Array.from({ length: places }, (_, place) => {
    const turn = (2 * Math.PI * place) / places;
    return [Math.round(192 * Math.sin(turn)), Math.round(136 * Math.cos(turn))];
  });
export const RING = { width: 548, height: 376 };
/** The middle lies a little below that of the picture: there is always a place above, but none just below. */
export const LOWERED = 12;
