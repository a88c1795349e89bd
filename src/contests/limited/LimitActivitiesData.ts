import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Followers } from '~/data/kit/followers';
import { order, up } from '~/data/kit/order';
import modelData from '~/data/modelData';
import timeUtil from '~/data/timeUtil';
import { good } from '~/net/good';
import type { LimitActivityVo } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import gameContext from '~/ui/gameContext';
import Lang from '~/words/Lang';

const FUNCTION = 56;
const Status = { SOON: 1, RUNNING: 2 };
const REVOLT = 8;
const GOLDEN_ROAD = 39;

/** A mode with its hours, by the function that opens it: how it stands, and how it is shown. */
export interface LimitedMode extends LimitActivityVo {
  /** Its sign on the city's button, else its picture on the list. */
  icon: string;
  name: string;
  desc: string;
  order: number;
  crossServer: number;
}

/** What is about to begin stands first, then what runs. */
const places: { readonly [status: number]: number | undefined } = { [Status.SOON]: 0, [Status.RUNNING]: 1 };

const inOrder = order<LimitedMode>(
  up(({ status }) => places[status] ?? 2),
  up(mode => mode.order),
);

/** The modes that begin and end by the clock, as the server last told them. */
class LimitedModes {
  private list: readonly LimitActivityVo[] = [];
  private readonly followers = new Followers();
  readonly follow = this.followers.follow;

  get limitActivitiesList(): readonly LimitActivityVo[] {
    return this.list;
  }
  set limitActivitiesList(list: readonly LimitActivityVo[]) {
    this.list = list;
    this.followers.tell();
  }

  initData(): void {
    if (!timeUtil.functionOpen(FUNCTION).isOpen) return;
    serviceProxy.getLimitActivityInfo(
      good(({ list }) => {
        this.limitActivitiesList = list;
        gameContext.mainCity?.controlAllActive?.refreshLimitActivity?.();
      }),
    );
  }

  /** Those that the player's level has reached. */
  convertData(list: readonly LimitActivityVo[], isButton?: boolean): LimitedMode[] {
    const { level } = gameRoleDataManager.roleVo;
    return list.flatMap(mode => {
      const opening = modelData.getFunctionOpen(mode.id);
      const row = modelData.getLimitActivityConfigById(mode.id);
      if (!opening || !row || opening.finishNum > level) return [];
      const { desc, order, name, crossServer } = row;
      return { ...mode, desc, order, name, crossServer, icon: isButton ? opening.icon : row.icon };
    });
  }

  /** All of them in their order, or the one that the city's button is about. */
  getCurFunctionInfo(list: readonly LimitActivityVo[], isButton: true): LimitedMode | undefined;
  getCurFunctionInfo(list: readonly LimitActivityVo[], isButton?: false): LimitedMode[];
  getCurFunctionInfo(
    list: readonly LimitActivityVo[],
    isButton = false,
  ): LimitedMode | LimitedMode[] | undefined {
    const modes = this.convertData(list, isButton).sort(inOrder);
    return isButton ? modes[0] : modes;
  }

  /** What the city's button says below its sign. */
  captionOf({ id, status, name }: LimitedMode): string {
    if (status === Status.RUNNING) return Lang[105066];
    if (status !== Status.SOON) return name;
    if (id === GOLDEN_ROAD) return Lang[105088];
    return id === REVOLT ? Lang[105089] : Lang[105065];
  }

  /** Its time has come; the server tells when it is over. */
  refreshStatus(id: number): void {
    this.limitActivitiesList = this.limitActivitiesList.map(mode =>
      mode.id === id ? { ...mode, status: Status.RUNNING } : mode,
    );
  }
}

export default new LimitedModes();
