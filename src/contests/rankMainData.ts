import gameRoleDataManager from '~/data/gameRoleDataManager';
import gameContext from '~/ui/gameContext';
import { calls, contests } from './contests';

const SLOTS = 21;
/** The hub's tabs call from this level. */
const TABS_FROM = 10;

/** Modes by the tab of the hub on which they stand. */
const tabs: { readonly [tab: number]: readonly number[] | undefined } = {
  1: [1, 5, 8],
  2: [14, 16, 17, 18],
  3: [0, 2, 6, 12, 13],
  4: [4, 7, 10, 11, 15, 19, 20],
};

/** The dots of the contest hub: one for each mode, by its id in the hub less one. They are as fresh as their last refresh. */
class RankMain {
  readonly empowermentList = new Array<boolean>(SLOTS).fill(false);

  changeEmpowerment(slot: number, isOn: boolean): void {
    if (slot in this.empowermentList) this.empowermentList[slot] = isOn;
    gameContext.mainCity?.refreshExperienceRedAll?.();
  }

  judgeIsRedMainCity(tab: number): boolean {
    return (
      gameRoleDataManager.roleVo.level >= TABS_FROM && !!tabs[tab]?.some(slot => this.empowermentList[slot])
    );
  }

  judgeRedAll(): boolean {
    return this.empowermentList.includes(true);
  }

  /** Looks whether a mode has something to do; with true the city shows it at once. */
  refresh(slot: number, tellsCity = false): void {
    const isOn = calls(contests[slot + 1]);
    if (tellsCity) this.changeEmpowerment(slot, isOn);
    else if (slot in this.empowermentList) this.empowermentList[slot] = isOn;
  }

  refreshType1Red(): void {
    this.refreshTab(1);
  }
  refreshType2Red(): void {
    this.refreshTab(2);
  }
  refreshType3Red(): void {
    this.refreshTab(3);
  }
  refreshType4Red(): void {
    this.refreshTab(4);
  }
  private refreshTab(tab: number): void {
    for (const slot of tabs[tab]!) this.refresh(slot);
    gameContext.mainCity?.refreshExperienceRedAll?.(tab);
  }
}

const hub = new RankMain();

type Refreshes = { [name: `refresh_${number}`]: (tellsCity?: boolean) => void };

/** The same by the slot's own name. */
const refreshes: Refreshes = Object.fromEntries(
  hub.empowermentList.map((_, slot) => [
    `refresh_${slot}`,
    (tellsCity?: boolean) => hub.refresh(slot, tellsCity),
  ]),
);

export default Object.assign(hub, refreshes);
