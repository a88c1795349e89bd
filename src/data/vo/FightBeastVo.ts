import modelData from '~/data/modelData';
import type { PetRow } from '~/data/rows';
import type { PetRecord } from './records';

/** A pet. */
export default class FightBeastVo {
  /** The pet's kind, whatever its form. */
  id = 0;
  /** Row of its present form. */
  petId!: number;
  xmlInfo!: PetRow;
  /** 0 while the player lacks it. */
  level = 0;
  exp = 0;
  intensifyLevel = 0;
  /** Evolution; each has a form of its own. */
  evoLevel = 0;
  /** Dragon balls worn, by place; 0 for an empty one. */
  dragoBallList: number[] = [];
  /** Combat power, once it was computed. */
  power = 0;
  /** For lists: 2 fights beside the heroes, 1 is activated. */
  state: 0 | 1 | 2 = 0;
  /** Dragon ball place that was tapped last. */
  nowClickDragonBall?: number;

  init(record: PetRecord, row?: PetRow): void {
    this.id = record.petId;
    this.fill(record);
    this.setForm(row);
  }

  updateData(record: PetRecord): void {
    const { evoLevel } = this;
    this.fill(record);
    if (this.evoLevel !== evoLevel) this.setForm();
  }

  private fill(record: PetRecord): void {
    this.level = record.level ?? 0;
    this.exp = record.exp ?? 0;
    this.intensifyLevel = record.intensifyLevel ?? 0;
    this.evoLevel = record.evoLevel ?? 0;
    this.dragoBallList = [...(record.dragoBallList ?? [])];
  }

  private setForm(row = modelData.getPetByIdAndLv(this.id, this.evoLevel)): void {
    if (!row) return;
    this.xmlInfo = row;
    this.petId = row.id;
  }
}
