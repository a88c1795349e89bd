import { DAY, midnight } from '~/data/kit/days';
import { decode } from '~/net/codec';
import type {
  ArenaLogVo,
  GameLogVo,
  GameMessageVo,
  GoldenRoadFightLogVo,
  HistoryDungeonVo,
  KillGeneralVo,
  loginBack,
  TeamRecommendLogVo,
} from '~/net/messages.generated';
import type { Page } from './events/ledger';
import type { Notes } from './events/notes';
import type { Rival } from './shared/rivals';
import { BEFORE_FIRST } from './tables/road';
import type { Bout } from './verbs';

/** A player's whole record: what the login answers, and the world's own notes. */
export interface Player extends loginBack {
  own: ReturnType<typeof blankNotes>;
}

/** The slots of the formation, and the places of what a hero wears in them. */
const SLOTS = 5;
export const places = { equipment: 6, gem: 8, rune: 6, magic: 4, battlePartner: 6, gemSoul: 4 };

const MAGIC_SKILLS = 17;

/** A message with every field at its default. */
export const blank = <M extends string>(message: M) => ({ ...decode(message, new Uint8Array()) });

/** The voyage that a player has begun last. */
export const noVoyage = {
  quality: 1,
  since: 0,
  until: 0,
  plundered: 0,
  hasLostBox: false,
  /** It isn't paid yet. */
  isOut: false,
  /** Up to when attacks on it have been fought. */
  seen: 0,
};

