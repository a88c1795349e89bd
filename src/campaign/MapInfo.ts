/*
 * Turns the texts of a map row into cells, lets the board decide each move and draws the outcome.
 * `init` comes first, because it brings the board, the cell size and the fight on which the rest
 * relies; `loadMapInfo` then reads the birth places on that board. `moveToEnemy` collects who
 * stands where, passes it to `board.decide` and lights the answer. Marks for lit cells are kept
 * and used again, while those of the path and of the own heroes are made anew and destroyed.
 */
import type FightContext from '~/battle/FightContext';
import type FightPlayer from '~/battle/FightPlayer';
import type FightUnit from '~/battle/FightUnit';
import { readIds } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { OccupationRow, OnhookMapRow } from '~/data/rows';
import {
  type Action,
  Component,
  call,
  delay,
  fadeIn,
  fadeOut,
  fadeTo,
  forever,
  Node,
  type Point,
  picture,
  random,
  Sprite,
  scaleTo,
  sequence,
  together,
} from '~/engine';
import { Board, type Cell, type Decision, distance, type Walk } from './idle/board';
import { piecesOf } from './idle/pieces';
import { roadRow } from './idle/roadRow';

/** What somebody does in its turn, and whom it strikes. */
export interface Move extends Decision {
  /**
   * Empty when the decision has no target, or when nobody of the other side stands on it.
   */
  enemyUnit?: FightUnit;
}

/** Marks are drawn for cells of this side. */
const MARK = 80;
/**
 * Opacity of a lit cell on which one of the own side stands, fainter than the full 255.
 */
const OWN_PEOPLE = 110;

/**
 * Cells are compared as objects, not by x and y, so a unit's `grid` must be a cell of the same
 * board.
 */
const cellOf = (unit: FightUnit): Cell => unit.grid as Cell;

/**
 * Terrains stay text: `1,2` becomes the two strings `1` and `2`.
 */
const walkOf = ({ accessibleBlock, movingForce, attackDistances }: OccupationRow): Walk => ({
  steps: movingForce,
  reaches: readIds(String(attackDistances), ','),
  terrains: String(accessibleBlock).split(','),
});
/**
 * A missing id counts as 0. The result isn't checked, so the table needs a row for each id that is
 * asked for, 0 included.
 */
const occupationOf = (id?: number): OccupationRow => modelData.getOccupationXmlInfoById(id ?? 0)!;

/** The ground of the idle road: its picture, its cells, who can go where, and the marks that show it. */
export default class MapInfo extends Component {
  bg!: Sprite;
  gridLayer!: Node;

  fightContext!: FightContext;
  mapId = 0;
  mapXmlInfo?: OnhookMapRow;
  /**
   * Holds the place until `init` brings the real board.
   */
  board = new Board(8, 11);
  selfBorns: Cell[] = [];
  littleMonterBorns: Cell[] = [];
  seniorMonterBorns: Cell[] = [];
  littleMonsterIds: number[] = [];
  seniorMonsterIds: number[] = [];
  /** Where monsters come from later. */
  randomBornGrids: Cell[] = [];

  private side = MARK;
  /**
   * One node for each cell that was ever lit; it is hidden between turns and not destroyed.
   */
  private readonly spots = new Map<Cell, Node>();
  /**
   * Those lit since the last `hidePathLines`, which fades just these.
   */
  private readonly litSpots = new Set<Node>();
  private way: Node[] = [];
  private targetGrid?: Node;
  private selected?: Node;
  private readonly playerNodes: Node[] = [];

  init(context: FightContext, board: Board, side: number, births: string): void {
    this.fightContext = context;
    this.board = board;
    this.side = side;
    this.randomBornGrids = board.read(births);
  }

