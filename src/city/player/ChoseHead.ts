/*
 * Lists all heroes as possible pictures of the player and asks the server for the one that is
 * chosen. The list hands itself and this component to the cells, which call choose() back. An
 * accepted choice goes into the local role, then to the city and to whoever opened the panel.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import summonVo from '~/data/player/SummonVo';
import type { GeneralRow } from '~/data/rows';
import { Component } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type ChoseHeadItem from './ChoseHeadItem';

export interface Head {
  xmlInfo: GeneralRow;
  /** 1: the player has had this hero. */
  state: number;
}

/** The player's picture: any hero that the player has ever had. */
export default class ChoseHead extends Component {
  heads!: tableView<ChoseHeadItem>;
  /** The present picture, by its hero. */
  initId = 0;
  /** Told each hero whose picture was taken. */
  callBack?: (hero?: GeneralRow) => void;

  init(id: number, callBack?: (hero?: GeneralRow) => void): void {
    this.initId = Number(id);
    this.callBack = callBack;
  }

  start(): void {
    const had = new Set(summonVo.generalLogList);
    const array = modelData
      .getAllHeroInfo()
      .map(({ xmlInfo }) => ({ xmlInfo, state: had.has(xmlInfo.id) ? 1 : 0 }));
    // The sort is stable, so within the owned and the others the order of the model data stays.
    // States 0, 1, 0, 1 become 1, 1, 0, 0.
    array.sort((a, b) => b.state - a.state);
    this.heads.show({ array, fatherUI: this });
  }

  choose(head: Head): void {
    const { id } = head.xmlInfo;
    // A hero that was never had is refused here, without a request.
    if (!head.state) {
      uicreator.showToast(Lang[100210]);
      return;
    }
    act(this, {
      send: ['changeHead', { head: String(id) }],
      ok: () => this.changed(head.xmlInfo),
      redraw: () => this.heads.reload(),
      toasts: { [-1]: Lang[100209] },
    });
  }

  private changed(hero: GeneralRow): void {
    // The cells compare their hero with initId, so it must be set before a reload can move the
    // mark to the new picture.
    this.initId = gameRoleDataManager.roleVo.headIcon = hero.id;
    gameContext.mainCity?.refreshHeadIcon?.(hero.id);
    this.callBack?.(hero);
  }
}
