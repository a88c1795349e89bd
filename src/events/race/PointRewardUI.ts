import { ladders, type Step } from '~/data/events/ladders';
import { go, type Route, to } from '~/data/routes';
import raceData from '~/data/stores/TheGodsRaceData';
import gameContext from '~/ui/gameContext';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import RaceLadder from './RaceLadder';
import { raceRecord } from './raceRecord';

/** What each theme of the race rewards, and where it is done. */
const themes: readonly { text: string; way: Route }[] = [
  { text: '装备附魔积分达到: %s', way: { needs: 43, ...to('showNewEquipMasterUI', 0, 3) } },
  { text: '符文注灵积分达到：%s', way: { needs: 47, ...to('showRuneUI') } },
  // Among the hero's buttons
  {
    text: '魔纹积分达到：%s',
    way: { needs: 46, ...to('createNewGeneral', 0, undefined, undefined, undefined, 22) },
  },
];

/** Rewards for the points of the race's theme. */
export default class PointRewardUI extends RaceLadder {
  readonly ladder = ladders.racePoints;
  protected override readonly rules = Lang[104114];

  protected override get store() {
    return raceRecord;
  }
  private get theme() {
    return themes[raceData.activityType - 1] ?? themes[0]!;
  }

  protected override draw(): void {
    super.draw();
    const { activityType: theme } = raceData;
    this.banner?.setPicture(`bg/theGodsRace/racePointTop${theme > 1 ? theme : ''}`);
  }

  override textOf(step: Step) {
    return { ...super.textOf(step), text: format(this.theme.text, step.needCharge) };
  }

  /** Leads to where the points are earned. */
  override go(): void {
    go(this.theme.way, undefined, () => gameContext.closePanel(this.node));
  }
}
