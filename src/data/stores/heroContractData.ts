/*
 * Keeps one entry for each hero contract and works out from them which groups show a red dot. The
 * records passed in are completed with empty entries from the game's table, then the dots are
 * computed: first each group, then the total at index 0, which reads the groups. A later change to
 * a contract touches the dots only when the caller asks for it.
 */
import gameContext from '~/ui/gameContext';
import { copies } from '../bag/pieces';
import { maker } from '../kit/maker';
import { Store } from '../kit/store';
import modelData from '../modelData';
import type { DeedRow } from '../rows';
import HeroContractVo from '../vo/HeroContractVo';
import type { ContractRecord } from '../vo/records';

const GROUPS = [1, 2, 3, 4, 5, 6, 7];
/** Groups whose dots only tell of contracts to activate. */
const PLAIN_GROUPS = 3;

/** Every hero contract, held or not. */
class HeroContracts {
  private readonly contracts = new Store<HeroContractVo, ContractRecord>({
    key: contract => contract.xmlId,
    keyOf: record => record.xmlId,
    make: maker(HeroContractVo),
    change: (contract, record) => contract.updateData(record),
  });

  readonly heroContractList = this.contracts.list;
  /** Dots: of all contracts at 0, then of each group. */
  redList: boolean[] = Array(GROUPS.length + 1).fill(false);

  initInfoList(records: readonly ContractRecord[] = []): void {
    // A table row without a record gets these zeros; a row whose id is in the records is left out,
    // so the record wins.
    const none = { level: 0, num: 0, enhanceLevel: 0 };
    const held = new Set(records.map(record => record.xmlId));
    const rows = Object.values(modelData.getAllHeroContracts() ?? {});
    this.contracts.match([
      ...records,
      ...rows.filter(row => !held.has(row.id)).map(row => ({ ...none, xmlId: row.id })),
    ]);
    this.refreshRed();
  }

  /**
   * Unless isRefreshed is set the dots stay as they were, and the caller has to refresh them.
   */
  addContractListData(record: ContractRecord, _row?: DeedRow, isRefreshed = false): void {
    const contract = this.contracts.add(record);
    if (contract && isRefreshed) this.refreshRedType(contract.xmlInfo.group);
  }

  getListByStar(group: number): HeroContractVo[] {
    return this.contracts.list.filter(contract => contract.xmlInfo.group === group);
  }

  refreshRed(): void {
    // Passing true holds back the total, which is then computed once after the loop instead of
    // seven times.
    for (const group of GROUPS) this.refreshRedType(group, true);
    this.refreshAllRed();
  }

  refreshRedType(group: number, isAlone = false): void {
    // With isRed 1 and level 1, a contract in group 3 gives no dot, but one in group 4 does.
    this.redList[group] = this.getListByStar(group).some(
      ({ isRed, level }) => isRed > 0 && (group > PLAIN_GROUPS || !level),
    );
    if (!isAlone) this.refreshAllRed();
  }

  refreshAllRed(): void {
    this.redList[0] = GROUPS.some(group => this.redList[group]);
    gameContext.mainCity?.refreshHeroDeed?.();
  }

  /** The cards that can be given up, one by one. */
  getCanResolveList(): HeroContractVo[] {
    // One piece is always held back: num 3 asks for 2 copies. Above 4 stars a contract counts only
    // once isMax is true.
    return this.contracts.list.flatMap(contract =>
      contract.xmlInfo.star <= 4 || contract.isMax ? copies(contract, contract.num - 1) : [],
    );
  }
}

export type { HeroContracts as HeroContractData };
export default new HeroContracts();
