import FightType from '~/data/enums/FightType';
import type { Node } from '~/engine';
import { act } from '~/ui/kit/act';
import { fillGrid } from '~/ui/kit/grid';
import { replayBattle } from '~/ui/kit/replayBattle';
import type TimeLine from '~/ui/kit/TimeLine';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type { ContestHub } from '../contests';
import ModePanel, { type Mode, state } from '../ModePanel';
import type Bout from '../tournament/Bout';
import { ownTag } from '../tournament/BoutSide';
import type Bracket from '../tournament/Bracket';
import type NamePlate from '../tournament/NamePlate';
import { isPaired } from '../tournament/tree';
import { type BoutPlace, buttonFor, FINAL, type Guess, indexOf, placesIn } from './bouts';
import { contenders } from './contenders';
import type PeakBattlePeakTittleItem from './PeakBattlePeakTittleItem';
import model from './PealBattleModel';

/** The tabs by number: the player's guess, the last four, the groups A to D, the player's own bout. */
const Tab = { GUESS: 0, FINAL: 1, A: 2, OWN: 6 } as const;
/** Players left from which on the last four can be seen. */
const FOUR = 4;
/** Seconds in which the server computes the bouts. */
const COMPUTING = 10;
/** Seconds from one look at the line-ups to the next. */
const PAUSE = 3;

/** The knock-out: the trees of all groups, the bout on which the player has a stake, and his own. */
export default class PeakBattlePeakUI extends ModePanel {
  readonly mode: Mode = {
    title: 'conmmon_AllFirst',
    state: state(['getTopBattlefieldKnockoutInfo'], ({ groupInfo }) => {
      model.groupInfo = groupInfo;
    }),
  };

  tabs!: tableView<PeakBattlePeakTittleItem>;
  time!: TimeLine;
  /** Trees of eight and of four. */
  eight!: Bracket<NamePlate>;
  four!: Bracket<NamePlate>;
  nobody!: Node;
  boutPage!: Node;
  bout!: Bout;
  guessLog!: Node;
  lineUpButton!: Node;
  choiceIndex: number = Tab.A;
  private hasSeenFour = false;
  private isFresh = false;
  /** The server is computing the bouts. */
  private isComputing = false;

  init(_info: unknown, hub?: ContestHub): void {
    super.init(hub);
  }

  /** Asks anew: a guess was placed, or bouts were decided. The week's time comes first, all else follows from it. */
  ask(): void {
    const groups = () => super.ask();
    act(this, { send: ['getTopBattlefieldInfo'], ok: body => model.store(body), redraw: groups }, 'time');
  }

  draw(): void {
    const guess = model.groupGuess();
    const own = model.getMyGame();
    const hasFour = model.peakStatus <= FOUR;
    if (hasFour && !this.hasSeenFour) {
      this.hasSeenFour = true;
      this.choiceIndex = Tab.FINAL;
    }
    if (this.choiceIndex === Tab.OWN && !own) {
      uicreator.showToast(Lang[102026]);
      this.choiceIndex = hasFour ? Tab.FINAL : Tab.A;
    }
    const array = [Tab.GUESS, ...(hasFour ? [Tab.FINAL] : []), 2, 3, 4, 5, ...(own ? [Tab.OWN] : [])];
    fillGrid(this.tabs, { array, fatherUI: this }, [array.length, 1]);
    this.showPage(guess, own);
  }

  toggleHandler(tab: number): void {
    this.choiceIndex = tab;
    this.tabs.reload();
    this.showPage(model.groupGuess(), model.getMyGame());
  }