/** What only the world knows of a player, and how it begins. Each feature notes what it needs. */
const blankNotes = (login: string, zone: number, now: number) => ({
  /** Login id of the account. */
  login,
  zone,
  /** Second at which the role was made; sample accounts were there before the world. */
  made: now,
  /** Second at which the player was last there. */
  seen: now,
  /** The last id given to a thing. */
  lastId: 0,
  /** Day of the counts below, which begin anew each day. */
  day: 0,
  /** Turns of modes bought today, by the column of `Vips` that limits them. */
  bought: {} as Record<string, number>,
  /** How often things of shops that count them were bought, by their rows. */
  shopLog: {} as Record<number, number>,
  /** How often something was done today, by mode. */
  runs: {} as Record<string, number>,
  /** Turns that things of the bag gave, by mode, until the mode counts them. */
  gained: {} as Record<string, number>,
  /** Turns that come back by themselves: how many there were at a time, by mode. */
  turns: {} as Record<string, { count: number; since: number }>,
  /** Friends: whether they got today's gift, and whether one of theirs waits. Who asks to be one, and who is blocked. */
  friends: [] as { id: number; isGiven: boolean; hasGift: boolean }[],
  asking: [] as number[],
  blocked: [] as number[],
  letters: [] as GameMessageVo[],
  /** Gift codes that were redeemed. */
  codes: [] as string[],
  /** What exploring has brought and still waits: who fights along, and up to when helpers were looked for. */
  finds: [] as { id: number; cid: number; endTime: number; members: number[]; called: number }[],
  /** Whom the player meets next on the road, how strong beside him, and what he was told of them. */
  encounters: [] as { id: number; share: number; power: number; endTime: number }[],
  /** The arena: best place ever, up to when others have tried to take the present one, and the fights of late. */
  arena: { best: 0, seen: now, log: [] as ArenaLogVo[] },
  /** When the last wings were won that the player was told of. */
  wingsSeen: 0,
  /** Popularity, by the worship of others. */
  fame: 0,
  /** When the player last said something. */
  said: { at: 0 },
  /** How often things that tasks ask for were ever done, by what tasks count. */
  done: {} as Record<number, number>,
  /** Lines of the game's logs by their type. */
  logs: {} as Record<number, GameLogVo[]>,
  /** One of the world's own people: how far all that he wears is trained (`world/accounts/pace.ts`). */
  trained: 0,
  /** Second up to which the road's income has been paid. */
  paid: now,
  /** Rewards taken for recommended lineups. */
  lineups: [] as TeamRecommendLogVo[],
  /** What was paid, spent and done, a page a day (`world/events/ledger.ts`), and the midnight of the present one. */
  ledger: [] as Page[],
  today: midnight(now),
  /** What was claimed, bought and drawn in the last period of each event (`world/events/notes.ts`). */
  events: {} as Record<string, Notes>,
  /** How far the player is in the elite dungeon, on the legends' road, in the towers of generals and in the secret area. */
  elite: blank('getEliteDungeonInfoBack'),
  legends: [] as HistoryDungeonVo[],
  towers: [] as KillGeneralVo[],
  secret: blank('getSecretAreaInfoBack'),
  /** Whose runes can be robbed, the successful robs ever, and how many treasures were taken for them. */
  robbing: { rivals: [] as Rival[], robs: 0, taken: 0 },
  /** The rivals for treasures, and the boxes taken for beating them. */
  contention: { rivals: [] as Rival[], taken: [] as number[] },
  /**
   * The peak battle: what was won in which season, the rivals of a day, and up to when raids were told. Who is keen also
   * fights by the clock, as the world's people do.
   */
  peak: { season: 0, score: 0, stones: 0, rivals: [] as number[], day: 0, seen: 0, isKeen: false },
  /** The season in the contest of dans, and the place at which a sample account comes into it. */
  contest: { season: 0, score: 0, danlog: [] as number[], scorelog: [] as number[], fights: 0, enters: 0 },
  /** The king of heroes: the last cheer, and what was claimed for people of the server: "season stage|player". */
  king: { cheered: 0, claimed: [] as string[] },
  /** The season of the teams: wins, the two mates, who waits to be one, the rivals, and the bouts against them. */
  glory: {
    season: 0,
    wins: 0,
    mates: [0, 0],
    waiting: [] as number[],
    rivals: [] as number[],
    bouts: [] as Bout[],
    results: [] as number[],
  },
  /** The golden road: the last voyage, and the fights at sea. */
  voyage: { ...noVoyage },
  seaLog: [] as GoldenRoadFightLogVo[],
  /**
   * Mines: the score to spend, how much of which round's is already among it, and the mine in which a sample account
   * digs when it comes there first.
   */
  mines: { score: 0, round: 0, booked: 0, enters: 0 },
  /** Leagues: a sample account was robbed already when it first comes to a raid. */
  isRobbed: false,
  /** What was paid for and claimed. */
  recharge: {
    ...blank('getRechargeActivityInfoBack'),
    superRechargeId: 1,
    superRechargeEndTime: now + DAY,
  },
  /** What was bought and claimed in the welfare hub and around it. */
  welfare: blank('getWelfareRecordBack'),
  /** The VIP shop: up to when it sells, what was bought there, and the draws that this unlocked. */
  vipShop: { ...blank('getActivityVipLimitBuyInfoBack'), drawId: 1 },
  /**
   * Boxes opened with friends: when, until when to wait, the counts of boxes that were rewarded, the levels of friends that
   * were, and how much of what friends have paid has come back.
   */
  help: {
    opened: [] as number[],
    until: 0,
    taken: [] as number[],
    friends: {} as Record<number, number[]>,
    backs: {} as Record<number, number>,
  },
  /** The midnight of the day on which diamonds were invested. */
  invested: 0,
  /** Orders that a channel hasn't reported as paid, with the charge, when they were taken and the things they would bring. */
  orders: [] as { id: string; charge: number; at: number; things: string }[],
  /** Gifts whose diamonds come back with the next day. */
  owed: [] as number[],
  /** What the legion's shop shows on a day, and which of it was bought. */
  legionShop: { day: 0, goods: [] as number[], buyLogs: [] as number[] },
  /**
   * The post in the legion, when the last one was left, the boxes taken in the week that begins at `week`, and on how
   * many days which first leader was worshipped.
   */
  legion: { post: 0, left: 0, week: 0, boxes: [] as number[], leader: 0, worshipDays: 0 },
  /**
   * In the legion: the last guess, the bags taken in the week that begins at `week`, the last call for heroes, and the
   * dungeon's chests opened on the day that begins at `day`.
   */
  legionDays: { guessed: 0, week: 0, bags: 0, called: 0, day: 0, chests: [] as number[] },
  /** The Monday since which purchases for exploits count. */
  exploits: 0,
  /** The altar in the month that begins at `month`: its theme, how far it was built, and the boxes of its level. */
  altar: { month: 0, type: 1, level: 1, exp: 0, boxes: [] as number[], isChanged: false },
  /** The gifts that came with the last new rank, and those taken. */
  titleGifts: blank('getTitleGiftInfoBack'),
  /** The title to be reached in time: since when, and whether it was. */
  goal: { id: 1, since: 0, isReached: false },
  /** Among lords and captives: the spirit in which the heroes fight, and whether it is roused. */
  spirit: { id: 0, isOn: false },
  /** The school of magic: its tiers, points, and the levels of its skills. */
  training: { ...blank('MagicTrainInfo'), medal: Array(MAGIC_SKILLS).fill(0).join('|') },
});

/** Where heroes stand at first: nobody hides another. */
const wedge = [2, 4, 6, 7, 9];

/** A role that has nothing yet. */
export function emptyPlayer(login: string, zone: number, userId: number, now: number): Player {
  return {
    ...blank('loginBack'),
    userId,
    level: 1,
    headIcon: 38,
    country: 1,
    share: true,
    playerCreateTime: now,
    lastRecoverPrestigeTime: now,
    playerLog: {
      ...blank('PlayerLogVo'),
      recruitGeneralFreeTimes: 1,
      recruitEquipmentFreeTimes: 1,
      lookForTimes: 5,
      lastLookForRecoverTime: now,
    },
    instanceVo: { ...blank('InstanceVo'), instanceCityId: BEFORE_FIRST },
    stanceList: Array.from({ length: SLOTS }, (_, location) => ({
      ...blank('StanceVo'),
      location,
      formation: wedge[location],
      equipment: Array(places.equipment).fill(0),
      gem: Array(places.gem).fill(0),
      rune: Array(places.rune).fill(0),
      magic: Array(places.magic).fill(0),
      battlePartner: Array(places.battlePartner).fill(0),
      gemSoul: Array(places.gemSoul).fill(-1),
    })),
    own: blankNotes(login, zone, now),
  };
}
