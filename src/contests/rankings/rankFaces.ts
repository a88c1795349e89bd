/*
 * Builds the layout for RankFace in two looks: a tall one for the first place, with the value
 * under the face, and a flat row for the others, with the value at the right. The names given to
 * the parts are the fields that RankFace fills. rankFace places such a face in an owner's layout
 * and ties the tap to a method of that owner.
 */
import { type Method, type Name, type Options, prefab, type Tree } from '~/engine';
import { column, digits, flow, label, sprite, tapArea, use } from '~/ui/kit';
import { caller } from '~/ui/kit/blocks/binding';
import { portrait } from '~/ui/kit/faces';
import { perLook } from '~/ui/kit/perLook';
import RankFace from './RankFace';

const SIDE = 76;
const VALUE = 176;
const NAMES = 228;
/** Width of the first one's face. */
const WIDE = 336;

const texts = (isFirst: boolean) => {
  // Beside the picture and its gap the first one has 336 - 76 - 12 = 248 left for the texts.
  const width = isFirst ? WIDE - SIDE - 12 : NAMES;
  return column<RankFace>(
    { w: width, h: 84 },
    sprite('designation', '', { w: 120, h: 36, at: { left: 0, top: 4 } }),
    label('userName', '', { size: 22, w: width, h: 32, fit: true, at: { left: 0, top: 26 } }),
    label('owner', '', { size: 18, w: width, h: 26, fit: true, at: { left: 0, top: 46 } }),
  );
};

/**
 * The text and the officer's emblem share one area, as RankFace fills only one of them. Both lean
 * left under the first face and right at the end of a row.
 */
const value = (isFirst: boolean) => {
  const align = isFirst ? 'left' : 'right';
  const width = isFirst ? WIDE : VALUE;
  return column<RankFace>(
    { w: width, h: isFirst ? 40 : 84, justify: 'center' },
    label('value', '', {
      size: 20,
      quality: 5,
      w: width,
      h: isFirst ? 34 : 64,
      fit: true,
      lineHeight: 28,
      align,
    }),
    flow(
      {
        name: 'officer',
        gap: 6,
        justify: isFirst ? 'start' : 'end',
        align: 'center',
        at: { left: 0, right: 0, top: isFirst ? 0 : 22 },
        h: 40,
      },
      sprite('rank', ''),
      digits('stars', 'tavrin_border_tiles', 'officerNum-z_', ''),
    ),
  );
};

/**
 * A row is 76 + 228 + 176 wide, plus 24 for the two gaps of 12 between its three parts: 504.
 */
const facePrefab = perLook(({ isFirst }: { isFirst: boolean }) =>
  prefab(
    RankFace,
    column(
      isFirst
        ? { w: WIDE, h: 136, gap: 8 }
        : { w: SIDE + NAMES + VALUE + 24, h: 88, dir: 'row', gap: 12, align: 'center' },
      column(
        { dir: 'row', gap: 12, align: 'start', h: 88 },
        tapArea(
          '',
          'look',
          { pressed: 0.94 },
          portrait('head', { size: SIDE, ground: 'frame', vip: ['vipFrame', 'vipNumber'] }),
        ),
        texts(isFirst),
      ),
      value(isFirst),
    ),
  ),
);

/** `this.face.show(entry, tab)`; a tap on the picture calls the method. With `isFirst` it stands on a card of its own. */
export const rankFace = <C>(
  name: Name<C, RankFace>,
  on: Method<C>,
  { isFirst = false, ...box }: Options & { isFirst?: boolean } = {},
): Tree<C> =>
  use<C, RankFace>(
    name,
    () => facePrefab({ isFirst }),
    box,
    (face, owner) => {
      // The face doesn't know its owner, so the calls are bound here and run by look.
      face.looks = caller(owner, on);
    },
  );
