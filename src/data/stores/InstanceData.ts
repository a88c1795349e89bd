import type { InstanceVo, OfflineLootVo } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import gameContext from '~/ui/gameContext';
import globalManager from '../globalManager';
import ItemXmlId from '../ItemXmlId';
import { store } from '../lookups/store';
import { regionsAround, type WorldRow, worldRows } from '../lookups/worldRows';
import modelData from '../modelData';
import rechargeInfo from '../player/RechargeInfo';
import type { InstanceCityRow } from '../rows';
import timeUtil from '../timeUtil';

const { FUBENSTART, FUBENMIN, FUBENMAX } = ItemXmlId;
/** Passing this stage opens a gift. */
const GIFT_STAGE = 400_250;
const JUMP_FUNCTION = 59;
/** Stages after which jumping ahead is advertised. */
const JUMP_STAGES = 10275;

const stageOf = (id: number): InstanceCityRow | undefined => modelData.getInstancesInfoById(id);

/** How far the player has come along the main road, and what the latest win brought. */
class InstanceData {
  /** The highest stage passed; 0 before the login. */
  taskCityId = 0;
  /** The stage challenged next. */
  cityID = 0;
  /** The latest challenge was won. */
  isSuccess = false;
  /** Stage 150 has just been passed. */
  _is150 = false;
  /** Income an hour while the player rests. */
  masterMoney = 0;
  masterExp = 0;
  offlineLoot?: OfflineLootVo;
  /** What passed chapters raise: "type_share" joined by commas. */
  prop = '';
  propCityId = 0;
  /** The stage whose chapter's box was claimed last. */
  rewardCityId = 0;
  /** What follows on the award of a chapter's box: 0 nothing, 1 the idle income, 2 the chapter's article. */
  instanceRewordType: 0 | 1 | 2 = 0;
  /** The stage won last, and the one that the server would jump to; 0 for no jump. */
  startCityId = 0;
  endCityId = 0;
  useJumpCopy = false;

  initData(info?: Partial<InstanceVo>): void {
    const { instanceCityId = -1, prop = '', propCityId = 0, rewardCityId = 0 } = info ?? {};
    if (instanceCityId < 0) return;
    this.cityID = instanceCityId;
    this.taskCityId = instanceCityId || FUBENSTART;
    Object.assign(this, { prop, propCityId, rewardCityId });
    this.updataInstance();
  }

  initOutLineData(loot?: OfflineLootVo): void {
    this.offlineLoot = loot;
  }

  is_150(): void {
    if (this.taskCityId === GIFT_STAGE) this._is150 = true;
  }

  getInstancesCity(): InstanceCityRow | undefined {
    return stageOf(this.cityID);
  }

  /** The stage passed last; none at the road's beginning. */
  getTarInstanceCity(): InstanceCityRow | undefined {
    return stageOf(this.taskCityId);
  }

  /** The next stage follows on the last one passed. */
  updataInstance(): void {
    this.instanceRewordType = 0;
    const next = this.cityID ? stageOf(this.taskCityId + 1) : store.rows('InstanceCitys')[0];
    if (next) this.cityID = next.id;
    gameContext.mainCity?.controlAllActive?.refreshJumpCopy?.();
  }

  /** Where the present stage stands in its chapter, or with `previous` the one passed last. */
  getWaveByCityAndInstanceId(previous = false) {
    const at = Math.max(FUBENMIN, previous ? this.taskCityId : this.cityID);
    const chapter = modelData.getInstancesList(stageOf(at)?.chapter ?? 0);
    return {
      instanceCityLength: chapter.length,
      nowProgress: at === FUBENMAX && !previous ? chapter.length : chapter.filter(({ id }) => id < at).length,
      cityVo: this.getInstancesCity(),
    };
  }

  /** Lines of one region of the world map. */
  getSameQuality(region: number, newestFirst = false): WorldRow[] {
    return worldRows(
      store.rows('InstanceCitys').filter(({ cityQuality }) => cityQuality === region),
      newestFirst,
    );
  }

  /** Regions that the world map shows together with one. */
  getAllQuality(region: number): number[] {
    return regionsAround(region, store.rows('InstanceCitys'));
  }

  /** The share by which passed chapters raise something. */
  getParsentByIndex(type: number, list = this.prop): string | 0 {
    const entry = list.split(',').find(one => Number(one.split('_')[0]) === type);
    return entry?.split('_')[1] ?? 0;
  }

  /** The first stage with a box on the way of a jump. */
  getJumpChapter(): number | false {
    for (let id = this.startCityId; id <= this.endCityId; id++) if (stageOf(id)?.boxReward) return id;
    return false;
  }

  /** After a win, and once its jump is made. */
  refreshPassRelated(jumped = false): void {
    if (jumped) this.taskCityId = this.endCityId;
    this.is_150();
    this.updataInstance();
    gameContext.mainCity?.hangUpRed?.();
  }

  /** Makes the jump that belongs to the latest win, and claims the box of the chapter that it completed. */
  receiveChapterAward(): void {
    if (this.useJumpCopy) this.refreshPassRelated(true);
    const jumped = this.useJumpCopy && stageOf(this.getJumpChapter() || 0);
    this.claimBox(jumped || this.openBox());
  }

  /** Claims what was left behind when the page was closed, or an answer lost, in the battle that ended a chapter. */
  claimOpenBox(): void {
    this.claimBox(this.openBox());
  }

  private openBox(): InstanceCityRow | undefined {
    const claimed = Math.max(this.rewardCityId, FUBENSTART);
    let id = this.taskCityId;
    while (id > claimed && !stageOf(id)?.boxReward) id--;
    return id > claimed ? stageOf(id) : undefined;
  }

  private claimBox(stage: InstanceCityRow | undefined): void {
    if (!stage) return;
    serviceProxy.getInstanceReward({}, ({ head, body }) => {
      // A refusal, too, tells that nothing is open up to here
      this.rewardCityId = Math.max(this.rewardCityId, stage.id);
      if (head.result !== 1) return;
      this.instanceRewordType = stage.icon ? 2 : 1;
      globalManager.receiveAndShow(body.itemVoList);
    });
  }

  /** Asks what passed chapters raise now; tells what it was before, or null when that failed. */
  receiveProp(done: (before: string | null) => void): void {
    serviceProxy.getInstanceProp(({ head, body }) => {
      if (head.result !== 1 || !body.prop) {
        done(null);
        return;
      }
      const before = this.prop;
      this.prop = body.prop;
      done(before);
    });
  }

  /** Whether the button for jumping ahead has something to say. */
  judgeJumpRed(): boolean {
    if (!this.taskCityId || !timeUtil.functionOpen(JUMP_FUNCTION).isOpen) return false;
    const stages = String(modelData.getConfigById(JUMP_STAGES)?.value ?? '').split(',');
    return stages.includes(String(this.taskCityId)) && !rechargeInfo.getJumpCopyTime();
  }
}

export type { InstanceData };
export default new InstanceData();
