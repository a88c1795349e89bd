/*
 * Brings the two sides in from the edges and later hands the player over to the main city. The
 * scene is filled by initSmallSquadUI, while start brings the button in after half a second and
 * blinks it between two frames. The way out is closeSquadUI: it swaps the content for the hint,
 * starts the fight on the hook map and lets leave run once the hint has had its time.
 */
import { standing } from '~/data/bag/formation';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import { delay, type Figure, fadeIn, forever, moveBy, type Node, Sprite, sequence, together } from '~/engine';
import gameContext from '~/ui/gameContext';
import uiLoader from '~/ui/loading/uiLoader';
import SmallPlotUI from './SmallPlotUI';

const ASIDE = 400;
const FRAMES = ['start_selected', 'start_normal'];
/** Seconds that the hint stays. */
const PATROL = 3;
const HOP = 0.25;

/** The squad and those who block the road; a button sets it off. */
export default class PlotSquad extends SmallPlotUI {
  content!: Node;
  /** The own side, then the other. */
  campNode: Node[] = [];
  heroes: Figure[] = [];
  /** Tells that the squad is on its way. */
  tipNode!: Node;
  tip_text: Node[] = [];
  tip_point: Node[] = [];

  initSmallSquadUI(): void {
    this.tipNode.active = false;
    this.heroes.forEach((figure, i) => {
      // The i-th figure takes the i-th hero of the formation; a place without a hero or a model
      // hides its figure.
      const hero = standing()[i];
      const model = hero && modelData.getModelXmlInfo(hero.xmlInfo.model);
      figure.node.active = !!model && figure.load(`fight/spine/${model.atlas}`);
    });
    this.campNode[1]!.scaleX = -1;
    this.campNode.forEach((camp, i) => {
      // Each camp is first pushed out by its way and then slides back by the same amount, so it
      // ends where the layout put it: the own side starts 400 to the left, the other 400 to the
      // right.
      const way = i ? -ASIDE : ASIDE;
      camp.x -= way;
      camp.opacity = 0;
      camp.runAction(together(fadeIn(0.3), moveBy(0.3, way, 0)));
    });
    uiLoader.loadPrefab('module/smallPlot/smallDialogueUI', 'prefab');
  }

  start(): void {
    this.scheduleOnce(() => this.showButton(), 0.5);
    const button = this.skipBtn.getComponent(Sprite)!;
    let turn = 0;
    this.schedule(() => button.setFrame('tavrin_guide', FRAMES[turn++ % 2]!), 1);
  }

  closeSquadUI(): void {
    this.content.active = false;
    this.tipNode.active = true;
    this.tip_text.forEach((text, i) => {
      text.opacity = 0;
      text.runAction(fadeIn(0.04 * (i + 1)));
    });
    this.tip_point.forEach((dot, i) => {
      // The rest evens out the loops, so the dots stay in step for good. With three dots each loop
      // lasts 0.75 seconds: the middle one waits 0.25, hops for 0.25 and rests 0.25.
      const rest = HOP * (this.tip_point.length - 1 - i);
      const hop = sequence(delay(HOP * i), moveBy(0.05, 0, 10), moveBy(0.2, 0, -10), delay(rest));
      dot.runAction(forever(hop));
    });
    gameContext.onhookMap?.startFight?.(true);
    this.scheduleOnce(this.leave, PATROL);
  }

  /** The way to the first battle is shown. */
  private leave = (): void => {
    this.node.destroy();
    const hub = gameContext.mainCity;
    if (hub?.effectFire) hub.effectFire.active = true;
    if (gameRoleDataManager.roleVo.firstBattle && !gameContext.isFocussing) hub?.focussing?.focussAction?.();
  };
}
