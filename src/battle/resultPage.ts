/*
 * Shows the result panel of a chosen battle type on demand, from a battle fetched for that type
 * and a fixed set of rewards.
 */
import { director } from '~/engine';
import { decode } from '~/net/codec';
import uicreator from '~/ui/uicreator';
import { knownTypes } from './battleTypes';
import type { ResultData } from './NewFightResult';

const rewardItemList = [
  { type: 1, itemId: 10001, num: 12_800 },
  { type: 2, itemId: 20016, num: 3 },
  { type: 2, itemId: 20003, num: 15 },
];
const [first, ...others] = rewardItemList;

/** Results of battles for the page for developers: scripts/results.ts makes one sheet of them. */
const resultPage = {
  types: knownTypes,

  async show(type: number, winResult: number, isEmpty = false): Promise<void> {
    // Goes first, before the waits below, so an earlier result doesn't stay on the canvas beside
    // the new one.
    director.canvas.getChildByName('fightResult')?.destroy();
    const reply = await fetch(`battle/max/${type}`);
    const computed = decode('FightDataBack', new Uint8Array(await reply.arrayBuffer()));
    // Empties only the two lists made from it; `rewardList`, `showList` and `fixedReward` stay
    // filled.
    const rewards = isEmpty ? [] : rewardItemList;
    // The spread comes first, so the fields after it replace the computed ones; inside
    // `fightResult` only `winResult` changes.
    const fightData = {
      ...computed,
      fightType: type,
      instanceGold: 120,
      rewardItemList: rewards,
      fightResult: { ...computed.fightResult, winResult },
    };
    const resultData = {
      fightData,
      fightDataList: [fightData],
      itemVoList: rewards,
      rewardList: [first],
      showList: others,
      fixedReward: [first],
      damage: 1_286_400,
      percent: 0.1286,
    } as unknown as ResultData;
    uicreator.showFightResultUI(
      fightData,
      { fightData, fightType: type, resultData },
      type,
      undefined,
      winResult,
    );
  },
};
export default resultPage;
