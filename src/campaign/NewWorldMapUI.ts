/*
 * Shows the player's place on the campaign road, with money, passed-chapter bonuses and a tab for
 * each region. Enabling the panel reads the current stages first, because the tabs, the scroll
 * position and the search for a rival depend on them. Everything but the rival comes from local
 * data; the ranking is asked of the server and the rows are reloaded for it. The rows get this
 * panel as fatherUI, so its public fields are what they can draw from.
 */
import config from '~/boot/config';
import { whole } from '~/data/attr/numbers';
import PlatformType from '~/data/enums/PlatformType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import ItemXmlId from '~/data/ItemXmlId';
import { down, order } from '~/data/kit/order';
import modelData from '~/data/modelData';
import rechargeInfo from '~/data/player/RechargeInfo';
import type { InstanceCityRow } from '~/data/rows';
import instanceData from '~/data/stores/InstanceData';
import timeUtil from '~/data/timeUtil';
import { type Button, Component, type Digits, type Label, type Node, type RichText } from '~/engine';
import type { getRankInfoBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { EDGE } from '~/ui/kit';
import { act } from '~/ui/kit/act';
import type TabStrip from '~/ui/kit/TabStrip';
import { writeAmount } from '~/ui/kit/writeAmount';
import type tableView from '~/ui/list/tableView';
import utils from '~/ui/tools/utils';
import uicreator from '~/ui/uicreator';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';
import type NewWorldItem from './NewWorldItem';

type Ranked = getRankInfoBack['rankList'][number];

const BY_STAGE = 5;
const RANKING = 102;
/**
 * A larger rank number is a lower place, so descending ranks bring the weakest player to the
 * front.
 */
const lowestFirst = order<Ranked>(down(({ rank }) => rank));

/** Size of the player's money, and the room beside its coin. */
const AMOUNT = [1, 108] as const;
/** Bonuses that are seen while the box is folded. */
const FEW = 2;

/** The whole road: its regions, their chapters and stages, the player and one who is ahead. */
export default class NewWorldMapUI extends Component {
  regions!: TabStrip;
  rows!: tableView<NewWorldItem>;
  goldT!: Digits;
  moneyT!: Digits;
  addMoney!: Button;
  rankBtn!: Button;
  /** What passed chapters raise. */
  attrBox!: Button;
  attrT!: RichText;
  moreT!: Label;
  /** Holds the panels that open over the map. */
  rewordPanel!: Node;

  /** The next stage, and the one passed last. */
  tarVo?: InstanceCityRow;
  nowCityVo?: InstanceCityRow;
  /** The lowest of the players who are ahead. */
  otherInfo?: Ranked;
  private isFolded = true;

  init(): void {
    this.addMoney.node.active = !config.isAudit && config.platform !== PlatformType.miniGame;
  }

  onEnable(): void {
    const { taskCityId, cityID } = instanceData;
    // While taskCityId still has its start value, both fields are looked up by cityID and so
    // describe the same stage.
    this.tarVo = modelData.getInstancesInfoById(cityID);
    this.nowCityVo = modelData.getInstancesInfoById(
      taskCityId === ItemXmlId.FUBENSTART ? cityID : taskCityId,
    );
    // Cleared so that a map opened again doesn't show the rival of last time while the new ranking
    // is under way.
    this.otherInfo = undefined;
    this.rankBtn.node.active = timeUtil.functionOpen(RANKING).isOpen;
    this.showMoney();
    this.showAttr();
    this.showRegions();
    act(this, {
      send: ['getRankInfo', { type: BY_STAGE }],
      ok: ({ rankList }) => {
        if (!rankList.length) uicreator.showToast(Lang[102238]);
        const own = Number(gameRoleDataManager.roleVo.userId);
        // With cityID 50 and stages 60 (rank 3), 55 (rank 7) and 40 (rank 9), the order is 9, 7, 3
        // and the first above 50 is rank 7. Somebody on the same stage isn't ahead. If nobody is,
        // otherInfo stays undefined.
        this.otherInfo = rankList
          .toSorted(lowestFirst)
          .find(({ rankValue, userId }) => rankValue > cityID && userId !== own);
      },
      redraw: () => this.rows.reload(),
    });
  }

  private showRegions(): void {
    // Region 1 is chosen when there is no current stage.
    const { cityQuality = 1 } = this.nowCityVo ?? {};
    const tabs = instanceData.getAllQuality(cityQuality).map(type => {
      // Chapters 3, 4 and 5 give the caption "3-5章". A region needs at least one chapter, since
      // the minimum of nothing is Infinity.
      const chapters = instanceData
        .getSameQuality(type)
        .flatMap(row => row.map(({ cityVo }) => cityVo.chapter));
      return {
        type,
        icon: `chapter/q_${type}`,
        caption: `${Math.min(...chapters)}-${Math.max(...chapters)}章`,
      };
    });
    this.regions.show(tabs, cityQuality);
  }

  /** The chapters of a region, the newest on top. */
  initTableView(region: number): void {
    const array = instanceData.getSameQuality(region, true);
    this.rows.show({ array, fatherUI: this });
    // Only the player's own region is scrolled to a place of theirs.
    if (region !== this.nowCityVo?.cityQuality) return;
    const own = array.findIndex(
      row => row.length > 1 && row.some(({ cityVo }) => cityVo.id === this.nowCityVo?.id),
    );
    // One row less than the player's, so that the row above it is in view as well: row 4 scrolls
    // to 3, and row 0 stays at 0. If no row of several stages holds the current one, the last row
    // counts as theirs: of 10 rows, index 9.
    this.rows.scrollToIndex(Math.max(0, (own < 0 ? array.length : own) - 1), true);
  }

  private showMoney(): void {
    const { gold, money } = gameRoleDataManager.roleVo;
    writeAmount(this.goldT, utils.convertMoneyNum2Str(gold), ...AMOUNT);
    writeAmount(this.moneyT, utils.convertMoneyNum2Str(money), ...AMOUNT);
  }

  /** A tap unfolds the box, or folds it again. */
  fold(): void {
    this.isFolded = !this.isFolded;
    this.showAttr();
  }

  private showAttr(): void {
    // An entry such as "3_0.05" means bonus type 3 with a share of 0.05, written as +5%. A type
    // without a description adds no line, so it doesn't count towards hasMore either.
    const lines = instanceData.prop.split(',').flatMap(entry => {
      const [type, share] = entry.split('_').map(Number);
      const what = modelData.getInstancePropById(type ?? 0)?.propDesc;
      const yellow = ColorType.RICH_TAVRIN_YELLOW;
      return what ? `${what}<color=${yellow}> +${whole(100 * (share ?? 0))}%</c>` : [];
    });
    const { attrBox, attrT, moreT } = this;
    const hasMore = lines.length > FEW;
    attrBox.node.active = lines.length > 0;
    // With two lines or fewer there is nothing to unfold, so the box doesn't react and shows no
    // arrow.
    attrBox.interactable = moreT.node.active = hasMore;
    moreT.string = this.isFolded ? '▼' : '▲';
    attrT.string = (this.isFolded ? lines.slice(0, FEW) : lines).join('\n');
    // Comes last, because the text's height depends on the lines just written.
    attrBox.node.height = attrT.node.height + EDGE;
  }

  clickBtnHandler(_event: unknown, code: string | number): void {
    // The code may arrive as a string or a number. One that isn't listed finds no entry and does
    // nothing.
    const way = {
      22: () => {
        this.onClose();
        if (!config.isCloseCharge) rechargeInfo.choseRecharge();
      },
      23: () => uicreator.showRankMain(BY_STAGE, this.rewordPanel),
      // The callback may come after the map has been closed, when its labels must no longer be
      // written to; hence the check of isValid.
      76: () => uicreator.WelfareUI(5, () => this.isValid && this.showMoney(), this.rewordPanel),
    }[Number(code)];
    way?.();
  }

  onClose(): void {
    gameContext.closePanel(this.node);
  }

  afterClose(): void {
    gameContext.mainCity?.showBackSelect?.();
  }
}
