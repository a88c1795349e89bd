/*
 * Shows two tabs, the player's own bouts and the contestants of his server, and offers the daily
 * cheer. `init` must come before `start`, as it only stores the tab that `start` then opens. Each
 * tab takes its data from heroKingData during the finals and asks the server for it in earlier
 * stages. A cheer is followed by a fresh question for the whole state, and then the server's tab
 * is chosen.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { Node, ToggleGroup } from '~/engine';
import type { HeroKingFightInfo, HeroKingPlayerVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { idOf } from './finals';
import type HeroKingCommonBiSaiTongFuItem from './HeroKingCommonBiSaiTongFuItem';
import heroKingData from './HeroKingData';
import type KingBoutItem from './KingBoutItem';
import KingPanel, { type Below } from './KingPanel';
import { inOrder, isFinals } from './server';

const CHEER = 10_268;
const Tab = { MINE: 1, SERVER: 2 } as const;
const own = () => gameRoleDataManager.roleVo.userId ?? 0;

/** The player's own bouts, and how the people of the server stand. */
export default class HeroKingCommonBiSaiUI extends KingPanel {
  tabs!: ToggleGroup;
  bouts!: tableView<KingBoutItem>;
  people!: tableView<HeroKingCommonBiSaiTongFuItem>;
  mine!: Node;
  server!: Node;
  noBouts!: Node;
  nobody!: Node;
  /**
   * 0 matches neither tab, so the first call of `toggleHandler` isn't taken for a repeated choice.
   */
  private tab = 0;
  private first = 2;

  init(tab: number, fatherUI?: Below): void {
    this.first = tab;
    this.cover(fatherUI?.content);
  }

  start(): void {
    // Without a group the player has no bouts of his own, and their tab is hidden.
    this.tabs.node.children[0]!.active = heroKingData._data.groupId > 0;
    this.endWithStage();
    this.toggleHandler(undefined, this.first);
  }

  toggleHandler(_toggle: unknown, tab: number): void {
    // Choosing the tab that is already open neither redraws it nor asks the server again.
    if (tab === this.tab) return;
    this.tab = tab;
    commonUtil.resetToggleState(2, this.tabs, tab);
    this.mine.active = tab === Tab.MINE;
    this.server.active = tab === Tab.SERVER;
    if (tab === Tab.MINE) this.askBouts();
    else this.askPeople();
  }

  private askBouts(): void {
    const { _data } = heroKingData;
    if (isFinals(_data)) {
      // The player can stand on either side of a bout.
      const isMine = ({ atk, def }: HeroKingFightInfo) => [atk, def].some(one => idOf(one) === own());
      this.showBouts(_data.outStageFightInfoList.filter(isMine));
      return;
    }
    // Starts out empty, so `redraw` has a list to show even if `ok` never filled it.
    let found: HeroKingFightInfo[] = [];
    act(this, {
      send: ['getMyHeroKingGameInfo'],
      ok: ({ fightInfoList }) => {
        // Turns the server's order around in a copy; the answer itself stays as it came.
        found = fightInfoList.toReversed();
      },
      redraw: () => this.showBouts(found),
    });
  }
  private showBouts(array: readonly HeroKingFightInfo[]): void {
    this.noBouts.active = !array.length;
    // A bout has the number of the stage that begins with its result
    const title = ({ status }: HeroKingFightInfo) => heroKingData.getPreTimeDownTitleByStatus(status - 1);
    // A bout with status 5 therefore gets the title of stage 4.
    this.bouts.show({ array, title });
  }

  private askPeople(): void {
    const { _data } = heroKingData;
    if (isFinals(_data)) {
      // Each bout gives both its sides, so somebody with several bouts turns up several times, and
      // a side without a contestant is undefined. The raw list goes on to `inOrder`.
      const near = _data.outStageFightInfoList
        .flatMap(({ atk, def }) => [atk, def])
        .filter(one => gameRoleDataManager.getIsSameServer(one?.playerVo?.serverId ?? 0));
      this.showPeople(near);
      return;
    }
    let found: HeroKingPlayerVo[] = [];
    act(this, {
      send: ['getMyServerHeroKingPlayerInfo'],
      ok: ({ playerInfoList }) => {
        found = playerInfoList;
      },
      redraw: () => this.showPeople(found),
    });
  }
  private showPeople(players: readonly (HeroKingPlayerVo | undefined)[]): void {
    const array = inOrder(players, own(), heroKingData._data.status);
    this.nobody.active = !array.length;
    // The set of refusals is new with each showing, but a mere reload of the list keeps it. A
    // refused reward can therefore be offered again once the people are asked for anew.
    this.people.show({ array, refused: new Set() });
  }

  /** Cheers once a day, for a reward. */
  btn_guWu1(): void {
    if (heroKingData.isGuWu) {
      uicreator.showToast(Lang[105162]);
      return;
    }
    // The pair of zeros stands in when the config has no item, so the destructuring doesn't fail.
    const [{ id, num } = { id: 0, num: 0 }] = readItems(modelData.getConfigById(CHEER)?.value);
    const reward = `${modelData.getItemXmlInfo(id)?.name}x${num}`;
    uicreator.showImperialCityRefreshAtkPanel(
      () => this.cheer(),
      '鼓舞',
      format('请接受我真诚的敬意！\n奖励：<color=#eabf58>%s</color>', reward),
    );
  }
  private cheer(): void {
    act(this, {
      send: ['heroKingCheer'],
      ok: ({ itemVoList }) => {
        // Set before the second question is sent, so another tap meanwhile only gets the toast.
        heroKingData.isGuWu = true;
        globalManager.receiveAndShow(itemVoList);
        act(this, {
          send: ['getHeroKingInfo'],
          ok: body => heroKingData.init(body),
          redraw: () => this.toggleHandler(undefined, Tab.SERVER),
        });
      },
      failed: () => {
        // A refusal also counts as having cheered: the next tap shows the toast without asking the
        // server.
        heroKingData.isGuWu = true;
      },
      toasts: { other: Lang[105162] },
    });
  }
}
