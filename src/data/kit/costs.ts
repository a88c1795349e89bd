import type { CostSum } from '~/data/lookups/costs';

/** So many of one item. */
export interface Amount {
  id: number;
  num: number;
}

/** Gathers amounts by item id. */
export class Costs {
  private readonly sums = new Map<number, number>();

  /** Enters an amount that is listed even when it is 0. */
  set(id: number, num: number): this {
    this.sums.set(id, num);
    return this;
  }

  /** Adds to what is there; nothing, or less, changes nothing. */
  add(id: number, num: number): this {
    if (num > 0) this.sums.set(id, (this.sums.get(id) ?? 0) + num);
    return this;
  }

  addItems(items: readonly Amount[]): this {
    for (const { id, num } of items) this.add(id, num);
    return this;
  }

  addAll({ dic }: CostSum): this {
    for (const { id, num } of Object.values(dic)) this.add(Number(id), num);
    return this;
  }

  /** One entry for each item, in order of their ids. */
  list(): Amount[] {
    return [...this.sums].map(([id, num]) => ({ id, num })).sort((a, b) => a.id - b.id);
  }
}

/** Several sums over tables as one list. */
export function amountsOf(...sums: CostSum[]): Amount[] {
  const costs = new Costs();
  for (const sum of sums) costs.addAll(sum);
  return costs.list();
}
