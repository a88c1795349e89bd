import { heroAt } from '~/data/bag/formation';
import { heroes } from '~/data/bag/stores';
import stanceData, { type HeroTab } from '~/data/stanceData';
import type HeroVo from '~/data/vo/HeroVo';
import { Component } from '~/engine';

/** What lies behind a page: height of the lower ground, place of the upper one's middle, and its picture. */
export type Ground = readonly [height: number, y: number, picture: string];

/**
 * A page of growth in the hero panel. It is kept between openings, and drawn each time that it is shown or that the
 * panel shows another hero: `draw` reads all anew.
 */
export default abstract class HubTab extends Component implements HeroTab {
  generalId = 0;
  heroInfo!: HeroVo;

  init(hero: number | HeroVo): void {
    this.generalId = typeof hero === 'object' ? hero.id : hero;
    const panel = stanceData.newGeneralUI;
    if (panel) panel.otherUI = this;
    this.find();
  }

  onEnable(): void {
    // The panel may show another hero by now
    const panel = stanceData.formationUI;
    this.initGeneral((panel && heroAt(panel.location)?.id) || this.generalId);
  }

  initGeneral(id: number): void {
    this.generalId = id;
    if (this.find()) this.draw();
  }

  count(): void {
    this.initGeneral(this.generalId);
  }

  private find(): boolean {
    const hero = heroes.find(this.generalId);
    if (!hero) return false;
    this.heroInfo = hero;
    stanceData.newGeneralUI?.refreshBG(...this.ground());
    return true;
  }

  protected abstract ground(): Ground;
  protected abstract draw(): void;

  /** For the player who leaves to get something. */
  protected closeHub = (): void => stanceData.newGeneralUI?.close();
}
