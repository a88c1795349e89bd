/*
 * Shows the star power beads of one hero and lets the player raise the chosen one. `draw` is the
 * centre: it reads hero, tables and conditions anew, fills the row of beads and passes the chosen
 * one to `drawChosen`. Taps, failed requests and successful growth all come back to it, so no
 * drawn state needs to be patched. With a `team` the hero is another player's and can't be raised.
 */
import config from '~/boot/config';
import type { AttrLine } from '~/data/attr/lines';
import { heroAt } from '~/data/bag/formation';
import { growth, isWorthTap, type Keeper } from '~/data/growth';
import { heroConditions } from '~/data/growth/conditions';
import type { HeroBead } from '~/data/growth/hero';
import { player } from '~/data/growth/player';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { StarPowerRow } from '~/data/rows';
import type HeroVo from '~/data/vo/HeroVo';
import type TeamVo from '~/data/vo/TeamVo';
import { Component, type Label, type Node, type Sprite } from '~/engine';
import gameContext from '~/ui/gameContext';
import type Attributes from '~/ui/kit/Attributes';
import type GrowthStep from '~/ui/kit/GrowthStep';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';
import type StarPowerItem from './StarPowerItem';

/**
 * The result code on which `drawChosen` may offer the missing item.
 */
const SHORT = -1000;
const DUST = 20_155;
/** The offer of star dust in the panel of missing things. */
const DUST_OFFER = 20;

/**
 * Turns a row's attributes into lines for display, without the ` : ` that the keys carry. No row
 * gives an empty list.
 */
const given = (row?: StarPowerRow | false | null): AttrLine[] =>
  row
    ? uiUtils
        .returnShowAttr(row.attr, 1, row.allEffect, false)
        .map(({ key, value }) => ({ name: key.replace(' : ', ''), value }))
    : [];

/** The beads that raise a hero of the best star further: the player's own, or another's to look at. */
export default class StarPowerUI extends Component {
  beads: StarPowerItem[] = [];
  icon!: Sprite;
  beadName!: Label;
  stars: Sprite[] = [];
  caption!: Label;
  gains!: Attributes;
  /** What a locked bead waits for. */
  waits!: Node;
  conditions: Label[] = [];
  /** The way to the next level, and to what it takes. */
  step!: GrowthStep;
  more!: Node;
  /** Said of another player's hero. */
  note!: Node;

  private team?: TeamVo;
  private location = 0;
  private callback?: () => void;
  private chosen = 0;

  init(team?: TeamVo, location = 0, callback?: () => void): void {
    Object.assign(this, { team, location, callback });
  }

  start(): void {
    this.beads.forEach((bead, index) => {
      // Each bead keeps its own index, which is also its index among the powers in `draw`.
      bead.tapped = () => {
        this.chosen = index;
        this.draw();
      };
    });
    // Whatever leaves through the price, including the panel of missing things opened below,
    // closes this panel by it.
    this.step.price!.left = () => gameContext.closePanel(this.node);
    this.draw();
  }

  private get hero(): HeroVo | undefined {
    const { team, location } = this;
    return team ? team.getBattelHeroVo(location)?.heroVo : heroAt(location);
  }

  /** Whose level the conditions are about. */
  private get keeper(): Keeper {
    // Another player's keeper inherits everything from `player` except `level`, which is shadowed
    // by the team's level. `player` itself isn't changed.
    return this.team ? Object.create(player, { level: { value: this.team.lv } }) : player;
  }

