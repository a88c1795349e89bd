/*
 * Shows a pet's figure under a title for one of three occasions: activated, evolved or one star
 * more. `init` keeps what the caller passes and `start` draws it, so the order matters. The
 * caller's callback waits until the panel has closed.
 */
import type FightBeastVo from '~/data/vo/FightBeastVo';
import { backOut, ease, type Label, type Node, type Sprite, scaleTo } from '~/engine';
import { showheroHeadAndLabel } from '~/ui/badges';
import gameContext from '~/ui/gameContext';
import Notice from '~/ui/kit/Notice';
import uiUtils from '~/ui/uiUtils';
import { lightStars } from './summary';

/** A pet has joined, has one more star, or stands there in its second form. */
export default class BeastStarSuccess extends Notice {
  titleText!: Label;
  petName!: Label;
  starRow!: Node;
  stars: Sprite[] = [];
  stand!: Node;
  model!: Node;
  private pet!: FightBeastVo;
  private isNew = true;
  private isEvolved = false;
  private callback?: () => void;

  init(pet: FightBeastVo, isNew = true, _panel?: unknown, callback?: () => void, isEvolved = false): void {
    Object.assign(this, { pet, isNew, callback, isEvolved });
  }

  start(): void {
    const { xmlInfo, intensifyLevel } = this.pet;
    // A new pet takes precedence over an evolved one; with both flags false it is a star.
    this.titleText.string = this.isNew ? '激活成功' : this.isEvolved ? '进化成功' : '升星成功';
    this.petName.string = xmlInfo.name;
    showheroHeadAndLabel(xmlInfo.rarity, this.petName, xmlInfo.star);
    this.starRow.active = !this.isNew && !this.isEvolved;
    lightStars(this.stars, intensifyLevel);
    uiUtils.loadGeneralAnimation(xmlInfo.model, this.model);
    // The stand starts at 0.4 of its size and grows to full size in 0.4 seconds, overshooting a
    // little at the end.
    this.stand.scale = 0.4;
    this.stand.runAction(ease(scaleTo(0.4, 1), backOut));
  }

  protected close(): void {
    gameContext.closePanel(this.node);
  }
  afterClose(): void {
    this.callback?.();
  }
}
