import { configuredWhole } from '~/data/configured';
import { nextFeastChange } from '~/data/events/feasts';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { midnight } from '~/data/kit/days';
import { restore } from '~/data/kit/restore';
import modelData from '~/data/modelData';
import summonVo from '~/data/player/SummonVo';
import { go, type Route, to } from '~/data/routes';
import { stores, write } from '~/data/stores';
import wildBossData from '~/data/stores/WildBossData';
import welfareData from '~/data/stores/welfareData';
import { guard } from '~/engine/guard';
import type { getWorldBossInfoBack } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import { countDown } from '~/ui/kit/countDown';
import Lang from '~/ui/Lang';
import timeUtil from '~/ui/timeUtil';
import ColorType from '~/ui/uiUtils/ColorType';
import type MainCityNew from './MainCityNew';

/** Turns that return: the mode's function, where they and their interval stand among the tuning values, the contest hub's dot. */
const turns = {
  revolt: { id: 8, max: 10062, interval: 10063, dot: 4 },
  contention: { id: 10, max: 10071, interval: 10072, dot: 5 },
  runes: { id: 14, max: 10075, interval: 10072, dot: 8 },
} as const;

/** Dot of the elite dungeon in the contest hub. */
const ELITE = 12;
const BOSS = { dot: 7, fight: 10065, awards: 10066 };
/** Seconds before the boss at which it is announced, with the message. */
const WARNINGS = [
  [600, 10101],
  [300, 10102],
  [60, 10103],
] as const;
/** The server may still tell a start that has passed: seconds until it is asked again. */
const PAUSE = 10;
const ANNOUNCEMENT = 5;
const WORLD_BOSS = 12;
const IMPERIAL_CITY = 15;

const isOpen = (id: number): boolean => timeUtil.functionOpen(id).isOpen;
const light = (dot: number, isLit: boolean) => stores.rankMainData?.changeEmpowerment(dot, isLit);

/** Uses the body of a good answer; what follows happens after any. */
const told =
  <B>(use: (body: B) => unknown, then?: () => void) =>
  ({ head, body }: { head: { result: number }; body: B }): void => {
    if (head.result === 1) guard(use, undefined, body);
    then?.();
  };

function announce(message: number): void {
  const text = modelData.getMsgTemplatesById(message)?.value;
  const { RICH_TAVRIN_YELLOW: colour } = ColorType;
  if (text) stores.broadcastManager?.showMsg?.(`<color=${colour}>${text}</c>`, ANNOUNCEMENT);
}

function enter(id: number, tooEarly: string, way: Route): void {
  const { finishNum = 0 } = modelData.getFunctionOpen(id) ?? {};
  go(gameRoleDataManager.roleVo.level < finishNum ? { says: tooEarly } : way);
}

/** The clocks of the contest modes: turns that return, and the boss that comes at its hours. */
export default class MainTimeManager {
  /** The world boss offers something: it is being fought, or its reward waits. */
  isBossAward = false;
  /** Until then the boss is near or being fought. */
  bossEnd?: number;
  /** What stops each clock. */
  private readonly clocks: { [name: string]: (() => void) | undefined } = {};

  constructor(private readonly city: MainCityNew) {}

  /** Asks for the modes one after another, whatever the server says to each: nobody waits for them. */
  init = (): void => {
    const steps: ((next: () => void) => void)[] = [
      next => this.askBoss(next),
      next =>
        serviceProxy.getRobRuneInfo(
          told(body => {
            stores.RuneRobData?.init?.(body);
            this.doRuneRobInfo();
          }, next),
        ),
      next =>
        serviceProxy.btGetInfo(
          told(body => {
            stores.ResourceContentionData?.init?.(body);
            this.doDuoBaoInfo();
          }, next),
        ),
      next =>
        serviceProxy.getRevoltInfo(
          told(body => {
            summonVo.revoltData = body;
            this.doRevoltInfo();
          }, next),
        ),
      next => this.initImperialCity(next),
      () =>
        stores.EliteDungeonData?.getEliteDungeonInfoRequest(() => stores.rankMainData?.refresh(ELITE, true)),
    ];
    const go = (): void => steps.shift()?.(go);
    go();
    this.countHelp();
    this.followFeasts();
    this.followBeast();
  };

  /** Welfare is lit while a feast is laid. */
  followFeasts = (): void => {
    const [today, now] = [timeUtil.getZoreTime(), timeUtil.getCurTime()];
    this.wait('feast', nextFeastChange(today, now) || midnight(today, 1), () => {
      welfareData.refreshFeast();
      this.followFeasts();
    });
  };

  /** The festival is lit while there is something to throw at its beast. */
  followBeast = (): void => {
    const { openTime = 0, endTime = 0 } = wildBossData.nianBody ?? {};
    const changes = [openTime, endTime].filter(time => time > timeUtil.getCurTime());
    this.wait('beast', changes.length ? Math.min(...changes) : 0, () => {
      wildBossData.refresh();
      this.followBeast();
    });
  };

