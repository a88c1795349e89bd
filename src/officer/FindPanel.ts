/*
 * Gives panels about finds their common heading, picture and story, and builds the dialog around
 * them. The dialog names its nodes after the fields of the class, and a subclass fills them
 * through tell and adds its own controls as the body.
 */
import type { LookforRow } from '~/data/rows';
import { Component, type Kids, type Label, type Sprite, type Tree } from '~/engine';
import { clip, label, modal, sprite } from '~/ui/kit';
import uiUtils from '~/ui/uiUtils';
import { groundOf } from './finds';

/** Tells what has happened while exploring. */
export default abstract class FindPanel extends Component {
  heading!: Label;
  ground!: Sprite;
  eventDesc!: Label;

  protected tell({ eventIcon, eventDesc }: Pick<LookforRow, 'eventIcon' | 'eventDesc'>): void {
    this.heading.string = eventIcon;
    this.eventDesc.string = eventDesc;
    // The picture follows from the same icon text that serves as the heading, so the two always
    // change together.
    uiUtils.loadImg(groundOf(eventIcon), this.ground);
  }
}

/**
 * Other widths derive from this one: the picture gets 580 - 24 = 556, which is the width less the
 * side padding of 12 each, and the story 580 - 72 = 508.
 */
const W = 580;

/** Its dialog: a view of the place, the story, and what can be done. */
export const findDialog = <C extends FindPanel>(...body: Kids<C>): Tree<C> =>
  modal<FindPanel>(
    ' ',
    { w: W, title: 'heading', pad: [12, 12, 28, 12] },
    clip<FindPanel>(
      { w: W - 24, h: 240 },
      sprite<FindPanel>('ground', '', { cover: true, at: { left: 0, right: 0, top: 0, bottom: 0 } }),
    ),
    label<FindPanel>('eventDesc', ' ', {
      size: 22,
      lineHeight: 32,
      w: W - 72,
      wrap: true,
      align: 'center',
      anchor: [0.5, 1],
      self: 'center',
    }),
    ...body,
  );
