import type {
  ElevenVo,
  getActivityElevenInfoBack,
  getTitleGiftInfoBack,
  PlayerTitleVo as TitleRecord,
} from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import uiUtils from '~/ui/uiUtils';
import { attrLines, decimals } from '../attr/lines';
import { getAllEquipList } from '../bag/equipLists';
import { listHero } from '../bag/heroLists';
import { maker } from '../kit/maker';
import { Store } from '../kit/store';
import { readItems } from '../kit/textLists';
import modelData from '../modelData';
import packageData from '../packageData';
import type { ActivityElevenRow } from '../rows';
import { stores } from '../stores';
import type EquipVo from '../vo/EquipVo';
import type HeroVo from '../vo/HeroVo';
import PlayerTitleVo from '../vo/PlayerTitleVo';

/** What may be offered: the best heroes and equipment, as long as they are untrained. */
const OFFERED_STAR = 7;
const TOP_FETE = 30;
const HEROES = 1;
const EQUIPMENT = 2;

const isRare = ({ xmlInfo }: { xmlInfo: { rarity?: number } }) => (xmlInfo.rarity ?? 0) > 0;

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

  getCanUseHeroList(): HeroVo[] {
    return listHero(0, OFFERED_STAR, 2).filter(isRare);
  }

  getCanUseEquipList(): EquipVo[] {
    return getAllEquipList(0, OFFERED_STAR, true).filter(isRare);
  }

  /** Can the next level of a fete be reached now? */
  judgeSame(type: number): boolean {
    const level = type === HEROES ? this.heroFeteLv : this.equipFeteLv;
    if (level >= TOP_FETE) return false;
    const next = modelData.getFeteByTypeAndLevel(type, level + 1);
    if (!next || !readItems(next.cost).every(({ id, num }) => packageData.checkItemEnough(id, num)))
      return false;
    const material = type === HEROES ? this.getCanUseHeroList() : this.getCanUseEquipList();
    // An entry of this price names a rarity in place of an item
    return readItems(next.cost2).every(
      ({ id: rarity, num }) => material.filter(({ xmlInfo }) => xmlInfo.rarity === rarity).length >= num,
    );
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

  setDoubleElevenMainRed(): boolean {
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
