/*
 * Shows the login rewards of a week as seven slots, with the full reward of one day below them.
 * draw fills the slots from the login rows and from what the store was told, then showDay marks
 * one slot and decides between button and stamp. A tap on a slot runs showDay alone, as the slots
 * themselves stay the same. claim goes through claimLogin, which raises sevenDays, the number that
 * the whole page depends on.
 */
import { daysLoggedIn, Season } from '~/data/events/seasons';
import { Component, type Label, type Node, type Prefab, prefab, type Tree } from '~/engine';
import TabPage, { tabPage } from '~/events/hub/TabPage';
import { button, column, label, skin, tapArea, use } from '~/ui/kit';
import { CAPTION, itemFace, rewardStrip } from '~/ui/kit/faces';
import type ItemFace from '~/ui/kit/ItemFace';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { stamp } from '~/ui/kit/stamp';
import { thingsOf } from '~/ui/kit/things';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { claimLogin } from './claimLogin';
import type { SeasonEvent } from './seasons';

const DAYS = 7;

/** A day with the first thing that it gives. */
export class DaySlot extends Component {
  day!: Label;
  face!: ItemFace;
  selected!: Node;
  taken!: Node;
  /**
   * Does nothing until draw ties the slot to its place.
   */
  tapped = () => {};

  tap(): void {
    this.tapped();
  }
}

/** The rewards for coming, a place for each day; below them what the chosen one holds. */
export default abstract class SeasonDays extends TabPage {
  slots: DaySlot[] = [];
  rewards!: RewardStrip;
  claimButton!: Node;
  claimed!: Node;
  protected abstract readonly season: SeasonEvent;
  /** By the player; by itself the day that comes next is shown. */
  private chosen?: number;

  protected override get store() {
    return this.season.store;
  }

  private get days() {
    return this.season.rows(Season.LOGIN);
  }

  protected draw(): void {
    const { event, store } = this.season;
    const { sevenDays = 0 } = store.told;
    this.showTime(event);
    this.slots.forEach((slot, i) => {
      slot.day.string = format(Lang[105095], i + 1);
      slot.face.show(thingsOf(this.days[i]?.reward)[0]);
      // sevenDays counts the claimed days, and they are claimed in order: with 2, the slots 0 and
      // 1 are stamped.
      slot.taken.active = i < sevenDays;
      slot.tapped = () => this.choose(i);
    });
    this.showDay();
  }

  private get place(): number {
    // The number of claimed days is also the index of the next one: after 2 claims, place 2 is the
    // third day. After all seven, 7 is cut to 6, so the last slot stays marked.
    return this.chosen ?? Math.min(this.season.store.told.sevenDays ?? 0, DAYS - 1);
  }

  choose(place: number): void {
    // Kept through later draws. Place 0 counts as a choice too, because ?? falls back on undefined
    // and null, not on 0.
    this.chosen = place;
    this.showDay();
  }

  private showDay(): void {
    const { place } = this;
    this.slots.forEach(({ selected }, i) => {
      selected.active = i === place;
    });
    const { told } = this.season.store;
    const { sevenDays = 0 } = told;
    this.rewards.show(this.days[place]?.reward);
    this.claimed.active = place < sevenDays;
    // The button is there for the first unclaimed day, if the player has come often enough. With 2
    // claimed and 3 days of coming, place 2 passes; place 1 is claimed already, and place 3 isn't
    // next.
    this.claimButton.active = place === sevenDays && place < daysLoggedIn(told);
  }

  claim(): void {
    const day = this.days[this.place];
    // After the claim a page without a choice moves on to the next day, while a chosen day stays
    // and gets its stamp.
    if (day) claimLogin(this, this.season, day.id, () => this.draw());
  }
}

const SIDE = 72;
const slotPrefab = prefab(
  DaySlot,
  tapArea(
    '',
    'tap',
    { w: SIDE + 10, h: SIDE + CAPTION + 40, pressed: 0.94, align: 'center', gap: 4, pad: [4, 0] },
    label('day', '', { size: 18, align: 'center' }),
    itemFace('face', { size: SIDE, named: SIDE + 10, untouched: true }),
    skin('selected', { name: 'selected', hidden: true, w: SIDE + 8, h: SIDE + 8, at: { left: 1, top: 26 } }),
    stamp('已领取', { name: 'taken', scale: 0.6, at: { left: -24, top: 44 } }),
  ),
);

export const seasonDays = <P extends SeasonDays>(type: new () => P): Prefab<P> => {
  // The order of the slots built here matters, since a slot's index in the list is the place of
  // its day.
  const body = [
    skin<SeasonDays>(
      'panelInset',
      { pad: [10, 6], justify: 'center', dir: 'row' },
      Array.from({ length: DAYS }, () => use<SeasonDays, DaySlot>('slots[]', () => slotPrefab)),
    ),
    skin<SeasonDays>(
      'card',
      { pad: 24, gap: 20, align: 'center' },
      rewardStrip('rewards', { size: 104, named: true, side: 'center', w: 540 }),
      column(
        { w: 200, h: 60 },
        button('@claimButton', Lang[100350], 'claim', { w: 200, at: { left: 0, top: 0 } }),
        stamp('已领取', { name: 'claimed', at: { left: 34, top: 2 } }),
      ),
    ),
  ];
  return tabPage(
    type,
    {
      title: '登录有礼',
      text: '每天登录领取一份好礼',
      picture: 'bg/holidayActivity/Login_topBg',
      time: Lang[100507],
    },
    ...(body as unknown as Tree<P>[]),
  );
};
