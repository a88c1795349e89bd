import attrData from '~/data/attr/AttrData';
import { heroAt, slots } from '~/data/bag/formation';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { stores } from '~/data/stores';
import timeUtil from '~/data/timeUtil';
import type TeamVo from '~/data/vo/TeamVo';
import { type Button, Component, type Digits, type Finger, type Label, Node } from '~/engine';
import { onConnectionLost } from '~/net/waiting';
import { showheroHeadAndLabel } from '~/ui/badges';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import Lang from '~/words/Lang';
import fetter from './Fetter';
import { aim, isInDiamond, placeOf, rowOf } from './grid';

const TEAM = 5;
/** So many bonds fit into a line. */
const ABREAST = 4;
const TALENTS = 21;
const STONES = 32;
/** Of a hero on the grid, and above all others while it is dragged. */
const depthOf = (cell: number): number => 10 * rowOf(cell) + placeOf(cell);
const ON_TOP = 100;
/** The touch holds a hero by its middle. */
const HELD = 30;

/** A hero on the grid; `location` is its slot in the own formation. */
interface Stander {
  node: Node;
  cell: number;
  location?: number;
}

/** How a team stands in battle. The own heroes can be dragged to another cell of their row. */
export default class Doubtful extends Component {
  /** The nine cells, from the front. */
  cells: Node[] = [];
  /** On each cell: its row may be gone to; and the cell that a dragged hero leaves. */
  rowMarks: Node[] = [];
  startMarks: Node[] = [];
  /** Holds the heroes. */
  nodeLayer!: Node;
  touchNode!: Node;
  /** On the cell below the touch, with the ways that are left there. */
  floorTouch!: Node;
  showlift!: Node;
  showright!: Node;
  zhandouli!: Digits;
  heroNumList!: Label;
  /** Which bonds are complete, a line for each hero. */
  promptNode!: Node;
  bondLines: Node[] = [];
  heroNames: Label[] = [];
  bonds: Label[] = [];
  talentMaster_btn!: Button;
  talentLaw_btn!: Button;
  master_red!: Node;
  talent_red!: Node;

  teamVo?: TeamVo;
  isOther = false;
  private callback?: () => void;
  team: readonly Stander[] = [];
  /** The touch that is followed, the hero that it drags, and the cell where he would go. */
  private finger?: Finger;
  private dragged?: Stander;
  private target?: number;
  /** So many moves were asked for. */
  private moves = 0;

  init(team?: TeamVo, isOther = false, callback?: () => void): void {
    Object.assign(this, { teamVo: team, isOther, callback });
  }

  start(): void {
    this.show();
    if (this.teamVo) return;
    const { touchNode } = this;
    touchNode.on('touchstart', this.touchBegin, this);
    touchNode.on('touchmove', this.touchMove, this);
    touchNode.on('touchend', this.touchEnd, this);
    touchNode.on('touchcancel', this.touchCancel, this);
    // A move that waited to be sent is dropped
    onConnectionLost(() => this.touchCancel(), this);
  }
  afterClose(): void {
    this.callback?.();
  }

  // What is shown

  private show(): void {
    this.endDrag();
    this.nodeLayer.clear();
    this.team = this.teamVo
      ? this.teamVo.battleHeroList.map(({ formation, heroVo }) => this.enter(formation, heroVo.xmlInfo.model))
      : slots.list.flatMap(({ formation, location }) => {
          const hero = heroAt(location);
          return hero ? this.enter(formation, hero.xmlInfo.model, location) : [];
        });
    this.heroNumList.string = `${this.team.length}/${TEAM}`;
    this.showPower();
    this.refreshButtons();
    this.stand();
  }

  private enter(cell: number, model: number | string, location?: number): Stander {
    const node = new Node('hero');
    this.nodeLayer.addChild(node);
    uiUtils.loadGeneralAnimation(model, node);
    return { node, cell, location };
  }

  private showPower(): void {
    const power = this.teamVo ? attrData.getCountPower(this.teamVo) : gameRoleDataManager.roleVo.capacity;
    this.zhandouli.text = `-${power}`;
  }

  private refreshButtons = (): void => {
    const { isOther } = this;
    this.talentLaw_btn.node.active = isOther || timeUtil.functionOpen(TALENTS).isOpen;
    this.talentMaster_btn.node.active = isOther || timeUtil.functionOpen(STONES).isOpen;
    this.talent_red.active = !isOther && !!stores.TalentTreeData?.getAllTalentsRed();
    this.master_red.active = !isOther && !!stores.LawMasterData?.getAllStoneRed();
  };

  /** Everybody where the formation says. */
  private stand(): void {
    for (const hero of this.team) {
      if (hero.location !== undefined) hero.cell = slots.find(hero.location)?.formation ?? hero.cell;
      this.place(hero);
    }
  }