  private draw(hasGrown = false): void {
    const { hero, team, keeper, chosen } = this;
    if (!hero) return;
    const powers = Object.values(modelData.getAllStarPowerNames() ?? {});
    const { rarity = 0 } = hero.xmlInfo;
    // Finds the table row for a bead's level plus `more`; a bead without a stored level counts as
    // 0. With a bead at level 4, `more` of 1 asks for the row of level 5.
    const rowOf = ({ bead, power }: HeroBead, more = 0) =>
      modelData.getStarPowerByRLL(rarity, power.id, (hero.starForceBead[bead] ?? 0) + more);
    // Open when every gate holds, and also when there are no gates at all.
    const isOpen = (thing: HeroBead) =>
      (growth.starPower.gates?.(thing, keeper) ?? []).every(({ holds }) => holds);
    const things = powers.map((power, bead): HeroBead => ({ hero, bead, power }));
    this.beads.forEach((cell, index) => {
      // There may be more cells than powers. Such a cell has no thing, gets `undefined` and hides
      // itself.
      const thing = things[index];
      cell.show(
        thing && rowOf(thing)
          ? {
              ...thing.power,
              level: growth.starPower.level(thing),
              isOpen: isOpen(thing),
              chosen: index === chosen,
              dot: !team && isWorthTap(growth.starPower, thing, player),
            }
          : undefined,
      );
    });
    const thing = things[chosen];
    const row = thing && rowOf(thing);
    // Without a row for the chosen bead the details stay as they were. At the highest level `next`
    // is missing, and the gains are shown without a comparison.
    if (thing && row) this.drawChosen(thing, row, rowOf(thing, 1) || undefined, isOpen(thing), hasGrown);
  }

  private drawChosen(
    thing: HeroBead,
    row: StarPowerRow,
    next: StarPowerRow | undefined,
    open: boolean,
    hasGrown: boolean,
  ): void {
    const { hero, power, bead } = thing;
    const isOwn = !this.team;
    uiUtils.loadItemIcon(`module/starPower/${power.icon}`, this.icon);
    this.icon.grey = !open;
    this.beadName.string = power.name;
    // An open bead at level 3 lights the first three stars. A locked one lights none, whatever its
    // row says.
    for (const [i, star] of this.stars.entries())
      star.setFrame('ui', open && i < row.level ? 'star' : 'starOff');
    this.caption.string = open ? Lang[102164] : Lang[102168].trim();
    this.gains.show(given(row), open && next ? given(next) : undefined, hasGrown);
    // Exactly one of three parts shows: the conditions for a locked bead, the note for an open
    // bead of another player, the step for an open one of the player's own.
    this.waits.active = !open;
    this.writeConditions(heroConditions(row.unlock, hero, power.id - 2, this.keeper.level));
    this.note.active = open && !isOwn;
    this.step.node.active = open && isOwn;
    this.more.active = open && isOwn && !config.isAudit;
    if (!open || !isOwn) return;
    const price = this.step.price!;
    // Only the first item of the cost decides on the quick offer. For anything but star dust it is
    // `undefined`, which also clears the offer of the bead chosen before.
    const [first] = readItems(row.compound);
    const quick = first?.id === DUST ? DUST_OFFER : undefined;
    price.quick = quick;
    this.step.show({
      way: growth.starPower,
      thing,
      caption: Lang[101206],
      topCaption: Lang[101162],
      closes: true,
      // The server is told the bead's index as `location`, not the hero's place in the formation.
      send: () => ['levelUpStarForceBead', { generalId: hero.id, location: bead }],
      failed: result => {
        this.draw();
        // The panel opens only if the price itself finds nothing missing, after the beads have
        // been drawn again.
        if (result === SHORT && first && price.missing() === undefined)
          uicreator.showInsufficientPanel(first.id, price.left, quick);
      },
      // Passes `hasGrown` on to the gains, which a plain redraw leaves `false`.
      redraw: () => this.draw(true),
    });
  }

  private writeConditions(conditions: readonly { text: string; holds: boolean }[]): void {
    // Goes by the labels, not the conditions, so that labels left over from a longer list are
    // emptied.
    this.conditions.forEach((label, i) => {
      const condition = conditions[i];
      label.string = condition?.text ?? '';
      label.node.color = condition?.holds ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_RED;
    });
  }

  getMore(): void {
    uicreator.showActiveUI(41, undefined, 40, 9);
  }

  afterClose(): void {
    this.callback?.();
  }
}
