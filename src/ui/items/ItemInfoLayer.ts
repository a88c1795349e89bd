import type { ItemInfo } from '~/data/itemKinds';
import languageUtil from '~/data/languageUtil';
import modelData from '~/data/modelData';
import type { Label, Node } from '~/engine';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import Tip from '../kit/Tip';
import uiUtils from '../uiUtils';
import { ownedOf } from './owned';

/** A skill of a hero or a pet, or a piece of gear that a bond asks for. */
export interface Explained {
  xmlInfo: ItemInfo & { description?: string; initAttrValue?: number; value?: number };
  skillLevel?: number;
  /** The officer title that opens a hero's skill, and that of the hero's owner. */
  levelLimit?: number;
  title?: number;
  isBeast?: number;
}

/** What a skill does, or what a bond's gear is. */
export default class ItemInfoLayer extends Tip {
  itemNameT!: Label;
  levelOrHaveT!: Label;
  descT!: Label;
  dataVo?: Explained;
  protected readonly seconds = 4;

  /** An open layer tells of the new record. */
  init(record: Explained, anchor: Node): void {
    this.dataVo = record;
    this.itemNode = anchor;
    if (this.started) this.draw();
  }

  protected fill(): void {
    const row = this.dataVo?.xmlInfo;
    const [line, text] = this.texts();
    this.itemNameT.string = row?.name ?? '';
    this.levelOrHaveT.string = line;
    this.descT.string = text;
    this.descT.node.active = !!text;
  }

  private texts(): [line: string, text: string] {
    const { xmlInfo: row, skillLevel = 0 } = this.dataVo ?? {};
    const description = row?.description ?? row?.desc ?? '';
    if (!row) return ['', ''];
    if (row.star) {
      const text = languageUtil.getLanguage(description).replace('Key:', '');
      return [format(Lang[101085], ownedOf(row.id, 3, row)), text];
    }
    // One that was never raised works as on its first level
    const told = uiUtils.getStrBySkillAndLevel({ ...row, description }, Math.max(1, skillLevel));
    return [this.levelText(skillLevel), told];
  }

  private levelText(level: number): string {
    const { isBeast, levelLimit = 0, title = 0 } = this.dataVo!;
    if (isBeast) return level > 0 ? format(Lang[100165], level) : Lang[101086];
    if (title < levelLimit) return (modelData.getTitlesById(levelLimit)?.name ?? '') + Lang[101338];
    return level ? format(Lang[101088], level) : Lang[101087];
  }
}
