/*
 * Holds the fields and drawing steps shared by panels that show a hero, together with the builders
 * that lay those panels out. The builders bind nodes to the class by field name, so a string such
 * as 'relic' or 'numbers[]' must match a field here. Subclasses supply the data: they call the
 * protected draw methods with a hero, a relic or a weapon, and override btnHandler to answer taps.
 */
import type ShownHero from '~/data/attr/ShownHero';
import type { PartnerRow } from '~/data/rows';
import type MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import type RelicVo from '~/data/vo/RelicVo';
import { Component, type Digits, type Kids, type Label, type Node, type Sprite, type Tree } from '~/engine';
import { magicWeaLevel } from '~/ui/badges';
import { column, digits, flow, label, row, skin, sprite, tapArea, use } from '~/ui/kit';
import type HeroHeader from '~/ui/kit/HeroHeader';
import { heroHeader } from '~/ui/kit/HeroHeader';
import type SlotCell from '~/ui/kit/SlotCell';
import { slotCell } from '~/ui/kit/SlotCell';
import { ownedThing } from '~/ui/kit/things';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import type GeneralCommonUse from './GeneralCommonUse';

/** A hero with its figure, its power, its attributes and bonds, and all that it wears: the player's own or another's. */
export default class HeroSheet extends Component {
  header!: HeroHeader;
  power!: Digits;
  equipList: GeneralCommonUse[] = [];
  relic!: SlotCell;
  magicWeapon!: SlotCell;
  /** How often the magic weapon was washed. */
  washGrade!: Node;
  /** Level, attack, magic defence, rage, physical defence, life. */
  numbers: Label[] = [];
  /**
   * One label for each bond that can be shown; drawHero goes by the length of this list, not by
   * the number of bonds.
   */
  bonds: Label[] = [];
  bg_content!: Sprite;
  bg_down!: Node;

  /** Buttons have numbers: 14 tells details, 21 is the relic, 23 the magic weapon. */
  btnHandler(_event: unknown, _number: number): void {}

  /**
   * Lets a page fit the grounds to its content: the height is for the lower one, the place and
   * picture for the upper.
   */
  refreshBG(height: number, y: number, picture: string): void {
    this.bg_down.height = height;
    this.bg_content.node.y = y;
    uiUtils.loadItemIcon(picture, this.bg_content);
  }

  protected drawHero(shown: ShownHero, bonds: readonly { fetterVo: PartnerRow; isActive: boolean }[]): void {
    const { hero, attributes } = shown;
    // The source order is attack, physical defence, magic defence, life, which differs from the
    // order on screen, so the names matter in the lines below.
    const [attack, phyDef, magDef, life] = shown.numbers;
    this.header.show(hero);
    this.power.text = `-${shown.power}`;
    // The order must match the captions in sheetFacts, as each text goes to the label of the same
    // index. Level and rage are written in full, while the other four are shortened.
    const texts = [hero.LV, ...[attack, magDef].map(short), attributes.rage, ...[phyDef, life].map(short)];
    texts.forEach((text, i) => {
      this.numbers[i]!.string = String(text);
    });
    // Walks the labels rather than the bonds: with four bonds and six labels the last two are
    // emptied and turned white, so nothing stays from the hero before. Bonds beyond the last label
    // are not shown.
    this.bonds.forEach((caption, i) => {
      const bond = bonds[i];
      caption.string = bond?.fetterVo.name ?? '';
      caption.node.color = bond?.isActive ? ColorType.TAVRIN_BLUE : ColorType.TAVRIN_WHITE;
    });
  }

  /**
   * Without a relic the slot is still drawn, with no thing in it.
   */
  protected drawRelic(relic?: RelicVo, fits = false, dot = false, closed = false): void {
    // The mark is set after the spread, so it replaces whatever ownedThing gave, even when it is
    // undefined.
    const thing = relic && { ...ownedThing(relic), mark: fits ? 'relicePartner' : undefined };
    this.relic.show({ thing, dot, closed });
  }

  protected drawMagicWeapon(weapon?: MagicWeaponVo, dot = false, closed = false): void {
    this.magicWeapon.show({ thing: weapon && ownedThing(weapon), dot, closed });
    // Counts the entries of propAttr that are not empty or zero: [5, 0, 3] gives 2. Without a
    // weapon the count is 0, so the grade of an earlier one does not remain.
    magicWeaLevel(this.washGrade, weapon?.propAttr.filter(Boolean).length ?? 0, 0.7);
  }
}

