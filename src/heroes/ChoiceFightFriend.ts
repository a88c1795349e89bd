import type HeroVo from '~/data/vo/HeroVo';
import { Component, type Label } from '~/engine';
import { showDetails, tellHero } from '~/gear/choiceDetails';
import gameContext from '~/ui/gameContext';
import type Chooser from '~/ui/kit/Chooser';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

/** Told who was chosen and how to close the chooser, or only that the heroes may have changed. */
type Chosen = (id?: number, close?: () => void, redraw?: boolean) => void;

/** Lets the player choose who fights beside a hero, or train one of them. */
export default class ChoiceFightFriend extends Component {
  chooser!: Chooser;
  sureText!: Label;
  private offered: readonly HeroVo[] = [];
  private current = 0;
  private callback: Chosen = () => {};

  /** `current` is the id of who is there now. */
  init(_place: number, offered: readonly HeroVo[], current: number, callback: Chosen): void {
    Object.assign(this, { offered, current, callback });
  }

  start(): void {
    const { offered, current } = this;
    if (!offered.length) {
      uicreator.showToast(Lang[101279]);
      this.close();
      return;
    }
    this.chooser.show({
      array: offered,
      dot: current ? -1 : 0,
      tell: tellHero,
      chosen: hero => {
        this.sureText.string = hero?.id === current ? Lang[100654] : Lang[100677];
      },
      explain: showDetails,
    });
  }

  private get chosen(): HeroVo | undefined {
    return this.chooser.chosen as HeroVo | undefined;
  }

  sure(): void {
    this.callback(this.chosen?.id, this.close);
  }

  train(): void {
    const { chosen, callback } = this;
    this.close();
    if (chosen) uicreator.showNewGeneralUINoStance(0, chosen.id, () => callback(undefined, undefined, true));
  }

  private close = (): void => {
    if (this.isValid) gameContext.closePanel(this.node);
  };
}
