import type { ResultData } from '~/battle/NewFightResult';
import { playRecord } from '~/battle/playRecord';
import type { BattleRecord } from '~/battle/vo/records';
import { decode } from '~/net/codec';
import uicreator from '~/ui/uicreator';
import { fixtures } from './fixtures';

const STAGE = 2;

async function find(name: string, type: number): Promise<BattleRecord> {
  const written = fixtures[name];
  if (written) {
    const { record, left } = written;
    const atkResidueHpList = Object.entries(left).map(([id, residueHp]) => ({
      unitId: Number(id),
      residueHp,
    }));
    const fightResult = { ...record.fightResult, atkResidueHpList };
    return { ...record, fightType: type || record.fightType, fightResult };
  }
  const reply = await fetch(`battle/${name}/${type || STAGE}`);
  return decode('FightDataBack', new Uint8Array(await reply.arrayBuffer()));
}

const rewards = [
  { type: 1, itemId: 10001, num: 12_800 },
  { type: 2, itemId: 20016, num: 3 },
  { type: 2, itemId: 20003, num: 15 },
];
const [first, ...others] = rewards;

/** What the modes would answer beside the record. */
const answer = (fightData: BattleRecord): ResultData => ({
  fightData,
  fightDataList: [fightData],
  itemVoList: fightData.rewardItemList,
  rewardList: rewards,
  showList: others,
  fixedReward: [first!],
  damage: 1_286_400,
  percent: 0.1286,
});

/** Plays a battle, over and over. */
function play(record: BattleRecord): void {
  playRecord(record, () => play(record));
}

/** The result panel alone. */
function end(computed: BattleRecord, winResult: number, isEmpty: boolean): void {
  const { fightType = 0, fightResult } = computed;
  const more = { instanceGold: 120, rewardItemList: isEmpty ? [] : rewards };
  const fightData = { ...computed, ...more, fightResult: { ...fightResult, winResult } };
  const context = { fightData, fightType, resultData: answer(fightData) };
  uicreator.showFightResultUI(fightData, context, fightType, undefined, winResult);
}

/**
 * Battles on the page for developers: one written by hand (/?battle=pet), or computed for a sample account
 * (/?battle=max); `type` makes it a battle of another kind (/?battle=max&type=3). With `result` only the panel at its
 * end is shown: 0 won, 1 lost, 2 out of time; `empty` takes its rewards away.
 */
export async function openBattle(query: URLSearchParams): Promise<void> {
  const record = await find(query.get('battle') ?? '', Number(query.get('type')));
  const result = query.get('result');
  if (result === null) play(record);
  else end(record, Number(result), query.has('empty'));
}
