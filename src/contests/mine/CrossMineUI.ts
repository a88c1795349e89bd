/*
 * Shows one page of mines and keeps it up to date for the panels above it. Requests go through
 * `load`, which remembers the page wanted; the answer fills `wildBossData`, and `draw` then reads
 * everything from there. At its end `draw` refreshes the mine panel that registered through
 * `watch`. That panel may close itself and call `openMine` again when the mine has changed between
 * free and held.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import type { MineRow } from '~/data/rows';
import wildBossData from '~/data/stores/WildBossData';
import type { Label, Node, Sprite } from '~/engine';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import ModePanel from '../ModePanel';
import type MinePanel from './MinePanel';
import type MineSpot from './MineSpot';
import { PAGES } from './rules';
import { isHeld, mineOf } from './standing';

/** The map of the mines, ten on a page: neighbours lie on one track, which shines where one server has both. */
export default class CrossMineUI extends ModePanel {
  readonly mode = {
    title: 'common_crossMine',
    slot: 17,
    again: 30,
    // It loads the wanted page, not the shown one, so that a refresh during a turn doesn't call
    // the turn off.
    state: () => this.load(this.wanted),
  } as const;

  cave!: Sprite;
  title!: Label;
  pageNumber!: Label;
  left!: Node;
  right!: Node;
  score!: Label;
  rank!: Label;
  bonus!: Label;
  spots: MineSpot[] = [];
  /** From each mine to the next one. */
  tracks: Sprite[] = [];
  /** The page that is shown, and the one that was asked for last: it turns with the answer. */
  private page = 1;
  private wanted = 1;
  /** The mine that lies above. */
  private above?: MinePanel;

  refreshMsg(): void {
    if (this.isValid) this.ask();
  }

  private load(page: number): void {
    this.wanted = page;
    act(
      this,
      {
        send: ['getMineInfo', { page }],
        ok: body => {
          // An answer for a page that is no longer wanted must not reach the store, or `draw`
          // would look for the mines of one page in the list of another.
          if (page !== this.wanted) return;
          wildBossData.initMineData(body);
          this.page = page;
        },
        failed: () => {
          // After a refusal the wish falls back to the shown page. Otherwise later refreshes would
          // go on asking for the refused one.
          if (page === this.wanted) this.wanted = this.page;
        },
        redraw: () => this.draw(),
      },
      page,
    );
  }

  draw(): void {
    const { page } = this;
    const { score = 0, myRank = 0, mineList = [] } = wildBossData.mineData;
    this.cave.setPicture(`crossMine/cave_${page}`);
    this.title.string = format(Lang[100838], page);
    this.pageNumber.string = `${page}/${PAGES}`;
    this.left.active = page > 1;
    this.right.active = page < PAGES;
    this.score.string = String(score);
    this.rank.string = myRank > 0 ? String(myRank) : Lang[100091];
    // The first held mine of the own server with a bonus speaks for the page. Its `lineAdd` of
    // 1000 becomes 10%, and without such a mine it reads 0%.
    const linked = mineList.find(
      mine => mine.lineAdd && isHeld(mine) && gameRoleDataManager.getIsSameServer(mine.occupyServerId),
    );
    this.bonus.string = `${(linked?.lineAdd ?? 0) / 100}%`;
    const rows = modelData.getCrossMinesByPage(page);
    this.spots.forEach((spot, i) => {
      spot.show(this, rows[i], rows[i] && mineOf(rows[i].id));
    });
    this.tracks.forEach((track, i) => {
      // Track 0 joins rows 0 and 1, track 1 joins rows 1 and 2. A missing row gives no mine, so
      // that track stays dark.
      const [one, next] = [rows[i], rows[i + 1]].map(row => row && mineOf(row.id));
      const isLinked = isHeld(one) && isHeld(next) && one!.occupyServerId === next!.occupyServerId;
      track.setPicture(isLinked ? 'crossMine/railLit' : 'crossMine/rail');
    });
    // This comes after the store was filled, since the panel reads its mine from there.
    if (this.above?.isValid) this.above.refresh();
  }

  turn(_touch: unknown, by: number): void {
    // Steps count from the shown page: a second press before page 2 has arrived asks for 2 again,
    // not for 3.
    const page = this.page + by;
    if (page >= 1 && page <= PAGES) this.load(page);
  }

  openMine(row: MineRow): void {
    const mine = mineOf(row.id);
    if (!mine) return;
    if (isHeld(mine)) uicreator.showCrossMineFightUI(row, mine, this);
    else uicreator.showCrossMineSureUI(row, this);
  }
  /** A mine's panel has opened: it follows what the map is told. */
  watch(panel: MinePanel): void {
    this.above = panel;
  }

  showRanking(): void {
    uicreator.showCrossMineScoreRankUI(0, this);
  }
  showLog(): void {
    uicreator.showCrossMineLogUI(this);
  }
  showShop(): void {
    uicreator.showCrossMineShopUI(this);
  }
  showRules(): void {
    uicreator.showHowToPlay2(Lang[100837]);
  }
}
