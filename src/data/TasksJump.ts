/*
 * Turns the type of a task into a way to the panel where it is done. The table holds fixed routes
 * for most types and functions for those that depend on the task's parameter, the player's level,
 * legion or bag, or the hour. Such functions run at the jump, so they judge the state of that
 * moment. taskJump merely looks up the entry and leaves following it to go, which also gets the
 * parameter and the closing callback.
 */
import type { ShowArgs, Shows } from '~/ui/uicreator';
import Lang from '~/words/Lang';
import gameRoleDataManager from './gameRoleDataManager';
import { dateAt } from './kit/days';
import modelData from './modelData';
import packageData from './packageData';
import { go, heroButton, heroTab, type Param, type Route, sold, soon, to, type Way } from './routes';
import { stores } from './stores';
import timeUtil from './timeUtil';

/**
 * A function, so that the role is read at each jump and not once when the module loads.
 */
const role = () => gameRoleDataManager.roleVo;
const HERO_CARD = 20031;

/** A panel of a function that may still be closed. */
const when = <K extends keyof Shows>(needs: number, panel: K, ...args: ShowArgs<K>): Route => ({
  needs,
  ...to(panel, ...args),
});

const heroes = to('createNewGeneral', 0);

/**
 * Membership is checked at the jump. Both outcomes carry needs: 6, but the spread comes later, so
 * a needs inside the route would replace it.
 */
const inLegion =
  (route: Route): Way =>
  () => ({ needs: 6, ...(role().corpsId ? route : { says: Lang[101932] }) });

/** The dungeon of the day that the task names. */
const dungeon: Way = param => {
  // The checks run from general to particular: a role below 20 is refused before any lookup, an
  // unknown row or type ends in soon, and then the type's own level counts. A type of level 30
  // turns away a role of 25 with a text that starts with "[30".
  if (role().level < 20) return { says: Lang[101933] };
  const row = modelData.getDailyDungeonByID(Number(param));
  const type = row && modelData.getDailyDungeonTypesByID(row.species);
  if (!type) return soon;
  if (type.level > role().level) return { says: `[${type.level}${Lang[101934]}` };
  return to('showMaterialCopyTypeUI', type);
};

/** The mine sleeps from three to eight in the morning. */
const mine: Way = () => {
  // The start is included and the end is not: 3:00 and 7:59 are refused, 8:00 is let in. Both
  // answers carry needs: 36.
  const { hour } = dateAt(timeUtil.getCurTime());
  return hour >= 3 && hour < 8 ? { needs: 36, says: Lang[100923] } : when(36, 'showCrossMineUI');
};

/**
 * A missing store, missing data and a sum of 0 all lead to the first-time panel.
 */
const help: Way = () =>
  to(stores.WildBossData?.forhelpdata?.sumTimes ? 'showForHelpFunctionTestUI' : 'showFirstforhelpUI');

/** Where tasks are done, by what they count. */
const jumps: Readonly<Record<number, Way>> = {
  // Parameters 1 and 2 open the panel without an argument, everything else with 2. Number lets "1"
  // count as 1, and a missing parameter becomes NaN, which is not in the list.
  1: param => to('showSummon', [1, 2].includes(Number(param)) ? undefined : 2),
  2: to('createBag'),
  3: to('showShopping', 1),
  4: to('showSummon'),
  5: heroTab(1),
  6: heroTab(2),
  7: to('showComponundUI', 1),
  8: heroes,
  9: to('showSummon', 2),
  10: to('showComponundUI', 2),
  11: heroes,
  12: when(4, 'showNewArena'),
  13: when(9, 'showAssistant'),
  14: heroes,
  15: to('showFightPanel'),
  16: heroes,
  // With at least one card in the bag the way leads there, otherwise to the heroes.
  17: () => (packageData.getItemNumByXmlId(HERO_CARD) ? to('createBag') : heroes),
  18: to('showNewOfficer', 0),
  19: heroTab(2),
  20: heroes,
  21: when(2, 'showLevy'),
  22: to('showComponundUI'),
  23: when(4, 'showNewArena'),
  24: to('showFightPanel'),
  25: heroTab(3),
  26: heroes,
  27: heroTab(1),
  28: { ...to('WelfareUI', 5), unless: ['isAudit'] },
  29: { ...to('WelfareUI', 4), unless: ['isAudit'] },
  30: when(3, 'showMaterialCopyUI'),
  31: sold({ ...to('showHangUpUI'), title: 10288 }),
  // The choice starts at exactly 100; a role of 99 still gets the single panel.
  32: () =>
    role().level >= 100 ? when(1, 'showKillGeneralChoice') : when(1, 'showKillGeneral', undefined, 1),
  33: to('showFriendUI'),
  34: to('showFriendUI'),
  35: to('showNewOfficer', 1),
  36: heroes,
  // Wrapped in a function because jumps is not assigned yet while this literal is being built. It
  // returns entry 32 itself, again a function, and relies on go to follow a way that yields
  // another way.
  37: () => jumps[32],
  38: when(7, 'showNewOfficer', 2),
  39: when(14, 'showRuneRobUI'),
  40: when(8, 'showRevoltUI'),
  41: when(102, 'showRankMain'),
  42: when(10, 'showResourceContentionUI'),
  43: inLegion(to('showlegionCopyUI')),
  44: when(5, 'showGeneralGemCompound'),
  45: when(12, 'showWorldBossUI'),
  46: when(14, 'showRuneRobUI'),
  47: dungeon,
  48: heroes,
  49: when(11, 'showLegendUI'),
  50: when(101, 'showTaskUI'),
  51: to('showFightPanel'),
  52: to('showFightPanel'),
  53: to('showMeridiansCompound'),
  54: when(29, 'showFightingBeastUI'),
  56: when(22, 'showWildBossUI'),
  57: inLegion(to('showLegionInUI')),
  58: heroButton(27, 16),
  59: when(30, 'showIntegralArenaUI'),
  60: when(28, 'showSecretUI'),
  61: when(5, 'createNewGeneral', 0),
  62: when(28, 'showSecretUI'),
  63: mine,
  64: when(35, 'showCrossServerWildbossUI'),
  65: when(43, 'createNewGeneral', 0),
  66: heroButton(37, 18),
  67: heroButton(21, 7),
  68: heroButton(32, 7),
  69: help,
  70: help,
  71: heroButton(13, 9),
  72: when(26, 'showHeroContractUI'),
  73: heroes,
  74: heroButton(13, 9),
  75: heroes,
  76: heroTab(2),
  77: to('showChatUI', 5),
  78: heroes,
  79: when(39, 'showGoldLoadUI'),
  80: heroes,
  81: inLegion(to('showLegionInUI')),
  84: when(30, 'showIntegralArenaUI'),
  85: when(30, 'showIntegralArenaUI'),
};

/** Leads from a task to the place where it is done. */
class TasksJump {
  /** `goodbye` closes what the task stands in, unless something keeps the player there. */
  taskJump(logicType: number, logicParam?: Param, goodbye?: () => void): void {
    // A type without an entry, such as 55 or 82, reaches go as undefined.
    go(jumps[logicType], logicParam, goodbye);
  }
}

export type { TasksJump };
export default new TasksJump();
