/*
 * Shows the first two of the decided season and one of the two who share the third place, with a
 * way into the tournament itself. All of it is read from heroKingData in start, so the record must
 * have been stored before this opens.
 */
import { Component, type Label } from '~/engine';
import type { HeroKingPlayerVo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import type Podium from '~/ui/kit/Podium';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type { ContestHub } from '../contests';
import heroKingData from './HeroKingData';
import { dateText } from './seasons';

/** Greets the player with the podium once a season is decided. */
export default class HeroKingTanChuangUI extends Component {
  time!: Label;
  podium!: Podium;
  hero8InfoList: HeroKingPlayerVo[] = [];
  nowJiJunIndex = 2;
  private fatherUI?: ContestHub;

  init(_data?: undefined, fatherUI?: ContestHub): void {
    this.fatherUI = fatherUI;
  }

  start(): void {
    this.time.string = format(Lang[105172], dateText(heroKingData._data.seasonEndTime));
    this.hero8InfoList = heroKingData.getFirst8Info();
    // Indexes 2 and 3 rank equally, so chance picks which of them is seen first.
    this.nowJiJunIndex = Math.random() < 0.5 ? 2 : 3;
    this.draw();
  }

  private draw(): void {
    // An index without an entry or a player adds nothing, so the podium may receive fewer than
    // three.
    const three = [0, 1, this.nowJiJunIndex].flatMap(place => this.hero8InfoList[place]?.playerVo ?? []);
    this.podium.show(
      three.map(({ name, heroXmlId: hero, vipLv }) => ({ name, hero, value: vipLv ? `VIP${vipLv}` : '' })),
    );
  }

  clickChangeHero(): void {
    // Swaps the two: 5 - 2 is 3, and 5 - 3 is 2.
    this.nowJiJunIndex = 5 - this.nowJiJunIndex;
    this.draw();
  }
  btn_qianWang(): void {
    uicreator.showHeroKingUI(undefined, this.fatherUI);
    gameContext.closePanel(this.node);
  }
}
