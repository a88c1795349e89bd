/*
 * Shows the heroes who can be recruited, the player's prestige and the latest line of the log.
 * start draws from what wildBossData already holds; ask() fetches the list anew and then draws.
 * Each draw also requests the log, whose line appears when that answer comes. The cells call back
 * into ask, drawPrestige and resting, so the page holds what must outlast a single card.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import wildBossData from '~/data/stores/WildBossData';
import timeUtil from '~/data/timeUtil';
import type { Node, RichText } from '~/engine';
import type { GameLogVo, PoachHeroVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import { fillMessage, inLog } from '~/ui/tools/commonUtil/logs';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';
import { LogKind, templateOf } from './logKinds';
import RoadPage, { type Stock } from './RoadPage';
import type ZhaoXiangItem from './ZhaoXiangItem';

const role = () => gameRoleDataManager.roleVo;

/** A hero on the list, with what it takes. */
export interface Recruit extends PoachHeroVo {
  terms: NonNullable<ReturnType<typeof modelData.getPoachHeros>>;
  hero: NonNullable<ReturnType<typeof modelData.getHeroXmlInfo>>;
}

/** Who can be recruited stands first, then by stars. */
export function recruits(offers: readonly PoachHeroVo[], title: number): Recruit[] {
  // A number rather than a boolean, so that the sort can subtract. With title 5, heroes of titleLv
  // 6, 4 and 5 with 5, 3 and 4 stars come out as 4 stars, 3 stars, and the locked one with 5 last.
  const isLocked = ({ terms }: Recruit) => Number(terms.titleLv > title);
  return offers
    .flatMap(offer => {
      const [terms, hero] = [modelData.getPoachHeros(offer.cid), modelData.getHeroXmlInfo(offer.cid)];
      // An offer whose cid has no terms or no hero is dropped, so the cells can read both without
      // checking.
      return terms && hero ? { ...offer, terms, hero } : [];
    })
    .sort((a, b) => isLocked(a) - isLocked(b) || b.hero.star - a.hero.star);
}

/** Recruiting: heroes who wander through the land, each for a while; whoever wins one over has it alone. */
export default class ZhaoXiangUI extends RoadPage {
  heroes!: tableView<ZhaoXiangItem>;
  nobody!: Node;
  desc!: RichText;
  /** Until when heroes don't want to be asked again. */
  readonly resting = new Map<number, number>();
  /**
   * Kept for logUIBtn, which opens the full log without asking again; it is empty until the first
   * answer.
   */
  private logs: GameLogVo[] = [];
  protected readonly returns = 101968;

  start(): void {
    this.draw();
  }

  protected now(): Stock {
    // A negative count is shown as 0, such as 0/700 for -5.
    const { count, left, most } = role().getPrestige();
    return { text: `${Math.max(0, count)}/${most}`, left };
  }

  private draw(): void {
    const array = recruits(wildBossData.zhengzhaoData, role().title);
    this.nobody.active = !array.length;
    this.heroes.show({ array, fatherUI: this });
    this.drawPrestige();
    this.showlog();
  }

  drawPrestige(): void {
    this.drawStock();
    this.fatherUI.refreshRed();
  }

  /** Somebody has come, or gone. */
  readonly ask = (): void => {
    act(this, {
      send: ['getPoachHeroInfo'],
      ok: body => wildBossData.initzhengzhaoData(body),
      redraw: () => this.draw(),
    });
  };

  refresh(): void {
    this.ask();
  }

  private showlog(): void {
    act(this, {
      send: ['getGameLog', { type: LogKind.Recruit }],
      ok: ({ logs }) => {
        this.logs = logs;
      },
      redraw: () => {
        const last = this.logs.at(-1);
        // Without any entry the line is left as it was.
        if (!last) return;
        const time = `<color=${ColorType.RICH_TAVRIN_ORANGE}>${timeUtil.activeUseTime(last.time, true)}</c> `;
        const text = fillMessage(templateOf(LogKind.Recruit, last.param), last.param, inLog);
        uiUtils.isLinkBoldRichText(this.desc, time + text);
      },
    });
  }

  logUIBtn(): void {
    uicreator.showZhaoXiangLogUI(this.logs, LogKind.Recruit);
  }

  playerdescBtn(): void {
    uicreator.showZhaoXiangPlayDescPanel(Lang[101969]);
  }
}
