/*
 * Shows the tower, the hero on his place and the dice left, and plays each throw. The page draws
 * from diceData, which is asked for on start. A throw goes through move: the answer is turned into
 * a walk, the new stand is noted at once, and roll animates the way from the old one. While that
 * plays, draw leaves hero, prizes and dice alone, and the page catches up when the hero has
 * arrived.
 */
import attrData from '~/data/attr/AttrData';
import { strongestHero } from '~/data/attr/power';
import { DOOR, DOUBLE_PLACES, hasPrize, prizeAt, type Stand, TOP, walk } from '~/data/events/tower';
import globalManager from '~/data/globalManager';
import { Figure, type Label, linear, type Node, type Point, random, type Sprite } from '~/engine';
import TabPage from '~/events/hub/TabPage';
import type { activityDiceBack } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import type ItemFace from '~/ui/kit/ItemFace';
import { isPlaying, playThen } from '~/ui/kit/playThen';
import { showHero } from '~/ui/kit/showHero';
import { thingsOf } from '~/ui/kit/things';
import { glide, play } from '~/ui/motion/feel';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import diceData from './diceData';

const TOWER = 18;
/** Seconds from place to place, and for which the die rolls at least. */
const STEP = 0.3;
const ROLL = 0.5;
/** The floor's name comes, stays and goes. */
const COMES = 0.5;
const STAYS = 1;

/** A tower to be climbed by throws of a die: whatever lies where the hero stops is the player's. */
export default class stepToHeightUI extends TabPage {
  protected override readonly rules = Lang[100585] + Lang[100586] + Lang[100587];
  /** Holds the tower; nothing is there before the server has told where the hero stands. */
  tower!: Node;
  floor!: Label;
  topPrize!: ItemFace;
  /** All places in their order, the door last. */
  steps: Node[] = [];
  prizes: ItemFace[] = [];
  hero!: Node;
  die!: Sprite;
  dice!: Label;
  diceDot!: Node;
  /** The next throw gives twice as much. */
  doubled!: Node;
  /** The floor's name in large letters. */
  arrival!: Node;
  arrivalText!: Label;
  /**
   * Lets the floor's name run through once when the page opens; later draws only fill in the
   * prizes.
   */
  private hasCome = false;

  protected override get store() {
    return diceData;
  }

  override start(): void {
    super.start();
    diceData.initData();
  }

  protected draw(): void {
    this.showTime(TOWER);
    this.refreshRed();
    this.tower.active = diceData.isKnown;
    // Who is on his way arrives first
    if (!diceData.isKnown || isPlaying(this)) return;
    this.showResidueDice();
    this.showLastReward();
    this.showHero();
  }

  /**
   * During a throw move passes its own count, so that dice found on the way are not shown before
   * the hero gets there.
   */
  showResidueDice(count = diceData.diceTimes): void {
    this.dice.string = format(Lang[100582], count);
  }
  refreshRed(): void {
    // State 1 is a task that can be claimed.
    this.diceDot.active = !!diceData.isKnown && diceData.getAllTask().some(({ state }) => state === 1);
  }
  refreshFatherItem(): void {
    this.fatherUI?.refreshItem();
  }

  /** A floor with all that lies on it. */
  showLastReward(floor = diceData.stand.floor): void {
    this.floor.string = format(Lang[100581], floor);
    const [top] = thingsOf(prizeAt({ floor, index: TOP }));
    this.topPrize.show(top);
    const places = [...this.steps.keys()].filter(hasPrize);
    // Faces exist only for places with a prize, so they are counted separately: were these places
    // 1, 3 and 4, they would use faces 0, 1 and 2.
    places.forEach((index, i) => void this.prizes[i]!.show(thingsOf(prizeAt({ floor, index }))[0]));
    if (this.hasCome) return;
    this.hasCome = true;
    this.showComeAction();
  }

  /** The floor's name runs through. */
  showComeAction(): void {
    const { arrival } = this;
    const far = arrival.parent!.width;
    const whole = 2 * COMES + STAYS;
    this.arrivalText.string = this.floor.string;
    arrival.active = true;
    glide(
      arrival,
      whole,
      share => {
        const time = share * whole;
        const comes = Math.min(1, time / COMES) - 1;
        const goes = Math.max(0, time - COMES - STAYS) / COMES;
        arrival.x = far * (comes + goes);
      },
      {
        easing: linear,
        done: () => {
          arrival.active = false;
        },
      },
    );
  }

  /**
   * Places and hero may have different parents, so the position goes through world coordinates
   * into those of the hero's parent.
   */
  private spot(index: number): Point {
    return this.hero.parent!.toLocal(this.steps[index]!.toWorld());
  }

