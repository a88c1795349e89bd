import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import { go, type Route, to, type Way } from '~/data/routes';
import { stores } from '~/data/stores';
import taskData from '~/data/stores/TaskData';
import { Component, fadeIn, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';

const HERO_KING = 54;
/** The hero king is chosen. */
const CROWNED = 31;

/** The great places, by the number that each carries. */
const places: readonly Way[] = [
  { needs: 4, ...to('showNewArena') },
  to('showEmpowerment', 3),
  to('showEmpowermentScore', 2),
  (): Route => ({
    needs: 6,
    ...to(gameRoleDataManager.roleVo.corpsId ? 'showLegionInUI' : 'showLegionApplyForUI'),
  }),
  to('showEmpowerment', 1),
  to('showEmpowermentScore', 4),
];

/** Which place each group of contests belongs to. */
const placeOf: Readonly<Record<number, number>> = { 1: 4, 2: 2, 3: 1, 4: 5 };

/** The country with its great places: arena, dungeons, legion and contests. */
export default class MainCountryUI extends Component {
  backdrop!: Node;
  redList: Node[] = [];

  init(): void {
    const hub = gameContext.mainCity;
    if (hub) hub.MainCountryUI = this;
  }

  onLoad(): void {
    this.backdrop.opacity = 0;
    this.backdrop.runAction(fadeIn(0.5));
  }

  onEnable(): void {
    this.initList();
  }

  initList(): void {
    this.refreshRed();
    const heroKing = stores.HeroKingData;
    const { finishNum = Number.POSITIVE_INFINITY } = modelData.getFunctionOpen(HERO_KING) ?? {};
    if (!heroKing?._data || heroKing.isFirstInGame || gameRoleDataManager.roleVo.level < finishNum) return;
    if (!taskData.judgeIsFirstInGame()) return;
    heroKing.isFirstInGame = true;
    if (heroKing._data.status === CROWNED) uicreator.showHeroKingTanChuangUI(undefined, this);
  }

  refreshRed(): void {
    const contests = stores.rankMainData;
    this.refreshRed_0();
    for (const group of Object.keys(placeOf).map(Number))
      this.refreshRedByIndex(group, !!contests?.judgeIsRedMainCity?.(group));
  }

  /** The arena, which stands in no group. */
  refreshRed_0(): void {
    this.redList[0]!.active = !!stores.rankMainData?.empowermentList?.[3];
  }

  refreshRedByIndex(group: number, shown: boolean): void {
    const red = this.redList[placeOf[group] ?? -1];
    if (red) red.active = shown;
  }

  onPlace(_event: unknown, place: number): void {
    go(places[place]);
  }

  /** Panels that were opened from here ask for it; the places rise again by themselves. */
  doNormalSprite(): void {}

  close(): void {
    gameContext.mainCity?.refreshCountry?.(false);
  }
}
