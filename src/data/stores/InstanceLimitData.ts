interface Starred {
  num: number;
  xmlInfo: { star: number };
}

/** Conditions that a stage can name: stars and levels of heroes, gear, gems and runes, and bonds. */
const conditions = [1, 2, 4, 5, 6, 9, 10];
/** Ways of counting things by their stars. */
const counted = [1, 2];

/** What may bar the way to a stage. On this road nothing does. */
class InstanceLimitData {
  isCanChallenge(): boolean {
    return true;
  }

  /** What the next chapter's boss tells while it is locked; empty while it isn't. */
  showPointLock(): string {
    return '';
  }

  /** Every known condition is met. */
  isCanChallengeByType(type?: number): boolean {
    return !type || conditions.includes(type);
  }

  /** How many things have at least so many stars. */
  getNumByStarAndList(star: number, list: readonly Starred[], mode: number): number {
    if (!counted.includes(mode)) return 0;
    return list.reduce((sum, { num, xmlInfo }) => (xmlInfo.star >= star ? sum + num : sum), 0);
  }
}

export type { InstanceLimitData };
export default new InstanceLimitData();