  loadMapInfo(id: number): void {
    const row = roadRow(id);
    this.mapXmlInfo = row;
    this.selfBorns = this.board.read(row?.selfBorns ?? '');
    this.littleMonterBorns = this.board.read(row?.littleMonterBorns ?? '');
    this.seniorMonterBorns = this.board.read(row?.seniorMonterBorns ?? '');
    this.littleMonsterIds = readIds(row?.monsterIds, ',');
    this.seniorMonsterIds = readIds(row?.seniorMonsterIds, ',');
    // The picture is set only when the id changes and has a row. An unknown id empties the birth
    // places but leaves the old picture.
    if (id !== this.mapId && row) this.bg.setPicture(`fight/field/${row.mapName}`);
    this.mapId = id;
  }

  /** Where somebody on the cell stands. */
  calPostionFromGrid({ x, y }: Cell): Point {
    const { side, board } = this;
    // With 8 columns, 11 rows and a side of 80, cell (0, 0) gives x = (0.5 - 4) * 80 = -280 and y
    // = -5.5 * 80 = -440. The half is added to x only, so the point is in the middle of the cell's
    // width but on its edge in height.
    return { x: (x + 0.5 - board.columns / 2) * side, y: (y - board.rows / 2) * side };
  }

  // Who stands where ---------------------------------------------------------------------------------------

  findFightPlayerUnitGrids(side: FightPlayer): Cell[] {
    return side.getAllFightUnits().map(cellOf);
  }

  findEnemyUnitByGrid(side: FightPlayer, cell: Cell): FightUnit | undefined {
    // Holds for the very same cell object; an equal copy would find nobody.
    return side.getAllFightUnits().find(unit => unit.grid === cell);
  }

  /** Places where a monster can come in. */
  findEmptyGrids(): Cell[] {
    const { attFightPlayer, defFightPlayer } = this.fightContext;
    // Units of both sides keep a place from being used.
    const taken = [attFightPlayer, defFightPlayer].flatMap(side => this.findFightPlayerUnitGrids(side));
    return this.randomBornGrids.filter(cell => !taken.includes(cell));
  }

  /** Takes one of the places on which a monster of that kind can stand. */
  findCanStandTerrainGrid(places: Cell[], heroId: number): Cell | undefined {
    const { terrains } = walkOf(occupationOf(modelData.getHeroXmlInfo(heroId)?.occupation));
    const fitting = places.filter(cell => this.board.canStand(cell, terrains));
    // When no place fits, the index 0 of an empty list gives undefined, and nothing is taken away.
    const cell = fitting[Math.floor(random() * fitting.length)];
    // Changes the caller's own array, so the next monster can't get the same cell. Pass a copy if
    // the list is needed later.
    if (cell) places.splice(places.indexOf(cell), 1);
    return cell;
  }

  /** Decides what a unit does, and shows where it could go. */
  moveToEnemy(unit: FightUnit): Move {
    // Has to come before the new cells are lit, since both work on the same nodes; afterwards it
    // would fade the new marks.
    this.hidePathLines();
    const { attFightPlayer, defFightPlayer } = this.fightContext;
    // Seen from the unit: the same code serves attackers and defenders.
    const [own, other] = unit.isAttack ? [attFightPlayer, defFightPlayer] : [defFightPlayer, attFightPlayer];
    const walk = walkOf(
      occupationOf(unit.heroXmlInfo && 'occupation' in unit.heroXmlInfo ? unit.heroXmlInfo.occupation : 0),
    );
    const ownGrids = this.findFightPlayerUnitGrids(own);
    const from = cellOf(unit);
    const move = this.board.decide(from, walk, ownGrids, this.findFightPlayerUnitGrids(other));
    // Cells to walk to come first. A cell that is in both lists has one node, so it ends up with
    // the look of an attack and full opacity.
    this.light(from, move.moveForceGrids, 'move', ownGrids);
    this.light(from, move.attackGrids, 'attack');
    return { ...move, enemyUnit: move.target && this.findEnemyUnitByGrid(other, move.target) };
  }

  // Marks --------------------------------------------------------------------------------------------------

  /** A new mark on the ground; a cell's place tells where. */
  mark(name: string, cell?: Cell, zIndex = 0): Node {
    const node = new Node(name, MARK, MARK);
    node.addComponent(Sprite).show(picture(`board/${name}`));
    // The mark is made at 80, so a side of 60 gives a scale of 0.75.
    node.scale = this.side / MARK;
    if (cell) this.put(node, cell);
    this.gridLayer.addChild(node, zIndex);
    return node;
  }

