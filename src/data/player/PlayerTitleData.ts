import type {
  ElevenVo,
  getActivityElevenInfoBack,
  getTitleGiftInfoBack,
  PlayerTitleVo as TitleRecord,
} from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import uiUtils from '~/ui/uiUtils';
import { attrLines, decimals } from '../attr/lines';
import { pieces } from '../bag/pieces';
import { equips, heroes } from '../bag/stores';
import { canGrow, growth } from '../growth';
import { player } from '../growth/player';
import { canBeOffered, EQUIPMENT, HEROES } from '../growth/school';
import { DailyCall } from '../kit/dailyCall';
import { maker } from '../kit/maker';
import { Store } from '../kit/store';
import modelData from '../modelData';
import type { ActivityElevenRow } from '../rows';
import { stores } from '../stores';
import type EquipVo from '../vo/EquipVo';
import type HeroVo from '../vo/HeroVo';
import PlayerTitleVo from '../vo/PlayerTitleVo';

/** The titles a player owns, the offer of the king's welfare, the two fetes, and the double-eleven event. */
class PlayerTitles {
  private readonly titles = new Store<PlayerTitleVo, TitleRecord>({
    key: title => title.id,
    keyOf: record => record.xmlId,
    make: maker(PlayerTitleVo),
    change: (title, record) => title.init(record),
  });
  readonly PlayerTitleList = this.titles.list;

  // The offer of the king's welfare
  KingWelfareId = 0;
  KingWelfareDate = 0;
  KingWelfareEndTime = 0;
  KingWelfareBuyLog = '';
  /** Its notice is still to be shown. */
  tuiSongFlag = false;

  heroFeteLv = 0;
  equipFeteLv = 0;

  doubleElevenData: Partial<getActivityElevenInfoBack> = {};
  /** To what the double eleven sells. */
  private readonly groupCall = new DailyCall();

  // Titles

  initPlayerTitleList = this.titles.fill;
  addPlayerTitleVo = this.titles.add;

  /** Draws a title's picture. */
  loadTitleImg(id: number, picture?: Parameters<typeof uiUtils.loadImg>[1]): void {
    const title = modelData.getOneGeneralKingTitle(id);
    if (title) uiUtils.loadImg(title.resUrl, picture);
  }

  // The king's welfare

  initKingWelfareData({ id, date, endTime, buyLog }: getTitleGiftInfoBack): void {
    this.KingWelfareId = id;
    this.KingWelfareDate = date;
    this.KingWelfareEndTime = endTime;
    this.KingWelfareBuyLog = buyLog;
  }

  // Fetes: heroes (type 1) or equipment (2) are offered for attributes

  initFeteMsg(heroFeteLv: number, equipFeteLv: number): void {
    this.heroFeteLv = heroFeteLv;
    this.equipFeteLv = equipFeteLv;
  }

  /** Names of attributes, and their values as text. */
  attrBreak(
    attributes: { readonly [attribute: string]: number },
    places = 1,
  ): { name: string[]; num: (number | string)[] } {
    const lines = attrLines(attributes, { rate: decimals(places) });
    return { name: lines.map(({ name }) => name), num: lines.map(({ value }) => value) };
  }

  /** Copy by copy. */
  getCanUseHeroList(): HeroVo[] {
    return pieces(heroes.list.filter(canBeOffered));
  }

  getCanUseEquipList(): EquipVo[] {
    return pieces(equips.list.filter(canBeOffered));
  }

  /** Can the next level of a fete be reached now? */
  judgeSame(type: number): boolean {
    const level = type === HEROES ? this.heroFeteLv : this.equipFeteLv;
    return canGrow(growth.sacrifice, { type, level }, player);
  }

  refreshMainFairyDeadRed(): boolean {
    return this.judgeSame(HEROES) || this.judgeSame(EQUIPMENT);
  }

  // Double eleven

  initDoubleElevenData(done?: () => void): void {
    serviceProxy.getActivityElevenInfo(({ head, body }) => {
      if (head.result !== 1) return;
      this.doubleElevenData = body;
      stores.activeData?.refresh_23();
      done?.();
    });
  }

  /** Each row with what the server tells of it. */
  getShowIdList(
    { info = [] }: Partial<getActivityElevenInfoBack>,
    rows: readonly (ActivityElevenRow | undefined)[],
  ): { dataList: ActivityElevenRow; ElevenVoInfo: ElevenVo }[] {
    return rows.flatMap(dataList =>
      info.flatMap(ElevenVoInfo =>
        dataList && ElevenVoInfo?.id === dataList.id ? { dataList, ElevenVoInfo } : [],
      ),
    );
  }

  /** The dot tells of them until they were looked at. */
  seeGroups(): void {
    this.groupCall.see();
    stores.activeData?.refresh_23();
  }

  setDoubleElevenMainRed(): boolean {
    if (!this.groupCall.isDue) return false;
    const rows = modelData.getActivityElevenInfoById(0, false, true);
    if (!Array.isArray(rows)) return false;
    return this.getShowIdList(this.doubleElevenData, rows).some(
      ({ ElevenVoInfo }) => ElevenVoInfo.canGet !== 1,
    );
  }

  /** One more player has bought it. */
  changeBuyPeopleBasedOnId(id: number): void {
    for (const entry of this.doubleElevenData.info ?? []) if (entry.id === id) entry.people++;
  }
}

export type { PlayerTitles as PlayerTitleData };
export default new PlayerTitles();
