/*
 * Draws one place for a battle partner, taken or empty. partnerGains turns the row and the
 * partner's grade into two texts, what is gained now and what the next grade adds, and show writes
 * them in green for a partner who is there, in grey otherwise. Taps on the face reach whoever has
 * set tapped.
 */
import { type AttrLine, attrLines } from '~/data/attr/lines';
import { percent } from '~/data/attr/numbers';
import { infoOf } from '~/data/itemKinds';
import type { AttrMap, FightFriendRow } from '~/data/rows';
import { partnerGrade } from '~/data/sockets';
import { rateLabels } from '~/data/vo/attributeLabels';
import type HeroVo from '~/data/vo/HeroVo';
import { Component, type Label, type Node } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';
import { ownedThing } from '~/ui/kit/things';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';

/**
 * Read with the same index as the three steps in partnerGains.
 */
const ordinals = [Lang[101320], Lang[101321], Lang[101322]];

/** The first share that a record gives. */
const firstRate = (record: AttrMap): [key: string, share: number] => {
  // Keys without a rate label are passed over, so plain amounts in the record don't count as
  // shares.
  const found = Object.entries(record).find(([key]) => rateLabels().dic[key]);
  // A record without a share counts as 0, which leaves the sum as it is.
  return found ? [found[0], found[1] ?? 0] : ['', 0];
};
const nameOf = (record: AttrMap): string => {
  const [key, share] = firstRate(record);
  return attrLines({ [key]: share })[0]?.name ?? '';
};
const rate = (share: number) => `+${percent(share, 0)}%`;

/** What a partner brings: by its rebirths now, and what the next one adds. */
export function partnerGains(row: FightFriendRow, grade: number): readonly [now: AttrLine, next: AttrLine] {
  const steps = [row.attr1, row.attr2, row.attr3];
  // The base share and the steps already reached are added up: a base of 0.1 with steps of 0.05
  // each makes 0.2 at grade 2.
  const share = [row.baseAttr, ...steps.slice(0, grade)].reduce((sum, step) => sum + firstRate(step)[1], 0);
  // Grade 0 looks at the first step; at grade 3 there is none left, and the name stays empty,
  // which show relies on.
  const next = steps[grade];
  return [
    { name: nameOf(row.baseAttr), value: rate(share) },
    next
      ? { name: nameOf(next), value: `${rate(firstRate(next)[1])}(${ordinals[grade]}${Lang[101323]}` }
      : { name: '', value: Lang[101318] },
  ];
}

/** A place for a battle partner: who belongs there, and what it brings. */
export default class FightFriendItem extends Component {
  face!: ItemFace;
  placeName!: Label;
  grade!: Label;
  effect!: Label;
  now!: Label;
  next!: Label;
  plus!: Node;
  tapped: () => void = () => {};

  onLoad(): void {
    // Goes through tap, so a handler that is set after loading is still the one called.
    this.face.tapped = () => this.tap();
  }

  /** Nothing for a place that the hero doesn't have. */
  show(row?: FightFriendRow, partner?: HeroVo): void {
    this.node.active = !!row;
    if (!row) return;
    const grade = partnerGrade(partner);
    const [now, next] = partnerGains(row, grade);
    const color = partner ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_GRAY;
    // An empty place shows in grey who belongs there.
    this.face.show(partner ? ownedThing(partner) : { info: infoOf(row.partner, 4), grey: true });
    this.plus.active = !partner;
    const texts: [Label, string][] = [
      [this.placeName, row.name],
      [this.grade, `(${grade}${Lang[101317]}`],
      [this.effect, Lang[101316] + (row.effectStr || infoOf(row.partner, 4)?.name || '')],
      [this.now, now.name + now.value],
      [this.next, next.name + next.value],
    ];
    for (const [label, text] of texts) {
      label.string = text;
      label.node.color = color;
    }
    // A step still to come is grey even beside a partner; the text for the last grade has no name
    // and keeps the colour of the place.
    if (next.name) this.next.node.color = ColorType.TAVRIN_GRAY;
  }

  tap(): void {
    this.tapped();
  }
}
