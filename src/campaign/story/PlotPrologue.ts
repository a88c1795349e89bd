import ajustPhoneXUtil from '~/boot/ajustPhoneXUtil';
import { loadScene } from '~/boot/scenes';
import { type Button, delay, fadeTo, forever, type Label, type Node, Sprite, sequence } from '~/engine';
import uiLoader from '~/ui/loading/uiLoader';
import { acts } from './acts';
import { type Piece, shake } from './pieces';
import SmallPlotUI from './SmallPlotUI';

const SKIP_AFTER = 2;
/** Seconds after its turn in which a piece has been seen, though it may still come to rest. */
const SEEN_IN = 0.5;
const LAST = acts.length - 1;

/** The story before the first step into the city. A tap shows the whole act at once, the next one goes on. */
export default class PlotPrologue extends SmallPlotUI {
  content!: Node;
  /** Takes the taps beside the button. */
  mask!: Button;
  skipT!: Label;
  acts: Node[] = [];

  private at = 0;
  /** All of the act is to be seen. */
  private isWhole = false;

  onLoad(): void {
    super.onLoad();
    ajustPhoneXUtil.checkPhoneX();
    ajustPhoneXUtil.resetWidget(this.node);
    if (ajustPhoneXUtil.isShort()) ajustPhoneXUtil.shortHeightWidget(this.content, true);
    this.initSmallPlotUI();
  }

  initSmallPlotUI(): void {
    this.mask.interactable = true;
    this.scheduleOnce(() => this.showButton(), SKIP_AFTER);
    uiLoader.loadPrefab('module/smallPlot/smallSquadUI', 'prefab');
    this.play(0);
  }

  protected showButton(): void {
    if (this.skipBtn.node.active) return;
    super.showButton();
    const { node } = this.skipBtn;
    node.opacity = 200;
    node.runAction(forever(sequence(fadeTo(1.3, 200), fadeTo(1.3, 255))));
  }

  private play(at: number): void {
    this.acts[this.at]!.active = false;
    this.at = at;
    this.isWhole = false;
    const { pieces, seconds, shakes } = acts[at]!;
    const node = this.acts[at]!;
    node.active = true;
    begin(pieces, node);
    if (shakes) node.runAction(sequence(delay(shakes), shake));
    this.scheduleOnce(this.over, seconds);
    if (at === LAST) return;
    const last = Math.max(...pieces.map(piece => piece.at));
    this.scheduleOnce(() => {
      this.isWhole = true;
    }, last + SEEN_IN);
  }

  /** The last act waits for the player. */
  private over = (): void => {
    if (this.at < LAST) this.play(this.at + 1);
    else this.invite();
  };

  /** Stops the act with everything at its place. */
  private show(): void {
    this.isWhole = true;
    const node = this.acts[this.at]!;
    node.stopAllActions();
    node.setPosition(0, 0);
    settle(acts[this.at]!.pieces, node);
    if (this.at === LAST) this.invite();
  }

  /** The story has been told: the next tap leads into the city. */
  private invite(): void {
    this.isWhole = true;
    this.skipT.string = '出发';
    this.skipBtn.getComponent(Sprite)!.setFrame('ui', 'btnGold');
    this.skipBtn.looks = { pressed: 'ui:btnGoldDown' };
  }

  skipPlotAni(): void {
    this.unscheduleAll();
    if (!this.isWhole) this.show();
    else if (this.at < LAST) this.play(this.at + 1);
    else this.closePlotUI();
    this.showButton();
  }

  private closePlotUI(): void {
    this.skipBtn.interactable = this.mask.interactable = false;
    loadScene('mainCityNew');
  }
}

const straight = { rotation: 0, opacity: 255, scaleX: 1, scaleY: 1 };

/** Everything waits for its turn. */
function begin(pieces: readonly Piece[], parent: Node): void {
  for (const { name, x, y, waits, at, moves, inside = [] } of pieces) {
    const node = parent.find(name)!;
    Object.assign(node, straight, { x, y }, waits);
    node.runAction(sequence(delay(at), ...moves));
    begin(inside, node);
  }
}

function settle(pieces: readonly Piece[], parent: Node): void {
  for (const { name, x, y, inside = [] } of pieces) {
    const node = parent.find(name)!;
    node.stopAllActions();
    Object.assign(node, straight, { x, y });
    settle(inside, node);
  }
}
