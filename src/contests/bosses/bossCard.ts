import type { Component, Label, Sprite, Tree } from '~/engine';
import { clip, column, label, skin, sprite } from '~/ui/kit';
import type BossFigure from './BossFigure';
import { bossFigure } from './BossFigure';

type Card = Component & { ground: Sprite; boss: BossFigure; title: Label; mark: Sprite };

const WIDTH = 608;
/** Height of a tall boss at its natural size. */
const TALL = 220;
/** Above the card, for horns. */
const HORNS = 26;

/** A boss on a list: before its own land at the left, what there is to know at the right. */
export const bossCard = <C>(height: number, ...facts: Tree<C>[]): Tree<C> =>
  column<Card>(
    { w: WIDTH, h: height + HORNS },
    clip(
      { at: { left: 0, top: HORNS }, w: WIDTH, h: height },
      sprite('ground', '', { cover: true, w: WIDTH, h: height }),
      skin('dark', { at: { left: 204, right: 0, top: 0, bottom: 0 }, opacity: 190 }),
    ),
    bossFigure('boss', { size: (height - 28) / TALL, at: { left: 104, top: height - 24 + HORNS } }),
    sprite('mark', '', { at: { left: 104, top: height - 26 + HORNS } }),
    column(
      { at: { left: 216, top: 12 + HORNS }, w: 380, h: height - 24, gap: 4 },
      label('title', '', { size: 24, h: 34 }),
      ...(facts as unknown as Tree<Card>[]),
    ),
  ) as unknown as Tree<C>;
