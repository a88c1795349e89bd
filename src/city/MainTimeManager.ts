import { configuredWhole } from '~/data/configured';
import { nextFeastChange } from '~/data/events/feasts';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { midnight } from '~/data/kit/days';
import modelData from '~/data/modelData';
import summonVo from '~/data/player/SummonVo';
import { go, type Route, to } from '~/data/routes';
import { stores } from '~/data/stores';
import wildBossData from '~/data/stores/WildBossData';
import welfareData from '~/data/stores/welfareData';
import timeUtil from '~/data/timeUtil';
import { good } from '~/net/good';
import type { getWorldBossInfoBack } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import { countDown } from '~/ui/kit/countDown';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';
import type MainCityNew from './MainCityNew';

/** Dots in the contest hub. */
const Dot = { REVOLT: 4, CONTENTION: 5, RUNES: 8 } as const;
/** Seconds after which all that changes by itself is looked at again. */
const LOOK_EVERY = 60;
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
const look = (dot: number) => stores.rankMainData?.refresh(dot, true);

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

  /** Asks for the modes, all at once: on a slow line the player waits for the last answer. */
  init = (): void => {
    this.askBoss();
    serviceProxy.getRobRuneInfo(
      good(body => {
        stores.RuneRobData?.init?.(body);
        look(Dot.RUNES);
      }),
    );
    serviceProxy.btGetInfo(
      good(body => {
        stores.ResourceContentionData?.init?.(body);
        look(Dot.CONTENTION);
      }),
    );
    serviceProxy.getRevoltInfo(
      good(body => {
        summonVo.revoltData = body;
        look(Dot.REVOLT);
      }),
    );
    this.initImperialCity();
    stores.EliteDungeonData?.getEliteDungeonInfoRequest(this.city.refreshExperienceRed);
    this.countHelp();
    this.followTurns();
    this.followFeasts();
    this.followBeast();
  };

  /** Turns come back, ships come home, hours begin and cards run out while nobody asks for it. */
  private followTurns = (): void => {
    this.wait('turns', timeUtil.getCurTime() + LOOK_EVERY, () => {
      this.city.dots.refreshPassing();
      this.followTurns();
    });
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

  initImperialCity = (): void => {
    serviceProxy.getKindomBattleInfo(
      good(body => {
        stores.imperialCityData?.initList?.(body);
        this.followSiege();
      }),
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

  private askBoss = (): void => {
    this.isBossAward = false;
    serviceProxy.getWorldBossInfo(good(this.doWorldBoss));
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
    const rewardEnd = fightEnd + configuredWhole(BOSS.awards);
    const isRewardDue = now < rewardEnd && !boss.rewardFlag;
    this.wait('reward', isRewardDue ? rewardEnd : 0, () => this.doWorldBoss(boss));
    this.isBossAward = canEnter && ((isFight && boss.curHP > 0) || isRewardDue);
    light(BOSS.dot, this.isBossAward);
    this.city.controlAllActive?.refreshBoss();
  };

  // Ways to them

  enterWorldBossUI = (): void => enter(WORLD_BOSS, Lang[100187], to('showWorldBossUI'));
  enterWangChengUI = (): void => enter(IMPERIAL_CITY, Lang[100188], to('showImperialCityFightShowUI'));
}
