import type { Component, Label, Sprite, Tree } from '~/engine';
import { clip, column, label, sprite } from '~/ui/kit';
import { BETWEEN } from '~/ui/kit/places';
import type BossFigure from './BossFigure';
import { bossFigure } from './BossFigure';

type Card = Component & { ground: Sprite; boss: BossFigure; title: Label; mark: Sprite };

const WIDTH = 608;
/** Height of a tall boss at its natural size. */
const TALL = 220;

/** A boss on a list: before its own land at the left, what there is to know at the right. */
export const bossCard = <C>(height: number, ...facts: Tree<C>[]): Tree<C> =>
  column<Card>(
    { w: WIDTH, h: height + BETWEEN },
    clip(
      { at: { left: 0, top: 0 }, w: WIDTH, h: height },
      sprite('ground', '', { cover: true, w: WIDTH, h: height }),
    ),
    bossFigure('boss', { size: (height - 28) / TALL, at: { left: 104, top: height - 24 } }),
    sprite('mark', '', { at: { left: 104, top: height - 26 } }),
    column(
      { at: { left: 216, top: 12 }, w: 380, h: height - 24, gap: 4 },
      label('title', '', { size: 24, h: 34 }),
      ...(facts as unknown as Tree<Card>[]),
    ),
  ) as unknown as Tree<C>;
