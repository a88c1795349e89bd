import { exact } from '~/data/attr/numbers';
import { slots } from '~/data/bag/formation';
import { heroes } from '~/data/bag/stores';
import modelData from '~/data/modelData';
import assistantData from '~/data/stores/AssistantData';
import TeamVo from '~/data/vo/TeamVo';
import { Component, type Label } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';
import uicreator from '~/ui/uicreator';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import Lang, { type TextId } from '~/words/Lang';
import { type Bond, WITH_HERO } from './Fetter';

const gains: readonly [text: TextId, ...attributes: string[]][] = [
  [101080, 'phyAtk', 'magAtk'],
  [101081, 'hpMax'],
  [101082, 'phyDef'],
  [101083, 'magDef'],
];

/** What a bond gives: the first of its attributes tells. */
function gainOf({ effect }: Bond['fetterVo']): string {
  for (const [text, ...attributes] of gains) {
    const share = Math.max(...attributes.map(name => effect[name] ?? 0));
    if (share) return format(Lang[text], exact(100 * share));
  }
  return '';
}

/** One of the player's heroes of that kind who is in use, the formation first. */
const ownHero = (srcId: number) =>
  [...slots.list.map(({ generalId }) => generalId), ...assistantData.helpBattleGeneralId]
    .map(heroes.find)
    .find(hero => hero?.srcId === srcId);

/** A bond of the hero that a sheet is about: its partner, what it gives, whether it is complete. */
export default class FertterOfItem extends Component {
  face!: ItemFace;
  bondName!: Label;
  natureT!: Label;
  partnerT!: Label;
  state!: Label;

  /** Bonds with equipment wait until the hero is reborn. */
  init(bond?: Bond, isReborn = true): void {
    this.node.active = !!bond;
    if (!bond) return;
    const { fetterVo, isActive } = bond;
    const { name, type, partner } = fetterVo;
    const hero = type === WITH_HERO ? modelData.getHeroXmlInfo(partner) : undefined;
    const info = hero ?? modelData.getEquipXmlInfo(partner);
    this.bondName.string = name;
    this.natureT.string = gainOf(fetterVo);
    this.partnerT.string = info ? format(Lang[101084], info.name) : '';
    this.state.string = isActive ? Lang[100665] : hero || isReborn ? Lang[100666] : Lang[104378];
    this.state.node.color = isActive ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_GRAY;
    this.face.show({ info, kind: hero ? 4 : 3, grey: !isActive });
    this.face.tapped = () => {
      if (hero) this.showPartner(partner, isActive);
      else if (info) uicreator.showItemInfoLayer({ xmlInfo: info }, this.node);
    };
  }

  /** The player's own, where it completes the bond; else as the tables have it. */
  private showPartner(srcId: number, isActive: boolean): void {
    const own = isActive ? ownHero(srcId) : undefined;
    uicreator.showNewGeneralDetailsUI(
      own ? TeamVo.buildNoStanceHeroTeamVo(own.id) : TeamVo.buildPreviewHeroTeamVo(srcId),
    );
  }
}