  private put(node: Node, cell: Cell): void {
    const { x, y } = this.calPostionFromGrid(cell);
    node.setPosition(x, y);
  }

  /** Cells light up one after the other, the nearest first. */
  private light(
    from: Cell,
    cells: readonly Cell[],
    look: 'move' | 'attack',
    own: readonly Cell[] = [],
  ): void {
    const shown = picture(`board/${look}`);
    const full = this.side / MARK;
    for (const cell of cells) {
      const node = this.spots.get(cell) ?? this.mark(look, cell);
      this.spots.set(cell, node);
      this.litSpots.add(node);
      // A kept node may still have the other look from an earlier turn.
      node.getComponent(Sprite)!.show(shown);
      // Ends a fade begun by `hidePathLines`, which would otherwise switch the node off again.
      node.stopAllActions();
      node.active = true;
      node.opacity = own.includes(cell) ? OWN_PEOPLE : 255;
      node.scale = 0;
      // A cell at distance 3 waits 0.18 s. It grows a little past its size and settles at 0.94 of
      // it, which leaves a gap between neighbours.
      node.runAction(
        sequence(delay(0.06 * distance(from, cell)), scaleTo(0.1, 1.1 * full), scaleTo(0.07, 0.94 * full)),
      );
    }
  }

  showPathLines(path: readonly Cell[]): void {
    // Replaces the old list without destroying its nodes, so `hidePathLines` has to run before
    // another path is shown.
    this.way = piecesOf(path).map(({ cell, piece, angle }) => {
      const node = this.mark(piece, cell, 1);
      node.rotation = angle;
      return node;
    });
  }

  hidePathLines(): void {
    // `splice(0)` empties the list while handing out its nodes, so no destroyed node is kept.
    for (const node of this.way.splice(0)) node.destroy();
    for (const node of this.litSpots) {
      node.stopAllActions();
      // Fades first and goes inactive after that; the node stays in `spots` for the next time.
      node.runAction(sequence(fadeTo(0.05, 0), off));
    }
    this.litSpots.clear();
    for (const mark of [this.targetGrid, this.selected]) if (mark) mark.active = false;
  }

  /** Tells who is about to be struck: a frame that stays, and a ring that closes round it. */
  showLockUnit({ node: { x, y } }: FightUnit): void {
    // Both marks are made at the first call and then only moved, shown and hidden.
    this.targetGrid ??= this.mark('target', undefined, 2);
    this.selected ??= this.mark('lock', undefined, 3);
    for (const mark of [this.targetGrid, this.selected]) {
      mark.active = true;
      mark.setPosition(x, y);
    }
    const { selected } = this;
    // A second call during the animation starts the ring afresh from its large size. It fades out
    // at the end, and the frame alone remains.
    selected.stopAllActions();
    selected.scale = 1.8;
    selected.opacity = 50;
    selected.runAction(sequence(together(fadeIn(0.1), scaleTo(0.1, 1)), fadeOut(0.1)));
  }

  /** Tells the player where the own heroes stand. */
  showPlayerNodes(): void {
    // Removes the earlier marks, so calling this twice doesn't double them.
    this.hidePlayerNodes();
    for (const unit of this.fightContext.attFightPlayer.getAllFightUnits()) {
      const node = this.mark('own', cellOf(unit), 1);
      // Each round dims slowly for 1.5 s and is back at full within 0.1 s, until the node is
      // destroyed.
      node.runAction(forever(sequence(fadeTo(1.5, 1), fadeTo(0.1, 255))));
      this.playerNodes.push(node);
    }
  }

  hidePlayerNodes(): void {
    for (const node of this.playerNodes.splice(0)) node.destroy();
  }
}

/**
 * Last step of a fade. It is declared below the class, but has its value by the time a method uses
 * it, because the module has run through by then.
 */
const off: Action = call(node => {
  (node as Node).active = false;
});
