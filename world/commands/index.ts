/*
 * Merges the handler sets of commands and events into the one table that maps a command's name to
 * its handler. Merging with together throws when two sets claim one command, unless the later
 * handler was wrapped in instead; a set that replaces a command on purpose therefore has to stand
 * after the one it replaces. The last set is written here because its command, getReadInfo,
 * answers by looking up other commands in the finished table. It hands its own player and world on
 * to them.
 */
import type { CommandName } from '~/net/cmdConfig';
import { altar } from '../events/altar';
import { beastHunt } from '../events/beast';
import { eggBreaking } from '../events/eggs';
import { festival } from '../events/festival';
import { carnival } from '../events/firstDays';
import { groupBuying } from '../events/groupBuying';
import { groupGifts } from '../events/groupGifts';
import { holiday } from '../events/holiday';
import { jackpotDraws } from '../events/jackpots';
import { ladderClaims } from '../events/ladders';
import { luckyRolls } from '../events/luckyRolls';
import { merge } from '../events/merge';
import { onlineGifts } from '../events/onlineGifts';
import { openContests } from '../events/openContests';
import { passes } from '../events/pass';
import { poolDraws } from '../events/pools';
import { puzzling } from '../events/puzzle';
import { recharging } from '../events/recharging';
import { eventRecords } from '../events/records';
import { roulette } from '../events/roulette';
import { eventShops } from '../events/shops';
import { singleRewards } from '../events/singleRewards';
import { skyDragon } from '../events/skyDragon';
import { spendingRanks } from '../events/spendingRanks';
import { talents } from '../events/talents';
import { thanks } from '../events/thanks';
import { titleGoals } from '../events/titleGoals';
import { towerClimbing } from '../events/tower';
import { treasures } from '../events/treasures';
import { vipShop } from '../events/vipShop';
import { wingsEvent } from '../events/wings';
import { type Handler, type Handlers, together } from '../handler';
import { blank } from '../player';
import { arena } from './arena';
import { bag } from './bag';
import { bosses } from './bosses';
import { buying } from './buying';
import { campaign } from './campaign';
import { captives } from './captives';
import { compound } from './compound';
import { contention } from './contention';
import { crossWildBossFights } from './crossWildBosses';
import { drawing } from './drawing';
import { dungeons } from './dungeons';
import { exploring } from './exploring';
import { fighting } from './fighting';
import { friends } from './friends';
import { glory } from './glory';
import { godsRace } from './godsRace';
import { goldRoad } from './goldRoad';
import { growing } from './growing';
import { helpBox } from './helpBox';
import { heroKing } from './heroKing';
import { integral } from './integral';
import { invasion } from './leagues';
import { legends } from './legends';
import { legion } from './legion';
import { legionDays } from './legionDays';
import { letters } from './letters';
import { limitedModes } from './limited';
import { loading } from './loading';
import { lotteries } from './lotteries';
import { meeting } from './meeting';
import { mining } from './mines';
import { paying } from './paying';
import { peakBattle } from './peakBattle';
import { people } from './people';
import { pets } from './pets';
import { rankings } from './rankings';
import { recruiting } from './recruiting';
import { revoltFights } from './revolt';
import { robbing } from './robbing';
import { role } from './role';
import { school } from './school';
import { secret } from './secret';
import { shopping } from './shopping';
import { sieges } from './siege';
import { stones } from './stones';
import { towers } from './towers';
import { wars } from './wars';
import { weapons } from './weapons';
import { wearing } from './wearing';
import { welfare } from './welfare';
import { wildBossFights } from './wildBosses';
import { wishing } from './wishing';
import { worldBossFights } from './worldBoss';

/** What the game asks for in one question once it has entered: the answers of these commands. */
const entering = [
  'getRechargeActivityInfo',
  'getActivityData',
  'getWelfareRecord',
  'getChatMessage',
  'getBlacklist',
  'getRequestFriendInfo',
  'getFriendInfo',
  'getGameMessage',
] as const;

/** What the world can do, a file a subject. Commands that no file names are answered all the same. */
export const handlers: Handlers = together(
  loading,
  eventRecords,
  ladderClaims,
  eventShops,
  recharging,
  singleRewards,
  groupBuying,
  holiday,
  merge,
  festival,
  beastHunt,
  puzzling,
  groupGifts,
  titleGoals,
  spendingRanks,
  thanks,
  roulette,
  treasures,
  skyDragon,
  talents,
  jackpotDraws,
  luckyRolls,
  arena,
  robbing,
  sieges,
  role,
  wearing,
  growing,
  school,
  weapons,
  bag,
  buying,
  paying,
  welfare,
  passes,
  vipShop,
  carnival,
  onlineGifts,
  openContests,
  poolDraws,
  eggBreaking,
  towerClimbing,
  wingsEvent,
  shopping,
  campaign,
  rankings,
  compound,
  contention,
  stones,
  drawing,
  lotteries,
  fighting,
  heroKing,
  helpBox,
  bosses,
  captives,
  worldBossFights,
  wildBossFights,
  crossWildBossFights,
  revoltFights,
  letters,
  people,
  friends,
  legion,
  legionDays,
  wars,
  altar,
  recruiting,
  exploring,
  meeting,
  mining,
  pets,
  dungeons,
  towers,
  invasion,
  legends,
  limitedModes,
  peakBattle,
  secret,
  goldRoad,
  godsRace,
  wishing,
  integral,
  glory,
  {
    // Gathers several answers into one object, keyed by the command's name with Back behind it:
    // the answer of getFriendInfo lands under getFriendInfoBack. The handlers run one after
    // another in the order of the entering list, on the same player and world, so a change that
    // one makes is there for the next. Nothing is caught here: if one of them throws, the whole
    // question fails and the other answers are lost with it.
    getReadInfo: (me, _, world) =>
      Object.fromEntries(
        entering.map(name => {
          // The table can be read inside its own definition because this runs only when the
          // command arrives, after handlers has its value. The cast admits that a name may have no
          // handler, and it widens the type to any command, since the loop doesn't know which of
          // the names it holds.
          const handler = handlers[name] as Handler<CommandName> | undefined;
          // These commands come without a message of their own here, so each gets a blank one made
          // for its name. A name without a handler and a handler that answers nothing both give an
          // empty object, so every name in the entering list has its key in the answer.
          return [`${name}Back`, handler?.(me, blank(name), world) ?? {}];
        }),
      ),
  },
);
