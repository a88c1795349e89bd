import { maker } from '~/data/kit/maker';
import { Store } from '~/data/kit/store';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import type { TalentRow } from '~/data/rows';
import type { TalentRecord } from '~/data/vo/records';
import TalentTreeVo from '~/data/vo/TalentTreeVo';
import type { Component } from '~/engine';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

/** Rows of the formation, a page of talents each: front, middle, back. */
const PAGES = [1, 2, 3];
const RAISE = 2;
/** The item that talents cost, and the offer that sells it. */
const COST = 20134;
const OFFER = 19;

/** The talents of the formation, learned or not. */
class Talents {
  private readonly talents = new Store<TalentTreeVo, TalentRecord>({
    key: talent => talent.id,
    keyOf: record => record.talentId,
    make: maker(TalentTreeVo),
    change: (talent, { talentId, level }) => talent.upDataVo({ id: talentId, level }),
  });

  readonly talentList = this.talents.list;

  initTalentList(records: readonly TalentRecord[] = []): void {
    const learned = new Set(records.map(record => record.talentId));
    const rows = Object.values(modelData.getAllTalents() ?? {});
    const others = rows.filter(row => !learned.has(row.id)).map(row => ({ talentId: row.id, level: 0 }));
    this.talents.match([...records, ...others]);
  }

  addTalentListData(record: TalentRecord, _row?: TalentRow): void {
    this.talents.add(record);
  }

  updateInfo(records: readonly TalentRecord[]): void {
    records.forEach(this.talents.add);
  }

  /** From the player's talents, or from another player's. */
  findTalentVoById(id: number, list?: readonly TalentTreeVo[]): TalentTreeVo | undefined {
    return list ? list.find(talent => talent.id === id) : this.talents.find(id);
  }

  getTalentsListByTarget(target: number, list: readonly TalentTreeVo[] = this.talentList): TalentTreeVo[] {
    return list.filter(talent => talent.xmlInfo.target === target);
  }

  /** What must be learned before a talent. */
  returnFrontList(talent: TalentTreeVo, list?: readonly TalentTreeVo[]): TalentTreeVo[] {
    return (talent.xmlInfo.parent ?? []).map(id => {
      const known = this.findTalentVoById(id, list);
      if (known) return known;
      const missing = new TalentTreeVo();
      missing.init({ talentId: id, level: 0 });
      return missing;
    });
  }

  /** Do the talents before it stand high enough for its next level? */
  isActivation(talent: TalentTreeVo, list?: readonly TalentTreeVo[]): boolean {
    const needed = (talent.level + 1) * (talent.xmlInfo.unLockLevel ?? 0);
    return this.returnFrontList(talent, list).every(({ level }) => level >= needed);
  }

  /** Can a talent of a page be raised now? */
  getTalentRedByType(
    target: number,
    list: readonly TalentTreeVo[] = this.getTalentsListByTarget(target),
  ): boolean {
    return list.some(talent => {
      const next = modelData.getTalentInfoByStarAndLevel(talent.xmlInfo.star, talent.level + 1);
      const [cost] = next ? readItems(next.costNum) : [];
      return !!cost && packageData.checkItemEnough(cost.id, cost.num) && this.isActivation(talent);
    });
  }

  getAllTalentsRed(): boolean {
    return PAGES.some(page => this.getTalentRedByType(page));
  }

  /** Raises a talent for the panel that shows it; `onBought` runs when the player buys what was lacking. */
  requestByType(
    type: number,
    id: number,
    onRaised: () => void,
    onBought: () => void,
    panel: Component,
  ): void {
    if (type !== RAISE) return;
    act(panel, {
      send: ['talentLevelUp', { id }],
      ok: ({ talentList }) => {
        this.raised(id, talentList ?? []);
        onRaised();
      },
      failed: result => result === -1000 && uicreator.showInsufficientPanel(COST, onBought, OFFER),
      toasts: { [-1]: Lang[100131], [-2]: Lang[100132] },
    });
  }

  /** An answer that doesn't tell the new level means one more. */
  private raised(id: number, changed: readonly TalentRecord[]): void {
    this.updateInfo(changed);
    const talent = this.findTalentVoById(id);
    if (talent && !changed.some(record => record.talentId === id)) talent.level++;
  }
}

export type { Talents as TalentTreeData };
export default new Talents();
