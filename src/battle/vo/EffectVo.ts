import type { EffectRecord } from './records';

/** One effect of a skill and whom it reaches. */
export default class EffectVo {
  /** `Effects` row. */
  id = 0;
  tarIds: number[] = [];

  init({ id = 0, tarIds = [] }: EffectRecord): void {
    this.id = id;
    this.tarIds = [...tarIds];
  }
}
