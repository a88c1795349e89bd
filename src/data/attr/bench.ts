import CityDots from '~/city/CityDots';
import attrData from '~/data/attr/AttrData';
import { slots } from '~/data/bag/formation';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import * as dots from '~/data/growth/dots';
import { richest } from '../../../world/accounts/richest';

interface BenchRow {
  name: string;
  value: number;
  unit: string;
}

const RUNS = 200;

/** The middle of several runs, in milliseconds. */
function time(run: () => unknown): number {
  const times = Array.from({ length: RUNS }, () => {
    const begun = performance.now();
    run();
    return performance.now() - begun;
  });
  return times.sort((a, b) => a - b)[RUNS >> 1]!;
}

/** Signs in as the richest sample account, without a server. */
function signIn(): void {
  const reply = { head: { cmd: 102, result: 1, sendTime: 0 }, body: richest() };
  gameRoleDataManager.initUser(reply);
  gameRoleDataManager.initUserData(reply);
}

/** The dots of the main city, and as much around them as they need. */
function cityDots(): CityDots {
  const nothing = () => {};
  const others = { functionOpenRed: nothing, hangUpRed: nothing, refreshMainOfficer: nothing };
  const around = { roleVo: gameRoleDataManager.roleVo, openBox_bg: {}, showFireEffect: nothing, ...others };
  return new CityDots(around as never);
}

/** Every test of the formation by itself: none is spared by another that lights first. */
function everyDot(): void {
  for (const { location, equipment } of slots.list) {
    dots.getOneGeneralBest(location);
    dots.getOneGeneralLV(location);
    dots.getOneGeneralSkill(location);
    dots.getOneGeneralAdvance(location);
    dots.getOneGeneralGad(location);
    dots.getOneGeneralAwake(location);
    dots.getOneGeneralGemBest(location);
    dots.getOneGeneralEquipMaster(location);
    dots.getOneGeneralEquipRefine(equipment);
    dots.getOneGeneralRuneBest(location);
    dots.getOneGeneralEquipsJudge(location);
    dots.getOneMagicBest(location);
    dots.getOneGeneralShield(location);
    dots.getStarPowerRed(location);
  }
  dots.getGeneralGemCanCompose();
  dots.getAideRed();
  dots.getDoubtfulRed();
}

/** Script time of red dots and combat power with a bag full of everything. */
export async function benchGrowth(): Promise<BenchRow[]> {
  signIn();
  const team = attrData.buildTeamVo();
  const dotsOfCity = cityDots();
  return [
    { name: 'dots: all of the main city', value: time(() => dotsOfCity.refreshRed()), unit: 'ms' },
    { name: 'dots: the hero button', value: time(dots.getAllStanceGeneral), unit: 'ms' },
    { name: 'dots: every test of the formation', value: time(everyDot), unit: 'ms' },
    { name: 'power of a team of five', value: 1000 * time(() => attrData.getCountPower(team)), unit: 'µs' },
  ];
}
