/*
 * Shows the field of mines to a player, lets him fight for a mine, ranks players and servers, and
 * sells goods for score. The handlers share one field from minesOf, while turns, purchases and
 * score are kept with the player. What he has dug is entered by purse before the info and the shop
 * read his score. A fight spends its turn first; attack then decides whether there is a battle at
 * all.
 */
import modelData from '~/data/modelData';
import type { MineInfoVO } from '~/net/messages.generated';
import { cardOf } from '../card';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { bonuses, holderOf, logOf, mineOf, mineRow } from '../shared/mineField';
import { attack } from '../shared/mineFights';
import { book, mines, minesOf, OPENS, ranking, serverRanking, settleIn } from '../shared/mines';
import { phaseOf } from '../shared/phases';
import { countRun, runsToday, spendTurns, turnsOf } from '../shared/runs';
import { give } from '../things';
import { mineTurns } from '../turns';
import { functionOpen } from '../wear';
import type { World } from '../world';

const HELD_BY_MATES = -2;
const NO_TURNS = -3;
const ASLEEP = -100;
const LISTED = 50;
/** What a battle for a mine brings besides. */
const WON = '10001_20000';
const LOST = '10001_5000';

const sold = (id: number): string => `mine shop ${id}`;

function shown(world: World, mineId: number): MineInfoVO {
  const field = minesOf(world);
  // A mine without miners gets an empty list, so its status is 0. Each miner has to be a known
  // player, as his card is made without a check.
  const miners = field.miners[mineId] ?? [];
  return {
    mineId,
    status: Number(miners.length > 0),
    occupyServerId: holderOf(world, field, mineId),
    occupyInfo: miners.map(({ id, life }) => ({
      playerVo: cardOf('SimplePlayerVo', world.state.players[id]!, world),
      percent: life,
    })),
    lineAdd: bonuses(world, field)[mineId] ?? 0,
  };
}

/** What the player has dug by now, entered. */
function purse(me: Player, world: World): Player['own']['mines'] {
  book(me, minesOf(world), phaseOf(world, mines));
  return me.own.mines;
}

export const mining: Handlers = {
  getMineInfo(me, { page }, world) {
    if (!functionOpen(me, OPENS)) return undefined;
    settleIn(world, me);
    const field = minesOf(world);
    const { count, since, left } = turnsOf(me, mineTurns(), world.seconds());
    const places = ranking(field);
    const servers = serverRanking(world);
    // A zone that isn't ranked gives -1, which becomes rank 0 and score 0 below; myRank gets to 0
    // in the same way.
    const server = servers.findIndex(([zone]) => zone === me.own.zone);
    // Tells only what was bought today: id 3 twice and id 5 once make "3_2|5_1".
    const bought = Object.values(modelData.getAllMineShops() ?? {}).flatMap(({ id }) => {
      const num = runsToday(me, sold(id));
      return num ? `${id}_${num}` : [];
    });
    return {
      times: count,
      buyTimes: me.own.bought.mineTimes ?? 0,
      lastRecoverTime: left ? since : 0,
      score: Math.floor(field.scores[me.userId] ?? 0),
      scoreSum: purse(me, world).score,
      myRank: places.findIndex(([id]) => id === me.userId) + 1,
      serverScore: servers[server]?.[1] ?? 0,
      serverRank: server + 1,
      shopLog: bought.join('|'),
      myMineId: mineOf(field, me.userId),
      mineList: modelData.getCrossMinesByPage(page || 1).map(({ id }) => shown(world, id)),
    };
  },

  /** Takes a free mine from its guards, joins the own people, or fights the first miner who still stands. */
  mineFight(me, { mineId }, world) {
    const row = mineRow(mineId);
    const field = minesOf(world);
    // Stands before spendTurns, so trying for the mine one already holds costs no turn.
    if (!row || !functionOpen(me, OPENS) || mineOf(field, me.userId) === mineId) refuse();
    if (phaseOf(world, mines).name === 'closed') refuse(ASLEEP);
    const now = world.seconds();
    spendTurns(me, mineTurns(), now, 1, NO_TURNS);
    const { record, full } = attack(world, field, me, row, now);
    if (full) refuse(HELD_BY_MATES);
    const mineInfo = shown(world, mineId);
    // Without a record there was no battle, and so no rewards.
    if (!record) return { mineInfo };
    // A set winResult means that the player has lost, hence the smaller reward.
    const rewards = give(me, record.fightResult.winResult ? LOST : WON);
    return { fightData: { ...record, rewardItemList: rewards }, mineInfo };
  },

  getMineLogInfo: me => ({ logs: logOf(me) }),

  getMineScoreRank: (_, __, world) => ({
    rankList: ranking(minesOf(world))
      .filter(([id]) => world.state.players[id])
      .slice(0, LISTED)
      .map(([id, score], i) => ({
        rank: i + 1,
        score,
        playerVo: cardOf('SimplePlayerVo', world.state.players[id]!, world),
      })),
  }),

  getMineServerScoreRank: (_, __, world) => ({
    rankList: serverRanking(world).map(([serverId, score], i) => ({ rank: i + 1, score, serverId })),
  }),

  mineShopBuy(me, { id, num }, world) {
    const row = modelData.getAllMineShops()?.[id] ?? refuse();
    const own = purse(me, world);
    // The negated comparison refuses NaN too. With times at 5 and 3 bought today, 2 more pass and
    // 3 don't.
    if (!(num >= 1) || runsToday(me, sold(id)) + num > row.times || own.score < num * row.costScore) refuse();
    // purse hands out the player's own record, not a copy, so this lowers his balance.
    own.score -= num * row.costScore;
    countRun(me, sold(id), num);
    return { itemVoList: give(me, row.itemInfo, num) };
  },
};
