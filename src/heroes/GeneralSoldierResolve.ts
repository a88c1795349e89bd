/*
 * Fills a grid with the player's fragments and resolves the whole lot with one request. While the
 * grid draws, its cells enter their light effects in a map owned here; the redraw callback plays
 * those effects and rebuilds the grid once they have had their time. A flag bars a second request
 * during that wait, because the list still holds the old fragments until the refresh.
 */
import { pieces } from '~/data/bag/pieces';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import packageData from '~/data/packageData';
import type ItemVo from '~/data/vo/ItemVo';
import { type Button, Component, type Label } from '~/engine';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type GeneralSoldierResolveItem from './GeneralSoldierResolveItem';

const COLUMNS = 5;
const LEAST = 25;
/** Seconds until the fragments have gone up in light. */
const LIGHT = 0.4;

/** Emblem fragments, each in its place, to be resolved all at once. */
export default class GeneralSoldierResolve extends Component {
  grid!: tableView<GeneralSoldierResolveItem>;
  capacity!: Label;
  resolveButton!: Button;
  /** The light of each cell that holds a fragment. */
  readonly doEffectFunctionList = new Map<GeneralSoldierResolveItem, () => void>();
  private dataList: ItemVo[] = [];
  private isGoing = false;

  init(): void {}

  onEnable(): void {
    this.isGoing = false;
    this.refresh();
  }

  refresh(): void {
    this.dataList = pieces(packageData.gadList);
    const { length } = this.dataList;
    // Emptied before the grid is shown, since the cells register themselves while they are drawn.
    this.doEffectFunctionList.clear();
    // Whole rows of five, and never fewer than 25 places: 7 fragments give 25, 27 give 30.
    const places = Math.max(LEAST, Math.ceil(length / COLUMNS) * COLUMNS);
    const empty = Array<undefined>(places - length).fill(undefined);
    this.grid.show({ array: [...this.dataList, ...empty], listUI: this });
    this.resolveButton.isIdle = !length;
    this.capacity.string = format(Lang[101350], length, gameRoleDataManager.roleVo.getVipEmblemBackpack());
  }

  resolveBtn(): void {
    act(this, {
      check: () => {
        if (this.isGoing) return '';
        return this.dataList.length ? undefined : Lang[101351];
      },
      send: ['useEmblemFragments'],
      ok: ({ useItemList, itemVoList }) => {
        // What was used is deducted first, so the bag is right even when nothing came back and the
        // next line returns.
        for (const { itemId, num } of useItemList) packageData.reduceGadItem(itemId, num);
        if (!itemVoList.length) return;
        uicreator.showObtainList(itemVoList);
        globalManager.receiveNoShow(itemVoList, 1);
      },
      redraw: () => {
        this.isGoing = true;
        for (const light of this.doEffectFunctionList.values()) light();
        this.scheduleOnce(() => {
          this.isGoing = false;
          this.refresh();
        }, LIGHT);
      },
    });
  }
}
