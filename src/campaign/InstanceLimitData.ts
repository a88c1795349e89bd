/** What may bar the way to a stage. On this road nothing does. */
class InstanceLimitData {
  isCanChallenge(): boolean {
    return true;
  }

  /** What the next chapter's boss tells while it is locked; empty while it isn't. */
  showPointLock(): string {
    return '';
  }
}

export type { InstanceLimitData };
export default new InstanceLimitData();