  private place({ node, cell }: Stander): void {
    const at = this.cells[cell - 1];
    if (!at) return;
    node.setPosition(at.x, at.y);
    node.zIndex = depthOf(cell);
  }

  // Buttons

  clickJiacheng(): void {
    this.promptNode.active = !this.promptNode.active;
    if (this.promptNode.active) this.tellBonds();
  }

  private tellBonds(): void {
    const team = this.teamVo ?? attrData.buildTeamVo();
    this.bondLines.forEach((line, i) => {
      const hero = team.battleHeroList[i];
      line.active = !!hero;
      if (!hero) return;
      const { name, rarity, generalRank } = hero.heroVo.xmlInfo;
      const complete = fetter
        .getBattleHeroFetterWhtiTeamVo(hero.location, team)
        .flatMap(({ fetterVo, isActive }) => (isActive ? fetterVo.name : []));
      const told = [complete.slice(0, ABREAST), complete.slice(ABREAST)].map(names => names.join('  '));
      this.heroNames[i]!.string = name;
      showheroHeadAndLabel(rarity, this.heroNames[i], generalRank);
      this.bonds[i]!.string = told.join('\n').trim() || Lang[100666];
    });
  }

  showMeridiansUI(): void {
    uicreator.showMeridiansUI(this.refreshButtons, this.isOther ? this.teamVo : undefined);
  }

  showTalentTreeUI(): void {
    uicreator.showTalentTreeUI(undefined, this.refreshButtons, this.isOther ? this.teamVo : undefined);
  }

  // Dragging

  private cellAt(point: Finger): number | undefined {
    const { x, y } = this.nodeLayer.toLocal(point);
    const found = this.cells.findIndex(cell => isInDiamond(x - cell.x, y - cell.y, cell.width, cell.height));
    return found < 0 ? undefined : found + 1;
  }

  private heroOn(cell: number | undefined): Stander | undefined {
    return this.team.find(hero => hero.cell === cell);
  }

  touchBegin(finger: Finger): void {
    if (this.finger) return;
    this.finger = finger;
    const hero = this.heroOn(this.cellAt(finger));
    // One whose figure is still to come can't be held
    if (!hero?.node.children.length) return;
    this.dragged = hero;
    hero.node.zIndex = ON_TOP;
    this.startMarks[hero.cell - 1]!.active = true;
    this.sameRow(hero.cell);
  }

  touchMove(finger: Finger): void {
    const { dragged } = this;
    if (!dragged || finger !== this.finger) return;
    const { x, y } = this.nodeLayer.toLocal(finger);
    dragged.node.setPosition(x, y - HELD);
    const over = this.cellAt(finger);
    this.target = aim(dragged.cell, this.target, over);
    if (over) this.sameRow(rowOf(over) === rowOf(dragged.cell) ? over : undefined);
  }

  touchEnd(): void {
    const { dragged, target } = this;
    this.endDrag();
    if (dragged && target) this.move(dragged, target);
    else this.stand();
  }

  /** The touch was taken away, or let go outside the page. */
  touchCancel(): void {
    this.endDrag();
    this.stand();
  }

  private endDrag(): void {
    this.finger = this.dragged = this.target = undefined;
    for (const mark of this.startMarks) mark.active = false;
    this.sameRow();
  }

  /** Marks the row of the cell below the touch. */
  private sameRow(cell?: number): void {
    this.rowMarks.forEach((mark, i) => {
      mark.active = !!cell && i + 1 !== cell && rowOf(i + 1) === rowOf(cell);
    });
    this.floorTouch.active = !!cell;
    if (!cell) return;
    const { x, y } = this.cells[cell - 1]!;
    this.floorTouch.setPosition(x, y);
    this.showlift.active = placeOf(cell) > 1;
    this.showright.active = placeOf(cell) < 3;
  }

  /** Changes over with whoever stands there. Heroes stand there at once, and go back should it be refused. */
  private move(hero: Stander, to: number): void {
    const { cell: from, location = 0 } = hero;
    const other = this.heroOn(to);
    hero.cell = to;
    if (other) other.cell = from;
    for (const moved of [hero, other]) if (moved) this.place(moved);

    const mine = ++this.moves;
    const settled = () => {
      // The answers to later moves are still to come
      if (this.isValid && mine === this.moves && !this.dragged) this.stand();
    };
    const ok = () => {
      const slot = slots.find(location);
      // The server has told the new formation before it answers
      if (slot && slot.formation !== to) {
        const there = slots.list.find(({ formation }) => formation === to);
        if (there) there.formation = slot.formation;
        slot.formation = to;
      }
      uicreator.showfetterUI();
    };
    const redraw = () => {
      this.showPower();
      settled();
    };
    act(this, { send: ['changeFormation', { location, formation: to }], ok, redraw, failed: settled }, mine);
  }
}
