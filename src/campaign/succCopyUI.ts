/*
 * Fills the panel of a won battle inside the result frame that owns it. The frame's data must come
 * in through init before start runs, since start picks the parts to show by the battle's type and
 * fills the rewards. One second later the details follow: the squad's remaining life, the
 * chapter's progress on the main road, and a countdown that closes the frame. Closing and the
 * entrance moves are left to the frame.
 */
import NewTeamItem from '~/battle/NewTeamItem';
import type { ResultFrame } from '~/battle/result/bodyParts';
import type { BattleRecord } from '~/battle/vo/records';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import ItemXmlId from '~/data/ItemXmlId';
import modelData from '~/data/modelData';
import instanceData from '~/data/stores/InstanceData';
import { Component, type Figure, findPrefab, type Label, type Node, type ProgressBar } from '~/engine';
import type { AbstractItemVo } from '~/net/messages.generated';
import type NewEarningsItem from '~/ui/items/NewEarningsItem';
import { hopIn } from '~/ui/kit/notices';
import { CELLS } from '~/ui/kit/places';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { lifeLeft } from './lifeLeft';

const STAGE = 2;
const MINE = 22;
const PET = 2;
const COUNT_DOWN = 5;
const PAUSE = 1;
const OUTSIDE = 640;

type Record = BattleRecord & { instanceGold?: number };

/** What a won battle shows: who came through it how well, what it gave, and on the main road how far that was. */
export default class succCopyUI extends Component {
  health!: Node;
  healthT!: Label;
  percentT!: Label;
  healthBar!: ProgressBar;
  mineT!: Node;
  squad!: Node;
  chapterLine!: Node;
  progress!: ProgressBar;
  passed: Node[] = [];
  breakEffect!: Figure;
  rewards!: RewardStrip;
  earnings!: NewEarningsItem;
  time!: Label;

  type = 0;
  rewordList: readonly AbstractItemVo[] = [];
  data!: Record;
  fatherUI!: ResultFrame;

  /**
   * A missing reward list becomes an empty one, so later steps can read its length freely. The
   * node turns invisible here, before its contents are filled, and start then passes it to the
   * frame to be shown.
   */
  init(type: number, rewards: readonly AbstractItemVo[] | undefined, data: Record, frame: ResultFrame): void {
    Object.assign(this, { type, rewordList: rewards ?? [], data, fatherUI: frame });
    this.node.opacity = 0;
  }

  start(): void {
    // The mine's text and the health block exclude each other: a mine that is not yet won still
    // shows the squad's health.
    const isMine = this.type === MINE && this.hasMine;
    this.health.active = !isMine;
    this.mineT.active = isMine;
    this.chapterLine.active = this.type === STAGE;
    this.fillRewards();
    this.fatherUI.lazyShowUserFightResult(this.node);
    this.scheduleOnce(() => this.showDetails(), PAUSE);
  }

  /** Only who beats the last of several miners has the mine. */
  private get hasMine(): boolean {
    const { userId } = gameRoleDataManager.roleVo;
    const miners = this.fatherUI.resultData?.mineInfo?.occupyInfo;
    // Without a list of miners the mine counts as taken. With a list, the player must be among
    // those in it, so an empty list means no.
    return !miners || miners.some(({ playerVo }) => playerVo?.userId === userId);
  }

  onClose(): void {
    this.fatherUI.onClose();
  }

  private fillRewards(): void {
    const { instanceGold = 0 } = this.data;
    // Gold is shown only on the main road and only above zero; the field is optional and counts as
    // 0 when absent.
    const hasGold = this.type === STAGE && instanceGold > 0;
    this.earnings.node.active = hasGold;
    if (hasGold) {
      const gold = { type: 1, xmlInfo: modelData.getItemXmlInfo(ItemXmlId.GOLD), num: instanceGold };
      this.earnings.initData(gold, true, this, true);
    }
    // Diamonds alone stand in the middle
    const { node, cell } = this.rewards;
    node.active = this.rewordList.length > 0;
    // Shrinks the strip to its cells when there are few, but never widens it beyond its present
    // width.
    node.width = Math.min(node.width, this.rewordList.length * (cell.width + CELLS));
    this.rewards.show(
      this.rewordList.map(({ itemId, type, num }) => ({ id: itemId, kind: type, count: num })),
    );
    const row = node.parent!;
    row.active = hasGold || this.rewordList.length > 0;
    // The row starts 640 units to the left of its place, and the frame is asked to move it half a
    // second later.
    row.x -= OUTSIDE;
    this.scheduleOnce(() => this.fatherUI.moveAction(row), 0.5);
  }

  private showDetails(): void {
    this.fillSquad();
    if (this.type === STAGE) this.showChapter();
    // The first tick runs at once and writes (5), and each later one writes a number less. The 0
    // is still shown; a tick that finds left below zero closes instead of writing.
    let left = COUNT_DOWN;
    const tick = () => {
      if (left < 0) this.onClose();
      else this.time.string = `(${left--})`;
    };
    tick();
    this.schedule(tick, 1, COUNT_DOWN);
  }

  /** Heroes with what is left of their life. A pet has none. */
  private fillSquad(): void {
    // Remaining life is matched by unit id, not by position. A hero without an entry counts as
    // having 0 left, but the full life still enters the total.
    const left = this.data.fightResult?.atkResidueHpList ?? [];
    const heroes = (this.data.attFightPlayerVo?.fightUnitVos ?? []).filter(
      ({ unitType }) => unitType !== PET,
    );
    const cell = findPrefab('cell/teamItem')!;
    let [hpMin, hpMax] = [0, 0];
    const faces = heroes.map(({ id, heroId, hpMax: full = 0 }, i) => {
      const residueHp = left.find(({ unitId }) => unitId === id)?.residueHp ?? 0;
      hpMin += residueHp;
      hpMax += full;
      const node = this.squad.addChild(cell.instantiate());
      // Centres the row around 0: of three heroes the first stands one step to the left, the
      // second at 0 and the third one step to the right.
      node.x = (i - (heroes.length - 1) / 2) * (cell.width + 12);
      const heroInfo = modelData.getHeroXmlInfo(heroId ?? 0);
      node.getComponent(NewTeamItem)!.init({ heroInfo, hpMax: full, hpMin: residueHp });
      return node;
    });
    hopIn(faces);
    this.healthT.string = String(hpMax);
    // Without heroes the total is 0, and the bar stays empty instead of dividing by zero. The
    // label above shows the full total, and the percentage tells how much of it is left.
    this.healthBar.progress = hpMax ? hpMin / hpMax : 0;
    this.percentT.string = `${lifeLeft(hpMin, hpMax)}%`;
  }

  /** The chapter's five stages: those behind, and the one that has just been broken through. */
  private showChapter(): void {
    const { nowProgress: at } = instanceData.getWaveByCityAndInstanceId(true);
    // The bar spans the gaps between the marks, one fewer than the marks: with five of them and
    // two stages behind, it is at 2 / 4. The progress also serves as an index below, so it has to
    // stay under the number of marks.
    this.progress.progress = at / (this.passed.length - 1);
    this.passed.forEach((mark, i) => {
      mark.active = i < at;
    });
    const { node } = this.breakEffect;
    node.x = this.passed[at]!.parent!.x;
    node.active = true;
    // The mark of the stage just won appears only when the effect has played to its end. The
    // listener is set before play, so the end can't be missed.
    node.on('complete', () => {
      this.passed[at]!.active = true;
    });
    this.breakEffect.play('animation', false);
  }
}
