import gameRoleDataManager from '~/data/gameRoleDataManager';
import gameLoader from '~/data/loading/gameLoader';
import assistantData from '~/data/stores/AssistantData';
import taskData from '~/data/stores/TaskData';
import HeroVo from '~/data/vo/HeroVo';
import { Component, type Digits, findPrefab, type Label, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import FetterItem from './FetterItem';

/** What the notice is told besides. */
const TEXT = 13;
/** Seconds until the number stands there, and until the notice goes. */
const BEGINS = 0.2;
const ENDS = 2;

/** A bond, or a relic that suits its hero, with whose it is. */
export interface Joined {
  heroVo: { name: string };
  fetterVo: { name: string };
}

/**
 * Tells how much stronger the player has become since the last notice, and which bonds are complete now. Where the
 * power is the same, only a text is told.
 */
export default class FetterUI extends Component {
  power!: Digits;
  light!: Node;
  /** A text, and its ground. */
  hint!: Label;
  note!: Node;
  /** Holds a line for each bond. */
  lines!: Node;
  private told?: HeroVo | readonly Joined[] | string;
  private form = 0;

  /** A hero whose kind completes bonds of the formation, a list of bonds, or with form 13 a text. */
  init(told?: HeroVo | readonly Joined[] | string, form = 0): void {
    this.told = told;
    this.form = form;
  }

  start(): void {
    const city = gameContext.mainCity;
    const { capacity } = gameRoleDataManager.roleVo;
    const change = city?.lastFight ? capacity - city.lastFight : 0;
    if (city) city.lastFight = capacity;
    if (!change) {
      if (this.form === TEXT) uicreator.showToast(String(this.told));
      this.node.destroy();
      return;
    }
    taskData.newTask?.init();
    gameLoader.loadSpine('vfx/effect_powerUp', this.light, true);
    this.scheduleOnce(() => {
      this.power.prefix = change > 0 ? 'green-' : 'red-';
      this.power.text = change > 0 ? `F+${change}` : `F${change}`;
    }, BEGINS);
    this.scheduleOnce(() => this.node.destroy(), ENDS);
    this.tell();
  }

  private tell(): void {
    const { told, form, hint, note, lines } = this;
    note.active = form === TEXT;
    if (note.active) hint.string = String(told);
    else if (typeof told === 'object') {
      const joined = told instanceof HeroVo ? assistantData.getHelpHeroList(told.srcId) : told;
      for (const { heroVo, fetterVo } of joined) {
        const line = lines.addChild(findPrefab('module/fetter/fetterNode')!.instantiate());
        line.getComponent(FetterItem)!.init(heroVo.name, `【 ${fetterVo.name} 】`);
      }
    }
  }
}
