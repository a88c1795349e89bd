import config from '~/boot/config';
import platformHelper from '~/channels/platformHelper';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import {
  Component,
  call,
  type Digits,
  delay,
  director,
  fadeIn,
  type Node,
  scaleTo,
  sequence,
  together,
} from '~/engine';
import gameContext from '~/ui/gameContext';
import audioPlayer from '~/ui/sound/audioPlayer';

const SHOWN = 2.5;
/** A reward that comes with the level has arrived by then. */
const PAUSE = 0.15;
/** What is seen first. */
const FIRST = ['fightResult', 'awardLayer', 'mainArticleUI', 'mainHookOn', 'fetterUI'];

/** Tells a new level over everything but a reward, and notes the functions that come with it. */
export default class UpgradePanel extends Component {
  content!: Node;
  lvNode!: Digits;
  lastLv = 0;
  nowlv = 0;
  private isHeard = false;

  init(lastLv: number | string, nowlv: number): void {
    this.lastLv = Number(lastLv);
    this.nowlv = nowlv;
    // The player may not have been told of those before yet
    packageData.funcOpenList.push(...modelData.getFunctionOpenByLevel(this.lastLv, nowlv));
  }

  start(): void {
    this.lvNode.text = this.nowlv;
    this.content.active = false;
    this.schedule(this.giveWay, 0, undefined, PAUSE);
    const { node } = this.lvNode;
    node.opacity = 0;
    node.scale = 2;
    node.runAction(
      sequence(delay(0.6), together(fadeIn(0.05), scaleTo(0.2, 0.7)), scaleTo(0.05, 1.3), scaleTo(0.05, 1.1)),
    );
    this.content.runAction(
      sequence(
        delay(SHOWN),
        scaleTo(0.15, 0.1),
        call(() => {
          this.node.destroy();
          gameContext.mainCity?.tellFunctions?.();
        }),
      ),
    );
    if (config.evn !== config.ostrelApp) platformHelper.reportInfo('up_level');
  }

  /** One after the other: what is hidden rests. */
  private giveWay = (): void => {
    this.content.active = !FIRST.some(name => director.canvas.getChildByName(name));
    if (!this.content.active || this.isHeard) return;
    this.isHeard = true;
    audioPlayer.loadSound('audio/levelUp');
  };
}