  initImperialCity = (next?: () => void): void => {
    serviceProxy.getKindomBattleInfo(
      told(body => {
        stores.imperialCityData?.initList?.(body);
        this.followSiege();
      }, next),
    );
  };

  /** Its button stands in the city from the last minute before the siege until its end. */
  private followSiege(): void {
    const { nextChange } = stores.imperialCityData ?? {};
    if (!nextChange) return;
    const next = Math.max(nextChange, timeUtil.getCurTime() + PAUSE);
    this.wait('siege', next, () => this.initImperialCity());
    this.city.controlAllActive?.refreshSiege();
  }

  // Turns that return

  doRevoltInfo = (): void => {
    const { revoltData: mode } = summonVo;
    if (!mode || !isOpen(turns.revolt.id)) return;
    const { count, since } = this.grow('revolt', mode.revoltTimes, mode.revertTime, this.doRevoltInfo);
    Object.assign(mode, { revoltTimes: count, revertTime: since });
    if (count > 0 || summonVo.judgeRevoltAll()) light(turns.revolt.dot, true);
  };

  doDuoBaoInfo = (): void => {
    const mode = stores.ResourceContentionData;
    if (!mode || !isOpen(turns.contention.id)) return;
    const { count, since } = this.grow('contention', mode.count, mode.lastTime, this.doDuoBaoInfo);
    write(mode, { count, lastTime: since });
    if (count > 0 || mode.judgeHaveGet?.()) light(turns.contention.dot, true);
  };

  doRuneRobInfo = (): void => {
    const mode = stores.RuneRobData;
    if (!mode || !isOpen(turns.runes.id)) return;
    const { count, since } = this.grow('runes', mode.count, mode.lastTime, this.doRuneRobInfo);
    write(mode, { count, lastTime: since });
    if (count > 0 || mode.canRecive?.()) light(turns.runes.dot, true);
  };

  /** What has become of a mode's turns; looks again when the next one is there. */
  private grow(name: keyof typeof turns, count = 0, since = 0, again: () => void) {
    const now = timeUtil.getCurTime();
    const { max, interval } = turns[name];
    const grown = restore(count, since, configuredWhole(max), configuredWhole(interval), now);
    this.wait(name, grown.left && now + grown.left, again);
    return grown;
  }

  /** One clock of a name at a time; it is right again after a battle, a panel or a sleeping tab. */
  private wait(
    name: string,
    until: number,
    then?: () => void,
    show: (left: number) => void = () => {},
  ): void {
    this.clocks[name]?.();
    this.clocks[name] = until ? countDown(this.city, until, show, then) : undefined;
  }

  /** Counts the seconds until friends can help again. */
  countHelp = (): void => {
    const help = wildBossData.forhelpdata;
    this.wait('help', timeUtil.getCurTime() + (help.cdTime ?? 0), undefined, left => {
      help.cdTime = left;
    });
  };

  // The world boss

  private askBoss = (next?: () => void): void => {
    this.isBossAward = false;
    serviceProxy.getWorldBossInfo(told(this.doWorldBoss, next));
  };

  /** Follows the boss from what the server last told of it. */
  doWorldBoss = (
    boss: Pick<getWorldBossInfoBack, 'activityTime' | 'nextTime' | 'curHP' | 'rewardFlag'>,
  ): void => {
    const now = timeUtil.getCurTime();
    const fightEnd = boss.activityTime + configuredWhole(BOSS.fight);
    const canEnter = isOpen(WORLD_BOSS);
    const isFight = canEnter && now < fightEnd;
    const left = boss.nextTime - now;
    const warning = WARNINGS.find(([seconds]) => left > seconds);

    this.bossEnd = undefined;
    if (isFight) {
      if (boss.curHP > 0) this.bossEnd = fightEnd;
      this.wait('boss', fightEnd, this.askBoss);
    } else if (warning) {
      const [seconds, message] = warning;
      this.wait('boss', boss.nextTime - seconds, () => {
        this.doWorldBoss(boss);
        announce(message);
      });
    } else {
      if (canEnter) this.bossEnd = boss.nextTime;
      this.wait('boss', Math.max(boss.nextTime, now + PAUSE), this.askBoss);
    }
    const isRewardDue = now < fightEnd + configuredWhole(BOSS.awards) && !boss.rewardFlag;
    this.isBossAward = canEnter && ((isFight && boss.curHP > 0) || isRewardDue);
    light(BOSS.dot, this.isBossAward);
    this.city.controlAllActive?.refreshBoss();
  };

  // Ways to them

  enterWorldBossUI = (): void => enter(WORLD_BOSS, Lang[100187], to('showWorldBossUI'));
  enterWangChengUI = (): void => enter(IMPERIAL_CITY, Lang[100188], to('showImperialCityFightShowUI'));
}
