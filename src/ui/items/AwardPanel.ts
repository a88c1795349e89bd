import config from '~/boot/config';
import { boughtWith } from '~/data/draws';
import type { RewardVo } from '~/data/server/rewards';
import instanceData from '~/data/stores/InstanceData';
import { delay, type Figure, fadeIn, type Label, type Node, scaleTo, sequence } from '~/engine';
import Lang from '~/words/Lang';
import gameContext from '../gameContext';
import { fillGrid } from '../kit/grid';
import Notice, { DEAF } from '../kit/Notice';
import { hopIn } from '../kit/notices';
import type tableView from '../list/tableView';
import audioPlayer from '../sound/audioPlayer';
import uicreator from '../uicreator';
import type itemShowComp from './itemShowComp';

/** Some come with so many thousand coins that were bought. */
type Rewards = readonly RewardVo[] & { buyCount?: number };

interface Award {
  rewards: Rewards;
  closed?: () => void;
  isCritical: boolean;
  /** What follows a chapter's box: 0 nothing, 1 the income of the new stage, 2 the story page before it. */
  chapter: number;
}

/** Columns and rows that fit; more are scrolled. */
const GRID = [4, 3] as const;
/** Seconds until it closes by itself while battles run automatically. */
const AUTOMATIC = 3;

/** What waits to be shown; the first one is on the screen. */
const queue: Award[] = [];
let showing: AwardPanel | undefined;

/** Shows what the player was given: one award after the other, each with what its closing leads to. */
export default class AwardPanel extends Notice {
  banner!: Figure;
  chapterTitle!: Node;
  critical!: Node;
  bought!: Label;
  /** Is there once a tap closes the award. */
  sure!: Node;
  single!: Node;
  /** Behind a single thing, unless the phone is weak. */
  light!: Figure;
  item!: itemShowComp;
  list!: tableView<itemShowComp>;
  private isOpen = false;

  init(rewards: Rewards, closed?: () => void, critical: unknown = 0): void {
    queue.push({ rewards, closed, isCritical: !!critical, chapter: instanceData.instanceRewordType });
    instanceData.instanceRewordType = 0;
    if (!showing?.isValid) showing = this;
    else if (showing !== this) this.node.destroy();
  }

  onEnable(): void {
    if (!this.isOpen) this.open();
  }

  /** After a lost line all panels are taken away, and this one is kept: its things are no news for the next time. */
  afterClose(): void {
    queue.length = 0;
    this.isOpen = false;
  }

  onDestroy(): void {
    if (showing !== this) return;
    showing = undefined;
    queue.length = 0;
  }

  private open(): void {
    const award = queue[0];
    if (!award) return;
    this.isOpen = true;
    const { rewards, isCritical, chapter } = award;
    if (!rewards.length) {
      this.close();
      return;
    }
    this.begin(gameContext.mainCity?.isAutoFight ? AUTOMATIC : 0);
    this.banner.node.parent!.active = !chapter;
    this.banner.play('idle', false);
    audioPlayer.loadSound('audio/reward');
    this.chapterTitle.active = !!chapter;
    this.chapterTitle.runAction(sequence(scaleTo(0.2, 0.8), scaleTo(0.08, 1.2), scaleTo(0.08, 1)));
    this.sure.stopAllActions();
    this.sure.opacity = 0;
    this.sure.runAction(sequence(delay(DEAF), fadeIn(0.1)));
    this.critical.active = isCritical;
    this.bought.node.active = !!rewards.buyCount;
    this.bought.string = `${Lang[105024]}${boughtWith(rewards.buyCount ?? 0).num}金币`;
    this.fill(rewards);
  }

  private fill(rewards: Rewards): void {
    const isSingle = rewards.length === 1;
    this.single.active = isSingle;
    this.list.node.active = !isSingle;
    if (isSingle) {
      this.light.node.active = !config.isQQMinigameAndorid;
      this.item.init(null, rewards);
      hopIn([this.item.node]);
      return;
    }
    fillGrid(this.list, { array: rewards }, GRID);
    hopIn(this.list.content.children.flatMap(group => group.children));
  }

  protected close(): void {
    const award = queue.shift();
    this.isOpen = false;
    if (!queue.length) this.node.destroy();
    if (award?.chapter === 1) uicreator.showMainHookOn();
    if (award?.chapter === 2) {
      instanceData.instanceRewordType = 1;
      uicreator.showMainArticleUI();
    }
    award?.closed?.();
    if (this.isValid && !this.isOpen) this.open();
  }
}