  private showPage(guess: Guess | undefined, own: BoutPlace | undefined): void {
    const tab = this.choiceIndex;
    const isGuess = tab === Tab.GUESS;
    const bout = isGuess ? guess && { groupId: guess.groupId, index: guess.positionIndex } : own;
    const isTree = !isGuess && tab !== Tab.OWN;
    this.eight.node.active = isTree && tab !== Tab.FINAL;
    this.four.node.active = tab === Tab.FINAL;
    this.nobody.active = isGuess && !guess;
    this.boutPage.active = false;
    this.guessLog.active = isGuess;
    this.lineUpButton.active = tab === Tab.OWN;
    if (isTree) this.showTree(this.groupId, !!guess);
    else if (bout) this.askBout(bout, guess);
    if (this.isComputing) return;
    const isOver = !model.nextBouts;
    this.time.caption.string = isOver ? '' : Lang[tab === Tab.OWN ? 102025 : 102024];
    this.time.until(model.nextBouts, () => this.compute());
    if (isOver) this.time.time.string = Lang[102065];
  }

  private get groupId(): number {
    return this.choiceIndex === Tab.FINAL ? FINAL : this.choiceIndex - 1;
  }

  private showTree(groupId: number, hasGuess: boolean): void {
    const isFinal = groupId === FINAL;
    const tree = isFinal ? this.four : this.eight;
    const places = placesIn(model.getGroupInfoByIndex(groupId));
    for (const [i, plate] of tree.cells.entries()) plate.show(places[i]?.userName, places[i]?.serverId);
    const standing = places.map(player => player?.userId);
    const { peakStatus: left } = model;
    tree.show(standing, bout => {
      const button = isPaired(standing, bout) ? buttonFor(bout, { isFinal, left, hasGuess }) : undefined;
      // Not before the winner is known
      return button === 'replay' && !standing[bout] ? undefined : button;
    });
  }

  /** An answer for a tab that was left is dropped. */
  private askBout({ groupId: group, index }: BoutPlace, guess?: Guess, done?: () => void): void {
    const tab = this.choiceIndex;
    const isBacked = (id: number) => tab === Tab.GUESS && id === guess?.userId;
    act(
      this,
      {
        send: ['getTopBattlefieldBothInfo', { group, index }],
        ok: ({ voList }) => {
          if (!this.isValid || this.choiceIndex !== tab) return;
          this.boutPage.active = voList.length > 0;
          const marks = (id: number) => ({ backed: isBacked(id), tag: ownTag(id) });
          this.bout.show({ sides: contenders(voList, ({ userId }) => marks(userId)) });
          done?.();
        },
      },
      tab,
    );
  }

  /** The round's time has come: the server needs a moment for its bouts. */
  private compute(): void {
    this.isComputing = true;
    this.time.time.string = Lang[102028];
    for (const stake of [...this.eight.stakes, ...this.four.stakes]) stake.active = false;
    if (this.choiceIndex === Tab.GUESS && this.boutPage.active) {
      this.boutPage.active = false;
      this.nobody.active = true;
      uicreator.showToast(Lang[102029]);
      uicreator.showToast(Lang[102030]);
    }
    this.scheduleOnce(() => {
      this.isComputing = false;
      this.ask();
    }, COMPUTING);
  }

  btn_guess(bout: number): void {
    uicreator.showPeakBattlePeakSelectGuessUI(this.groupId, indexOf(bout), this);
  }
  btn_vedio(bout: number): void {
    const { groupId } = this;
    replayBattle(this, FightType.PEAK_PLAYBACK, [
      'getTopBattlefieldFightData',
      { groupId, index: indexOf(bout) },
    ]);
  }

  /** Looks at both line-ups of the own bout anew. */
  btn_exchangeZhenRong(): void {
    const own = model.getMyGame();
    if (this.isFresh) uicreator.showToast(Lang[102032]);
    else if (!own) uicreator.showToast(Lang[102026]);
    else {
      this.isFresh = true;
      this.scheduleOnce(() => {
        this.isFresh = false;
      }, PAUSE);
      this.askBout(own, undefined, () => uicreator.showToast(Lang[102031]));
    }
  }

  btn_myGuessLog(): void {
    uicreator.showPeakBattlePeakGuessLogUI(undefined, this);
  }
}
