/*
 * Shows a stage with the experience and money it yields, and keeps both amounts in instanceData
 * for other code to read. Without a stage row the node is hidden and the amounts kept there stay
 * as they were.
 */
import config from '~/boot/config';
import ItemXmlId from '~/data/ItemXmlId';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import { stageMark } from '~/data/stageMark';
import instanceData from '~/data/stores/InstanceData';
import { Component, type Digits, type Label } from '~/engine';
import { writeAmount } from '~/ui/kit/writeAmount';
import utils from '~/ui/tools/utils';
import uicreator from '~/ui/uicreator';

/** Size of what is earned, and the room beside its icon. */
const INCOME = [0.8, 64] as const;

/** The present stage and what the heroes earn there by themselves. */
export default class MainHangUp extends Component {
  chapterT!: Label;
  expT!: Digits;
  moneyT!: Digits;

  init(): void {
    const { taskCityId, cityID } = instanceData;
    // Earnings come from the stage before cityID, so 12 reads row 11; if that row is missing, row
    // 12 itself is used. At FUBENMAX the stage is taken as it is.
    const earned = taskCityId === ItemXmlId.FUBENMAX ? taskCityId : cityID - 1;
    const stage = modelData.getInstancesInfoById(earned) ?? modelData.getInstancesInfoById(cityID);
    this.node.active = !!stage;
    if (!stage) return;
    const reward = readItems(stage.fixedReward);
    // A reward that lists no such item counts as 0.
    const amount = (id: number) => reward.find(item => item.id === id)?.num ?? 0;
    instanceData.masterExp = amount(ItemXmlId.EXP);
    instanceData.masterMoney = amount(ItemXmlId.MONEY);
    this.chapterT.string = stageMark(stage.id);
    writeAmount(this.expT, utils.convertMoneyNum2Str(instanceData.masterExp), ...INCOME);
    writeAmount(this.moneyT, utils.convertMoneyNum2Str(instanceData.masterMoney), ...INCOME);
  }

  onClicked(): void {
    if (!config.isCloseCharge) uicreator.showNewWorldMapUI();
  }
}