  /** The strongest of the team climbs. */
  showHero(): void {
    const { index } = diceData.stand;
    const hero = strongestHero(attrData.buildTeamVo())?.heroVo;
    showHero(this.hero, hero?.xmlId, { size: 0.45, reborn: hero?.reincarnateLevel });
    const { x, y } = this.spot(index);
    this.hero.setPosition(x, y);
    this.face(index);
    this.playHeroAction('idle');
    this.doubled.active = DOUBLE_PLACES.includes(index);
  }
  /**
   * Looks toward the next place; at the door there is none, and he faces right. The size is taken
   * from scaleY, so repeated turns cannot change it.
   */
  private face(index: number): void {
    const isLeft = this.spot(Math.min(DOOR, index + 1)).x < this.spot(index).x;
    this.hero.scaleX = isLeft ? -this.hero.scaleY : this.hero.scaleY;
  }
  playHeroAction(clip: string): void {
    this.hero.getComponentInChildren(Figure)?.play(clip);
  }

  /** Throws the die. */
  move(): void {
    // Both are taken before the request, because note overwrites them while the animation still
    // needs the old values.
    const from = diceData.stand;
    const before = diceData.diceTimes;
    act(this, {
      check: () => {
        if (isPlaying(this)) return '';
        if (before > 0) return undefined;
        this.showGetPanel();
        return Lang[100584];
      },
      send: ['activityDice'],
      ok: body => {
        const { diceTimes, floor, index, itemVoList } = body;
        const steps = walk(from, body.randomNum);
        // The throw itself costs one die. With 3 before and 4 in the answer, 4 - 2 = 2 were found.
        const found = diceTimes - (before - 1);
        playThen(
          this,
          done => {
            this.showResidueDice(before - 1);
            this.roll(body, from, steps, done);
          },
          () => {
            // The page may be closed by now. The toast and the prizes come all the same; only what
            // touches the page's nodes depends on it being alive.
            if (this.node.live) this.draw();
            if (found > 0) uicreator.showToast(Lang[100267] + found + Lang[100580]);
            globalManager.receiveAndShow(itemVoList, false, () => {
              if (floor !== from.floor && this.node.live) this.showComeAction();
            });
          },
        );
        // Comes after playThen, so that a draw from here on finds the animation running and does
        // not put the hero at his goal ahead of time.
        diceData.note({ diceTimes, floor, index });
      },
      failed: result => {
        if (result === -2) this.showGetPanel();
        diceData.initData();
      },
      toasts: { [-2]: Lang[100584], [-3]: Lang[100077], other: Lang[100121] },
    });
  }

  /** The die rolls and lies still, then the hero runs. */
  private roll(
    { randomNum }: Pick<activityDiceBack, 'randomNum'>,
    from: Stand,
    steps: readonly Stand[],
    done: () => void,
  ): void {
    // Between 0.5 and 1.5 seconds of rolling, then 0.3 for each place: with 0.8 and three places
    // the whole takes 1.7.
    const rolls = ROLL + random();
    const whole = rolls + STEP * steps.length;
    const way = [from, ...steps];
    let arrived = -1;
    // Called on each frame but acts once per place. Starting from -1 makes the first place count
    // as new, which sets him running. The next floor's prizes appear when he enters it.
    const arrive = (at: number) => {
      if (at === arrived) return;
      arrived = at;
      if (!at) this.playHeroAction('run');
      const { floor, index } = way[at]!;
      if (at && floor !== way[at - 1]!.floor) this.showLastReward(floor);
      if (at < steps.length) this.face(index);
      play('tick');
    };
    glide(
      this.hero,
      whole,
      share => {
        // Negative while the die rolls, and counted from 0 when the run begins.
        const time = share * whole - rolls;
        const face = time < 0 ? 1 + Math.floor(6 * random()) : randomNum;
        this.die.setFrame('stepToHeight', `dice_${face}`);
        // Two full turns that end upright, as the angle goes from -720 to 0.
        this.die.node.rotation = time < 0 ? 720 * (time / rolls) : 0;
        if (time < 0) return;
        // Capped so that the end still belongs to the last stretch: with three places and time 0.9
        // the quotient is 3, at stays 2 and part becomes 1.
        const at = Math.min(steps.length - 1, Math.floor(time / STEP));
        arrive(at);
        const part = Math.min(1, time / STEP - at);
        const start = this.spot(way[at]!.index);
        // Behind the top stands the door
        const next = way[at]!.index === TOP ? DOOR : way[at + 1]!.index;
        const end = this.spot(next);
        // A small leap: 0 at both places and 14 halfway.
        const hop = 14 * Math.sin(Math.PI * part);
        this.hero.setPosition(start.x + (end.x - start.x) * part, start.y + (end.y - start.y) * part + hop);
      },
      { easing: linear, reveals: true, done },
    );
  }

  showGetPanel(): void {
    uicreator.showStepGetPanelUI(this);
  }
  showLookRewardUI(): void {
    uicreator.showStepAwardUI();
  }
}
