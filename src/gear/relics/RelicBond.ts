/*
 * Shows which hero a relic is bound to and the attributes that hero gains, or a note where the
 * relic has no bond. The caller's show works out the tier from the grade, adds that tier's growth
 * to the base values and writes the result into rows that the prefab below has built. The labels,
 * arrows and growth values of a row sit at the same index in three arrays, which the prefab fills
 * together.
 */
import { type AttrLine, attrLines, decimals } from '~/data/attr/lines';
import modelData from '~/data/modelData';
import type { AttrMap } from '~/data/rows';
import type RelicVo from '~/data/vo/RelicVo';
import { Component, type Label, type Name, type Node, prefab, type Tree } from '~/engine';
import { column, label, row, skin, sprite, use } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import type ItemFace from '~/ui/kit/ItemFace';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';

const HERO = 4;
/** Grades of advancement from one tier of the bond to the next. */
const TIER = 10;
/**
 * As many rows as the prefab builds; attributes beyond the fourth are not shown.
 */
const LINES = 4;

/**
 * Grades 0 to 9 are tier 0, 10 to 19 tier 1, so grade 25 gives 2.
 */
const tierOf = (grade: number): number => Math.floor(grade / TIER);
const told = (attributes: AttrMap): AttrLine[] => attrLines(attributes, { rate: decimals(0) });

/** The hero that a relic was made for, and what it gives to that one alone. */
export default class RelicBond extends Component {
  bond!: Node;
  none!: Node;
  hero!: ItemFace;
  lines: Label[] = [];
  /** What the next grade adds, where it begins a new tier. */
  ups: Node[] = [];
  more: Label[] = [];

  /** `heroXmlId` is the hero who wears it. */
  show({ enchantLevel, xmlInfo }: RelicVo, heroXmlId?: number): void {
    const { fetterHero, partnerProp, partnerGrowProp } = xmlInfo;
    // A bond counts only if at least one attribute is other than zero; otherwise just the note is
    // visible.
    this.bond.active = Object.values(partnerProp).some(Boolean);
    this.none.active = !this.bond.active;
    if (this.none.active) return;
    const info = modelData.getHeroXmlInfo(fetterHero) ?? undefined;
    this.hero.show({ info, kind: HERO, star: info?.generalRank });
    const tier = tierOf(enchantLevel);
    // A base of 5 with a growth of 2 gives 5 + 2 * 2 = 9 at tier 2. An attribute without growth
    // keeps its base.
    const grown = Object.entries(partnerProp).map(([name, value = 0]) => [
      name,
      value + tier * (partnerGrowProp[name] ?? 0),
    ]);
    const now = told(Object.fromEntries(grown));
    const more = told(partnerGrowProp);
    // True only just before a new tier: at grade 9 the next one is 10, so tier 1 is above 0, while
    // at grade 8 nothing rises.
    const rises = tierOf(enchantLevel + 1) > tier;
    this.lines.forEach((label, i) => {
      const line = now[i];
      label.string = line ? `${line.name}+${line.value}` : '';
      // Green only while the bound hero wears the relic; for another hero, or none, the values
      // stay grey.
      label.node.color = heroXmlId === fetterHero ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_GRAY;
      this.ups[i]!.active = rises && !!line;
      // Matched by name, not by position, because the growth may lack an attribute that the base
      // has.
      this.more[i]!.string = String(more.find(({ name }) => name === line?.name)?.value ?? '');
    });
  }
}

const FACE = 88;
const WIDTH = 504;
const HEIGHT = 166;

const made = prefab(
  RelicBond,
  skin<RelicBond>(
    'panelInset',
    { w: WIDTH, h: HEIGHT, pad: [8, 16], gap: 4 },
    label('', Lang[100041], { size: 20, quality: 5 }),
    row<RelicBond>(
      { name: 'bond', gap: 20 },
      itemFace('hero', { size: FACE, named: true }),
      column<RelicBond>(
        { w: 364 },
        ...Array.from({ length: LINES }, () =>
          row<RelicBond>(
            { h: 28, align: 'center' },
            label('lines[]', '', { size: 20, w: 220, h: 28, fit: true }),
            row<RelicBond>(
              { name: 'ups[]', gap: 6, align: 'center' },
              sprite('', 'ui:up'),
              label('more[]', '', { size: 20, quality: 2 }),
            ),
          ),
        ),
      ),
    ),
    label('@none', Lang[101418], {
      size: 20,
      align: 'center',
      color: 0xb9c4e4,
      at: { left: 16, right: 16, top: 74 },
    }),
  ),
);

/** `this.bond.show(relic, heroXmlId)`. */
export const relicBond = <C>(name: Name<C, RelicBond>): Tree<C> => use<C, RelicBond>(name, () => made);