/**
 * The wrapper passes on the value alone; given straight to map, the function would also get the
 * index and the array.
 */
const short = (value: number): string => convertMoneyNum2Str(value);

/** Of a hero with others and with gear. */
const BONDS = 6;
/**
 * The width is also the size of the relic and weapon slots, and half of it, 42, is the left offset
 * of the wash grade.
 */
const PLACE = { w: 84, h: 112 };

/** The grounds behind a sheet, which its pages change by `refreshBG`. */
export const sheetGrounds = (height = 431): Tree<HeroSheet>[] => [
  sprite<HeroSheet>('bg_content', '', { cover: true, at: { left: 0, right: 0, top: 0, bottom: 440 } }),
  skin<HeroSheet>('dialog', {
    name: 'bg_down',
    anchor: [0.5, 0],
    at: { left: -12, right: -12, bottom: -12 },
    h: height,
  }),
];

/** The figure with its power; what else belongs to it stands below. */
export const sheetFigure = (...below: Kids<HeroSheet>): Tree<HeroSheet> =>
  column<HeroSheet>(
    { grow: 1, align: 'center', justify: 'end', gap: 10, pad: [0, 0, 8, 0] },
    heroHeader('header', { w: 400, h: 310, size: 1.2 }),
    digits('power', 'tavrin_mainCity', 'main_fight_num-', '', { spacing: -7, align: 'center' }),
    ...below,
  );

/** What the hero wears, on both sides of its figure. The cell is that of a piece. */
export function sheetGear(
  cell: Parameters<typeof use<HeroSheet, GeneralCommonUse>>[1],
  middle: Tree<HeroSheet>,
): Tree<HeroSheet> {
  // Only the count of the arguments has an effect, one cell for each; the values tell the reader
  // which place a cell takes. Every cell binds to the same list, so the order of the calls
  // matters.
  const gear = (...places: number[]) =>
    places.map(() => use<HeroSheet, GeneralCommonUse>('equipList[]', cell));
  // Three pieces and the relic stand on the left, three pieces and the magic weapon on the right,
  // with the figure given by the caller between them.
  return row<HeroSheet>(
    { grow: 1, justify: 'between', pad: [4, 0] },
    column<HeroSheet>(
      { justify: 'between' },
      ...gear(0, 1, 2),
      slotCell('relic', 'btnHandler', { size: PLACE.w, named: true, arg: 21 }),
    ),
    middle,
    column<HeroSheet>(
      { justify: 'between' },
      ...gear(3, 4, 5),
      column<HeroSheet>(
        PLACE,
        slotCell('magicWeapon', 'btnHandler', { size: PLACE.w, named: true, arg: 23 }),
        column<HeroSheet>({ name: 'washGrade', w: 0, h: 0, at: { left: PLACE.w / 2, top: 122 } }),
      ),
    ),
  );
}

/** Captions of three numbers, each with its value. */
const numbers = (captions: string) =>
  column<HeroSheet>(
    { grow: 1, gap: 4 },
    ...captions
      .split('\n')
      .map(caption =>
        flow<HeroSheet>(
          { gap: 2, justify: 'start', h: 26 },
          label('', caption, { size: 18 }),
          label('numbers[]', '', { size: 18, quality: 2 }),
        ),
      ),
  );

/**
 * Shared by both insets of sheetFacts, so that they keep the same height and padding and differ
 * only in width.
 */
const box = { h: 132, pad: [8, 14] as const, gap: 4 };

/** Attributes and bonds. */
export const sheetFacts = (): Tree<HeroSheet> =>
  row<HeroSheet>(
    { gap: 10, self: 'stretch' },
    skin<HeroSheet>(
      'panelInset',
      { w: 336, ...box },
      row<HeroSheet>(
        { justify: 'between' },
        label('', Lang[101155], { size: 20, quality: 5 }),
        tapArea('', 'btnHandler', { arg: 14 }, label('', '详情>>', { size: 20, quality: 3 })),
      ),
      row<HeroSheet>({}, numbers(Lang[101394]), numbers(Lang[101395])),
    ),
    skin<HeroSheet>(
      'panelInset',
      { w: 270, ...box },
      label('', Lang[101393], { size: 20, quality: 5 }),
      row<HeroSheet>(
        { wrap: true },
        ...Array.from({ length: BONDS }, () =>
          label<HeroSheet>('bonds[]', '', { size: 18, w: 120, h: 26, fit: true }),
        ),
      ),
    ),
  );
