import { gradeOf } from '~/data/itemKinds';
import modelData from '~/data/modelData';
import type LawMasterVo from '~/data/vo/LawMasterVo';
import { Component, type Label, prefab, type RichText } from '~/engine';
import { showheroHeadAndLabel } from '~/ui/badges';
import { column, label, rich } from '~/ui/kit';
import type SlotCell from '~/ui/kit/SlotCell';
import { slotCell } from '~/ui/kit/SlotCell';
import { ownedThing } from '~/ui/kit/things';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';

/** Share that counts of the stone that was melted into another. */
const MELTED = 0.8;

/** What a stone gives, its own attributes and those of the one that was melted into it. */
export const stoneLines = ({ xmlInfo, secondaryAttr1 }: LawMasterVo) => ({
  own: uiUtils.returnShowAttr(xmlInfo.prop),
  second: uiUtils.returnShowAttr(modelData.getMatrixStoneById(secondaryAttr1)?.prop, MELTED),
});

/** One of the nine stones of a formation. */
export default class MeridiansItem extends Component {
  slot!: SlotCell;
  stoneName!: Label;
  text!: RichText;
  private tapped = () => {};

  /** With nothing to do on a tap it belongs to another player. */
  show(stone: LawMasterVo | undefined, dot = false, tapped?: () => void): void {
    this.tapped = tapped ?? (() => {});
    this.slot.show({ thing: stone && ownedThing(stone), dot, closed: !tapped });
    this.stoneName.string = stone?.xmlInfo.name ?? '';
    showheroHeadAndLabel(0, this.stoneName, gradeOf(stone?.xmlInfo));
    const { own, second } = stone ? stoneLines(stone) : { own: [], second: [] };
    const { RICH_TAVRIN_WHITE: white, RICH_TAVRIN_YELLOW: yellow } = ColorType;
    const lines = [...own, ...second].map(
      ({ key, value }) => `<color=${white}>${key}</c><color=${yellow}>${value}</c>`,
    );
    uiUtils.isLinkBoldRichText(this.text, lines.join('\n'));
  }

  choose(): void {
    this.tapped();
  }
}

export const SEAT = { w: 140, h: 162 };

export const stoneSeat = prefab(
  MeridiansItem,
  column(
    { ...SEAT, align: 'center', gap: 2 },
    slotCell('slot', 'choose', { size: 84 }),
    label('stoneName', '', { size: 18, w: SEAT.w, h: 26, fit: true, align: 'center' }),
    rich('text', '', {
      size: 18,
      lineHeight: 22,
      w: SEAT.w,
      align: 'center',
      anchor: [0.5, 1],
      at: { left: 0, top: 114 },
    }),
  ),
);
