import ShownHero from '~/data/attr/ShownHero';
import { heroAt } from '~/data/bag/formation';
import stanceData from '~/data/stanceData';
import type HeroVo from '~/data/vo/HeroVo';
import type TeamVo from '~/data/vo/TeamVo';
import {
  Component,
  type Digits,
  type Label,
  type Name,
  type Node,
  type Options,
  prefab,
  type Tree,
} from '~/engine';
import { clip, column, digits, iconButton, label, row, skin, sprite, use } from '~/ui/kit';
import type HeroHeader from '~/ui/kit/HeroHeader';
import { heroHeader } from '~/ui/kit/HeroHeader';
import { perLook } from '~/ui/kit/perLook';
import { BETWEEN } from '~/ui/kit/places';
import type SlotCell from '~/ui/kit/SlotCell';
import { slotCell } from '~/ui/kit/SlotCell';
import Lang from '~/words/Lang';
import { showOthers, showWorn, type WornKind } from './wearing';

/** Heroes of a formation. */
const HEROES = 5;

export interface Board {
  location: number;
  /** Another player's team: nothing in it can be changed. */
  team?: TeamVo;
  /** What its seats hold. Without it the panel fills them. */
  worn?: WornKind;
  /** Heroes that have no such seats are passed over. */
  shows?(hero: HeroVo): boolean;
  /** The first hero follows the last. */
  round?: boolean;
  /** What is told below the hero. */
  values?(shown: ShownHero): readonly string[];
  /** What else the panel draws: for each hero, and after each change. */
  drawn?(shown: ShownHero): void;
}

/** A hero of a formation with places for what it wears, its strength, and the way to the next hero. */
export default class SeatBoard extends Component {
  header!: HeroHeader;
  power!: Digits;
  seats: SlotCell[] = [];
  values: Label[] = [];
  left!: Node;
  right!: Node;
  location = 0;
  private board: Board = { location: 0 };

  show(board: Board): void {
    this.board = board;
    this.location = board.location;
    if (!this.has(board.location)) this.location = this.next(1, true) ?? board.location;
    this.draw();
  }

  /** Reads all anew. */
  draw(): void {
    const { board, location } = this;
    const shown = board.team ? ShownHero.of(board.team, location) : ShownHero.standing(location);
    this.left.active = this.next(-1) !== undefined;
    this.right.active = this.next(1) !== undefined;
    if (!shown) return;
    this.header.show(shown.hero);
    this.power.text = `-${shown.power}`;
    const { worn } = board;
    if (worn)
      for (const [position, seat] of this.seats.entries()) {
        if (board.team) showOthers(seat, worn, shown.place, position);
        else showWorn(seat, worn, { location, position }, () => this.isValid && this.draw());
      }
    const values = board.values?.(shown) ?? [];
    this.values.forEach((value, i) => {
      value.string = values[i] ?? '';
    });
    board.drawn?.(shown);
  }

  private has(location: number): boolean {
    const { team, shows } = this.board;
    const hero = team ? team.getBattelHeroVo(location)?.heroVo : heroAt(location);
    return !!hero && (shows?.(hero) ?? true);
  }

  /** Where the next hero in a direction stands. */
  private next(direction: 1 | -1, round = this.board.round): number | undefined {
    for (let step = 1; step < HEROES; step++) {
      const at = this.location + direction * step;
      const location = round ? (at + HEROES) % HEROES : at;
      if (this.has(location)) return location;
    }
    return undefined;
  }

  /** By the arrows: -1 or 1. */
  turn(_event: unknown, direction: 1 | -1): void {
    this.location = this.next(direction) ?? this.location;
    this.draw();
  }

  /** The hero panel below shows what has changed, and puts out its dots. */
  onDestroy(): void {
    if (!this.board.team) stanceData.formationUI?.refreshMainPanel();
  }
}

const SEAT = 92;
/** A seat with its name, and the air between two. */
const HIGH = SEAT + 28 + 10;
const FIGURE = 300;
const VALUE = 30;

interface Look {
  w?: number;
  /** Height of the hero's part; by itself it has room for its seats. */
  h?: number;
  /** Places for what is worn, half of them on either side. */
  seats?: number;
  /** Values that are told below. */
  values?: number;
  /** Picture behind the hero. */
  ground?: string;
}

const heightOf = ({ h, seats = 0, values = 0 }: Look) => {
  const hero = h ?? Math.max(FIGURE + 70, Math.ceil(seats / 2) * HIGH + 16);
  const told = values ? 54 + Math.ceil(values / 2) * VALUE : 0;
  return { hero, told, all: hero + (told && told + BETWEEN) };
};

const boardPrefab = perLook((look: Look & { w: number }) => {
  const { w, seats = 0, values = 0, ground = 'bg/general/tavrin_general_bg' } = look;
  const { hero, told, all } = heightOf(look);
  const side = (from: number, to: number) =>
    column<SeatBoard>(
      { w: SEAT, justify: 'around' },
      ...Array.from({ length: to - from }, () =>
        slotCell<SeatBoard>('seats[]', '', { size: SEAT, named: true }),
      ),
    );
  const half = Math.ceil(seats / 2);
  const middle = w - 2 * (seats ? SEAT + 12 : 0) - 24;
  const arrow = { z: 9, hidden: true };
  const beside = seats ? SEAT + 16 : 8;
  return prefab(
    SeatBoard,
    column<SeatBoard>(
      { w, h: all, gap: BETWEEN },
      clip<SeatBoard>(
        { w, h: hero },
        sprite('', ground, { cover: true, at: { left: 0, right: 0, top: 0, bottom: 0 } }),
        row<SeatBoard>(
          { grow: 1, pad: [8, 12], justify: 'between' },
          !!seats && side(0, half),
          column<SeatBoard>(
            { grow: 1, align: 'center', justify: 'end', gap: 6 },
            heroHeader('header', { w: middle, h: Math.min(FIGURE, hero - 60), voice: 'never' }),
            digits('power', 'tavrin_mainCity', 'main_fight_num-', '', { spacing: -5, align: 'center' }),
          ),
          !!seats && side(half, seats),
        ),
        iconButton('@left', 'ui:arrowLeft', 'turn', {
          ...arrow,
          arg: -1,
          at: { left: beside, top: hero / 2 },
        }),
        iconButton('@right', 'ui:arrowRight', 'turn', {
          ...arrow,
          arg: 1,
          at: { right: beside, top: hero / 2 },
        }),
      ),
      !!values &&
        skin<SeatBoard>(
          'panelInset',
          { w, h: told, pad: [8, 16], gap: 2 },
          label('', Lang[100035], { size: 20, quality: 5, h: 30 }),
          row<SeatBoard>(
            { wrap: true },
            ...Array.from({ length: values }, () =>
              label<SeatBoard>('values[]', '', { size: 20, w: w / 2 - 16, h: VALUE, fit: true }),
            ),
          ),
        ),
    ),
  );
});

/**
 * `this.board.show({ location, team, worn: 'magic', values: shown => […] })`: the player's own hero, or one of another
 * player's team to look at. With no `seats` the panel has its own cells for what belongs to the hero.
 */
export function seatBoard<C>(
  name: Name<C, SeatBoard>,
  { w = 548, h, seats, values, ground, ...box }: Omit<Options, 'w' | 'h'> & Look = {},
): Tree<C> {
  return use<C, SeatBoard>(name, () => boardPrefab({ w, h, seats, values, ground }), box);
}
