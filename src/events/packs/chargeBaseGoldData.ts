import modelData from '~/data/modelData';
import type { SuperFundRow } from '~/data/rows';

/** What the super funds pay on each of their days. */
class SuperFunds {
  superFund?: SuperFundRow[];

  init(): void {
    this.superFund ??= Object.values(modelData.getAllSuperFund() ?? {});
  }

  /** The days of fund 1 or 2; there is no other. */
  getAwardByType(fund: number): SuperFundRow[] | undefined {
    return fund === 1 || fund === 2 ? this.superFund?.filter(({ type }) => type === fund) : undefined;
  }

  /** The days that are shown before it is bought. */
  getPreAwardByType(fund: number): SuperFundRow[] | undefined {
    return this.getAwardByType(fund)?.filter(({ isPreView }) => isPreView === 1);
  }
  getPreAwardDayList(fund: number): number[] | undefined {
    return this.getPreAwardByType(fund)?.map(({ days }) => days);
  }
}

export default new SuperFunds();
