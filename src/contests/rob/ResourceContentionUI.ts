/*
 * Runs the contest for treasures: six rivals to fight, three boxes to claim and a refresh that
 * brings new rivals. What the server answers goes into the shared data first, and the drawing
 * methods then read it from there. Cells redraw this panel after a fight, and the confirming
 * dialog calls its refresh.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import timeUtil from '~/data/timeUtil';
import type { Button, Digits, Label } from '~/engine';
import { act } from '~/ui/kit/act';
import type BoxBar from '~/ui/kit/BoxBar';
import { countDown } from '~/ui/kit/countDown';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMainTopNum2Str } from '~/words/shortNumbers';
import ModePanel, { state } from '../ModePanel';
import type TurnsLine from '../TurnsLine';
import resourceContentionData, { PER_BOX } from './ResourceContentionData';
import type ResourceContentionItem from './ResourceContentionItem';

const BUYING = 5;
/** Seconds between two refreshes. */
const PAUSE = 3;

/** Six rivals; each second one who is beaten opens a box. */
export default class ResourceContentionUI extends ModePanel {
  readonly mode = {
    title: 'common_resourceContention',
    slot: 5,
    shop: 4,
    state: state(['btGetInfo'], body => resourceContentionData.init(body), {
      says: '获取信息列表异常',
      closes: true,
    }),
  } as const;

  boxes!: BoxBar;
  power!: Digits;
  list!: tableView<ResourceContentionItem>;
  turns!: TurnsLine;
  refreshButton!: Button;
  refreshText!: Label;

  draw(): void {
    this.list.renew({ array: resourceContentionData.enemyList, fatherUI: this });
    this.showCommonInfo();
  }

  /**
   * Redraws all but the rivals, which is enough after a claim or a purchase, since neither changes
   * the list.
   */
  showCommonInfo(): void {
    const { beaten, max } = resourceContentionData;
    const boxes = resourceContentionData.getRewardList().map(({ count, type, itemid, num }) => {
      // The table's places count from 0 and boxes from 1, so the three boxes stand at 2, 4 and 6
      // victories.
      const at = PER_BOX * (count + 1);
      const title = format(Lang[101017], at);
      const state = resourceContentionData.stateOf(count + 1);
      return { at, caption: title, title, state, rewards: `${type}_${itemid}_${num}` };
    });
    this.boxes.show(beaten, boxes);
    this.power.text = `-${convertMainTopNum2Str(gameRoleDataManager.roleVo.capacity, 9)}`;
    // Brings the stored turns up to the present as well, so the number shown is the one that a
    // challenge checks.
    const { count, left } = resourceContentionData.grow();
    this.turns.show(format('挑战次数：%s/%s', count, max), left, () => this.ask());
  }

  claim(index: number): void {
    const rewardIndex = index + 1;
    act(this, {
      send: ['btGetReward', { rewardIndex }],
      ok: ({ itemVoList }) => {
        // Recorded before the redraw, which then finds the box taken. Numbers from 1 are stored
        // here, as they are looked up when a box's state is worked out.
        resourceContentionData.rewardLogList.push(rewardIndex);
        globalManager.receiveAndShow(itemVoList);
      },
      redraw: () => this.showCommonInfo(),
    });
  }

  /** Asks first where progress would be lost. */
  tryRefresh(): void {
    const { beaten, enemyList } = resourceContentionData;
    // With 2 of 6 beaten it asks; with none or all 6 it goes straight on, as it does once the
    // player has ticked the question away.
    if (beaten && beaten < enemyList.length && !resourceContentionData.sure()) {
      uicreator.showResourceContentionSure(this);
      return;
    }
    // The pause starts with the request and doesn't wait for its answer, so a second tap can't
    // send another meanwhile.
    this.rest();
    this.Refresh();
  }

  private rest(): void {
    this.refreshButton.interactable = false;
    countDown(
      this,
      timeUtil.getCurTime() + PAUSE,
      left => {
        this.refreshText.string = left ? format('冷却 : %ss', left) : Lang[101028];
      },
      () => {
        this.refreshButton.interactable = true;
      },
    );
  }

  Refresh(): void {
    act(this, {
      send: ['btRefresh'],
      ok: ({ itemVoList, ...body }) => {
        // The stored data keeps whatever isn't handed over, so the boxes are emptied explicitly.
        // The empty list stands last to win over one in the answer.
        resourceContentionData.init({ ...body, rewardLogList: [] });
        if (itemVoList.length) globalManager.receiveAndShow(itemVoList);
      },
      redraw: () => this.draw(),
    });
  }

  buy(): void {
    uicreator.showBuyCountUI(BUYING, resourceContentionData.buyCount, count => {
      // The purchase is booked even if the panel was closed meanwhile; only the drawing needs it
      // open.
      resourceContentionData.bought(count);
      if (this.isValid) this.showCommonInfo();
    });
  }
}
