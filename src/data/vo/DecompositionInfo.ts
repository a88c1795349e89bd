/** What has been decomposed. */
class DecompositionInfo {
  readonly decompositionList: unknown[] = [];

  init(entry: unknown): void {
    // Each call appends, so earlier entries stay and duplicates are kept.
    this.decompositionList.push(entry);
  }
}

export type { DecompositionInfo };
export default new DecompositionInfo();
