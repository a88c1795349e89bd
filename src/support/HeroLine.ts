/*
 * Draws one row of a hero list: face, name, texts and up to two buttons. Whoever shows the list
 * supplies captions and callbacks in HeroToldOf; the row keeps its entry, so a press runs what
 * belongs to the hero on show.
 */
import type HeroVo from '~/data/vo/HeroVo';
import type { Label, Node } from '~/engine';
import { showheroHeadAndLabel } from '~/ui/badges';
import type ItemFace from '~/ui/kit/ItemFace';
import { ownedThing, stateOf } from '~/ui/kit/things';
import viewCell, { type ListData } from '~/ui/list/viewCell';

type Press = readonly [caption: string, press: () => void];

/** A hero with what it brings, and what can be done with it. */
export interface HeroToldOf {
  hero: HeroVo;
  texts: readonly string[];
  /** The gold button. */
  main?: Press;
  /** Leads elsewhere. */
  other?: Press;
}

export default class HeroLine extends viewCell {
  face!: ItemFace;
  heroName!: Label;
  texts: Label[] = [];
  main!: Node;
  mainText!: Label;
  other!: Node;
  otherText!: Label;
  private told?: HeroToldOf;

  init(index: number, { array }: ListData<HeroToldOf>): void {
    const told = array[index];
    // Kept even when undefined: a cell past the end of the array must forget its former hero, or a
    // press could still act on it.
    this.told = told;
    this.node.active = !!told;
    if (!told) return;
    const { hero, texts, main, other } = told;
    this.face.show({ ...ownedThing(hero), state: stateOf(hero) });
    this.heroName.string = hero.getShowName();
    showheroHeadAndLabel(hero.xmlInfo.rarity, this.heroName, hero.xmlInfo.star);
    // Dropping empty texts first closes the gaps: '', 'a', 'b' puts a on the first label and b on
    // the second. Labels left over are cleared.
    const lines = texts.filter(Boolean);
    this.texts.forEach((label, i) => {
      label.string = lines[i] ?? '';
    });
    this.main.active = !!main;
    this.mainText.string = main?.[0] ?? '';
    this.other.active = !!other;
    this.otherText.string = other?.[0] ?? '';
  }

  pressMain(): void {
    this.told?.main?.[1]();
  }
  pressOther(): void {
    this.told?.other?.[1]();
  }
}
