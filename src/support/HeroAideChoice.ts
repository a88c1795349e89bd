/*
 * Lists the heroes offered for an aide site and sends the player's choice to the server. init has
 * to come before start, which turns the offered heroes into lines: the one who serves now gets
 * buttons to awaken and to call back, the others one to send them. The site that opened the choice
 * stays linked, so that its panel can be drawn again or closed from here.
 */
import stanceData from '~/data/stanceData';
import type HeroVo from '~/data/vo/HeroVo';
import { Component, isValid } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { tellAide } from './aides';
import type HeroAideItem from './HeroAideItem';
import type HeroLine from './HeroLine';
import type { HeroToldOf } from './HeroLine';

/** Who serves at a site. */
export default class HeroAideChoice extends Component {
  list!: tableView<HeroLine>;
  told: readonly HeroToldOf[] = [];
  private current = 0;
  private slot = 0;
  private site!: HeroAideItem;
  private offered: readonly HeroVo[] = [];

  /** `current` is the id of who serves there now, or 0. */
  init(current: number, slot: number, site: HeroAideItem, offered: readonly HeroVo[]): void {
    Object.assign(this, { current, slot, site, offered });
  }

  start(): void {
    this.told = this.offered.map(hero => this.tell(hero));
    this.list.show({ array: this.told });
  }

  private tell(hero: HeroVo): HeroToldOf {
    const told = { hero, texts: tellAide(hero) };
    if (hero.id !== this.current) return { ...told, main: [Lang[100677], () => this.send(hero.id)] };
    return {
      ...told,
      main: [Lang[100678], () => this.awaken(hero)],
      other: [Lang[100654], () => this.send(0)],
    };
  }

  /**
   * An id of 0 empties the site.
   */
  private send(id: number): void {
    const { slot, site } = this;
    act(this, {
      send: ['equipAide', { site: slot, id }],
      ok: () => {
        // Has to come before reInit, so that the site's panel draws the new aide.
        stanceData.addAideData(id, slot);
        uicreator.showfetterUI();
        // The panel may have been closed while the request was under way.
        if (isValid(site.panel.node)) site.panel.reInit();
      },
      redraw: () => gameContext.closePanel(this.node),
      toasts: { [-1]: Lang[100679], [-2]: Lang[100680], [-3]: Lang[100681], [-4]: Lang[105360] },
    });
  }

  /** Leaves the aides and the hero panel for good. */
  private awaken(hero: HeroVo): void {
    uicreator.showGeneralAwark(hero);
    const { panel } = this.site;
    // Each is tested first, as it may be absent or closed already.
    for (const open of [panel, panel.opener, this])
      if (open && isValid(open.node)) gameContext.closePanel(open.node);
  }
}
