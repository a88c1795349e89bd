/*
 * Lists dragon balls and acts on the one the player picks. init must come before start, because
 * the pet it stores decides between two modes. With a pet, the balls come from the bag and the
 * buttons equip, remove or refine; without one, the asker gives the list and the callback gets the
 * chosen id. Each refresh rebuilds the list, and the chooser reports its choice to refreshInfo,
 * which sets the buttons. After a change the asker is told to draw again.
 */
import { getCanUseSameDragonBall, rankList } from '~/data/bag/gearLists';
import { isFree, pieces } from '~/data/bag/pieces';
import { dragonBalls } from '~/data/bag/stores';
import type { Place } from '~/data/kit/socket';
import { ballSockets } from '~/data/sockets';
import fightBeastData from '~/data/stores/fightBeastData';
import type DragonBallVo from '~/data/vo/DragonBallVo';
import type FightBeastVo from '~/data/vo/FightBeastVo';
import { Component, type Label, type Node, type Toggle } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type Chooser from '~/ui/kit/Chooser';
import uicreator from '~/ui/uicreator';
import { ballLines } from './balls';

/** The pet panel, which draws what has changed; or a place for spare things, which says what may go there. */
interface Asker {
  draw?(): void;
  newDragonBallChooseList?: readonly DragonBallVo[];
}
type Picked = (id: number, position: undefined, close: () => void) => void;

/**
 * Undefined for a ball that no pet wears, which leaves the note in the list empty.
 */
const wearerOf = ({ id }: DragonBallVo): FightBeastVo | undefined =>
  fightBeastData.petList.find(pet => pet.dragoBallList.includes(id));

/** Lets the player choose a dragon ball: for a place of a pet, or from a list that another panel gives. */
export default class choiceDragonBall extends Component {
  chooser!: Chooser;
  /** Leaves out what is worn. */
  toggle!: Toggle;
  empty!: Node;
  putIn!: Node;
  putInT!: Label;
  putDown!: Node;
  up!: Node;
  private pet?: FightBeastVo;
  private place: Place = { location: 0, position: 0 };
  private asker?: Asker;
  private callBack?: Picked;

  /** A place of a pet, from 1; or neither, and who is told the choice. */
  init(pet: FightBeastVo | -2, location: number, asker?: Asker, callBack?: Picked): void {
    this.pet = pet === -2 ? undefined : pet;
    // Locations count from 1 and positions from 0, so location 1 becomes position 0. Without a pet
    // the place isn't used to look anything up.
    this.place = { location: this.pet?.id ?? 0, position: location - 1 };
    Object.assign(this, { asker, callBack });
  }

  start(): void {
    this.toggle.node.active = !!this.pet;
    this.refresh();
  }

  private get worn(): DragonBallVo | undefined {
    return this.pet && ballSockets.worn(this.place);
  }

  refresh(): void {
    const { worn } = this;
    const array = this.pet ? this.listFor(worn) : (this.asker?.newDragonBallChooseList ?? []);
    // A worn ball is preselected, else the first free one. Either search can give -1, for instance
    // when the toggle has filtered the worn ball out, and Math.max below turns that into 0.
    const first = worn ? array.indexOf(worn) : array.findIndex(isFree);
    this.empty.active = !array.length;
    this.chooser.show({
      array,
      first: Math.max(0, first),
      dot: worn ? getCanUseSameDragonBall({ data: worn }, array) : -1,
      tell: ball => {
        const wearer = wearerOf(ball);
        return {
          name: ball.xmlInfo.name,
          lines: ballLines(ball),
          note: wearer ? `已经被${wearer.xmlInfo.name}穿戴` : '',
        };
      },
      chosen: ball => this.refreshInfo(ball),
    });
  }

  /** Where one is worn only its own type may follow it; else all types that the pet doesn't wear elsewhere. */
  private listFor(worn?: DragonBallVo): DragonBallVo[] {
    // Made once per listing, since the test for the place is the same for each ball.
    const fits = ballSockets.fits(this.place);
    const isShown = (ball: DragonBallVo) =>
      (worn ? ball.xmlInfo.type === worn.xmlInfo.type : fits(ball)) &&
      (isFree(ball) || !this.toggle.isChecked);
    return rankList(pieces(dragonBalls.list.filter(isShown)));
  }

  private refreshInfo(ball?: DragonBallVo): void {
    const { pet, worn } = this;
    const isWorn = !!ball && !isFree(ball);
    // A giver of a list may take any chosen ball. A pet takes one that is free, and only into a
    // place that is open.
    this.putIn.active = !!ball && (!pet || (!isWorn && ballSockets.isOpen(this.place)));
    this.putInT.string = pet ? '装备' : '放入';
    // A ball worn by another pet, or in another place, can be refined from here but not taken off.
    this.putDown.active = !!pet && isWorn && ball === worn;
    this.up.active = !!pet && isWorn;
  }

  private get chosen(): DragonBallVo | undefined {
    return this.chooser.chosen as DragonBallVo | undefined;
  }

  toggleClick(): void {
    this.refresh();
  }

  btn_putIn(): void {
    const { chosen, pet } = this;
    if (!chosen) return;
    if (pet) this.wear(pet, chosen.id);
    else this.callBack?.(chosen.id, undefined, () => this.close());
  }
  btn_putDown(): void {
    if (this.pet) this.wear(this.pet, 0);
  }

  /** With 0 what is there is taken off. */
  private wear(pet: FightBeastVo, id: number): void {
    const { position } = this.place;
    // The first element, the name of the message, is dropped and written out again below, so the
    // cast must agree with it.
    const [, fields] = ballSockets.request(this.place, id) as ['equipDragonBall', never];
    act(this, {
      send: ['equipDragonBall', fields],
      toasts: {
        [-1]: '战宠未激活',
        [-2]: '位置不能存在',
        [-3]: '龙珠位置未解锁',
        [-4]: '该战宠已经装备过同类型龙珠',
      },
      ok: () => {
        // Fills the gap with 0, the mark of an empty place: id 7 at position 2 of an empty list
        // gives [0, 0, 7], with no holes.
        while (pet.dragoBallList.length <= position) pet.dragoBallList.push(0);
        pet.dragoBallList[position] = id;
        uicreator.showfetterUI();
        this.tell();
      },
      redraw: () => this.close(),
      // Results from -1 to -4 have their own toast and don't close the panel here, so another ball
      // can be tried; anything lower closes it.
      failed: result => {
        if (result < -4) this.close();
      },
    });
  }

  btn_up(): void {
    const { chosen, pet } = this;
    if (chosen && pet)
      uicreator.dragonBallRefining(chosen, pet, () => {
        // The asker is told first, because this panel may be gone by the time the refining reports
        // back.
        this.tell();
        if (this.isValid) this.refresh();
      });
  }

  private tell(): void {
    const { asker } = this;
    // An asker that is a component must still be valid to be drawn. A plain object has no such
    // state, and its draw may be absent.
    if (!(asker instanceof Component) || asker.isValid) asker?.draw?.();
  }

  private close(): void {
    // Several paths lead here, some after an answer has come in, so a node that is already gone is
    // left alone.
    if (this.isValid) gameContext.closePanel(this.node);
  }
}
