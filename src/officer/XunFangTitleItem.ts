/*
 * Shows one waiting event with its icon, name and remaining time, or an empty slot. The page calls
 * show on the same slot after each loading, so everything drawn is set anew and the old countdown
 * is ended. When the time runs out the page is asked to refresh, which leads back to show; a tap
 * hands the page the event's id.
 */
import modelData from '~/data/modelData';
import timeUtil from '~/data/timeUtil';
import {
  Component,
  type Label,
  type Name,
  type Node,
  type Options,
  prefab,
  type Sprite,
  type Tree,
} from '~/engine';
import type { LookForVo } from '~/net/messages.generated';
import { column, label, skin, sprite, tapArea, use } from '~/ui/kit';
import { countDown } from '~/ui/kit/countDown';
import { BANDITS } from './finds';
import type XunFangUI from './XunFangUI';

/**
 * The side of the square slot. The tap area is 28 taller, 132 in all, to take in the name that
 * starts at 104.
 */
const SIDE = 104;

/** A place for an event that waits; an empty one tells of none. */
export default class XunFangTitleItem extends Component {
  icon!: Sprite;
  what!: Label;
  time!: Label;
  /** Behind the time. */
  strip!: Node;
  private find?: LookForVo;
  private fatherUI?: XunFangUI;
  private stop?: () => void;

  show(find: LookForVo | undefined, fatherUI: XunFangUI): void {
    Object.assign(this, { find, fatherUI });
    const row = find && modelData.getlookforsByid(find.cid);
    // Without a row for the event the icon and name stay blank, though the time still runs.
    this.icon.setPicture(row ? (row.eventType === BANDITS ? 'sign/boss' : 'sign/shop') : '');
    this.what.string = row?.eventIcon ?? '';
    this.strip.active = !!find;
    // Ended even when the slot becomes empty; otherwise the former countdown would go on writing
    // to the same label.
    this.stop?.();
    this.stop = undefined;
    if (!find) return;
    const write = (left: number) => {
      this.time.string = timeUtil.second2Str(left);
    };
    this.stop = countDown(this, find.endTime, write, () => fatherUI.refresh());
  }

  tapped(): void {
    // Only the id is passed, because the page loads the event afresh before it opens a panel.
    if (this.find) this.fatherUI?.showPanel(this.find.id);
  }
}

/**
 * The time strip starts hidden and is revealed by show; it spans 74 to 98, inside the square's
 * lower edge.
 */
const slot = prefab(
  XunFangTitleItem,
  tapArea(
    '',
    'tapped',
    { w: SIDE, h: SIDE + 28 },
    skin('slotEmpty', { w: SIDE, h: SIDE }),
    sprite('icon', '', { w: 72, h: 72, at: { left: 16, top: 6 } }),
    column(
      { name: 'strip', hidden: true, at: { left: 6, top: SIDE - 30 }, w: SIDE - 12, h: 24 },
      skin('dark', { at: { left: 0, right: 0, top: 0, bottom: 0 }, opacity: 150 }),
      label('time', '', { size: 18, quality: 5, align: 'center', at: { left: SIDE / 2 - 6, top: -1 } }),
    ),
    label('what', '', {
      size: 18,
      w: SIDE + 6,
      h: 26,
      fit: true,
      align: 'center',
      at: { left: -3, top: SIDE },
    }),
  ),
);

/** `this.finds[0].show(find, this)`. */
export const findSlot = <C>(name: Name<C, XunFangTitleItem>, options: Options = {}): Tree<C> =>
  use<C, XunFangTitleItem>(name, () => slot, options);
