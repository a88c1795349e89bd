import { type DrawTerms, nextStep } from '~/data/draws';
import ItemXmlId from '~/data/ItemXmlId';
import { infoOf } from '~/data/itemKinds';
import packageData from '~/data/packageData';
import summonVo from '~/data/player/SummonVo';
import { Component, type Label, type Name, type Node, prefab, type Toggle, type Tree } from '~/engine';
import { check, confirm, label, use } from '~/ui/kit';
import { perLook } from '~/ui/kit/perLook';
import Lang from '~/words/Lang';

const bought: Record<number, string> = { [ItemXmlId.MONEY]: '金币', [ItemXmlId.HERO_EXP]: '经验' };
const numerals: Record<number, string> = { 1: '一', 10: '十' };

/** What is paid and bought, and the draws that come on top. */
export function questionOf({ count, cost, buys }: DrawTerms): [cost: string, gift: string] {
  const pays = cost.id === ItemXmlId.GOLD ? '花费' : '消耗';
  return [
    `${pays}${cost.num}${infoOf(cost.id)?.name ?? ''}购买${buys.num}${bought[buys.id] ?? ''}`,
    `送${numerals[count] ?? count}连抽`,
  ];
}

/** Asks before a draw is paid, in whatever panel it lies, until the player ticks that it need not. */
export default class DrawQuestion extends Component {
  cost!: Label;
  gift!: Label;
  tick!: Toggle;
  sure!: Node;
  sureText!: Label;
  /** It has opened or closed. */
  changed?: () => void;
  private draw = () => {};

  onLoad(): void {
    this.sureText.string = '确认';
  }

  /** `draw` runs at once or when the player agrees, `lacks` when it can't be paid. */
  ask(terms: DrawTerms, draw: () => void, lacks: () => void): void {
    const held = packageData.getItemNumByXmlId(terms.cost.id);
    const step = nextStep(terms, held, summonVo.summonFalgs);
    this.node.active = step === 'asks';
    if (step === 'lacks') lacks();
    if (step === 'draws') draw();
    if (step !== 'asks') return;
    this.draw = draw;
    [this.cost.string, this.gift.string] = questionOf(terms);
    this.tick.isChecked = summonVo.summonFalgs;
    this.changed?.();
  }

  sureClick(): void {
    this.cancleClick();
    this.draw();
  }

  cancleClick(): void {
    summonVo.summonFalgs = this.tick.isChecked;
    this.node.active = false;
    this.changed?.();
  }
}

const questionPrefab = perLook(() =>
  prefab(
    DrawQuestion,
    confirm(
      Lang[100224],
      { sure: 'sureClick', close: 'cancleClick', sureButton: 'sure', sureText: 'sureText', h: 360 },
      label('cost', '', { size: 24, w: 480, h: 36, fit: true, align: 'center' }),
      label('gift', '', { size: 26, quality: 5, align: 'center' }),
      check('tick', '不再提醒', '', { margin: [12, 0, 0, 0] }),
    ),
  ),
);

/** Lies over the panel: `this.question.ask(terms, () => this.send(), () => this.tellWays())`. */
export const drawQuestion = <C>(name: Name<C, DrawQuestion>): Tree<C> =>
  use<C, DrawQuestion>(name, () => questionPrefab({}), {
    hidden: true,
    at: { left: 0, right: 0, top: 0, bottom: 0 },
    z: 20,
  });
