/*
 * Tests the arena from the order of its ladder and the price of a batch up to whole visits, played
 * through the panels against a simulated world. The later tests start their own game through
 * `visit` or `enter` and keep it in the shared `game`, so they don't build on each other's fights.
 * Some change the server's ladder behind the panel's back to see how it copes with outdated
 * places.
 */
import { beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import RecordHighUI from '~/campaign/RecordHighUI';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import summonVo from '~/data/player/SummonVo';
import { director, type Node, touch } from '~/engine';
import type { ArenaPlayerVo } from '~/net/messages.generated';
import { buttonsIn, enter, enterCity, tap, textsIn } from '~/testing';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { populate } from '../../../world/accounts/others';
import { arenaLadder } from '../../../world/shared/arena';
import GetAwardByRank from './GetAwardByRank';
import NewArenaItem from './NewArenaItem';
import NewArenaOneKey from './NewArenaOneKey';
import NewArenaShow from './NewArenaShow';
import NewArenaUI from './NewArenaUI';
import { withSelf } from './places';

// The result of a fight and toasts are replaced by empty functions, so neither gets in the way of
// the panels under test; toasts are still recorded.
vi.spyOn(uicreator, 'showFightResultUI').mockImplementation(() => {});
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
// The spy lives as long as the module, so its calls are forgotten before each test that counts
// them.
beforeEach(() => toast.mockClear());

/**
 * Only id and place are filled in; the cast hides that the rest is absent.
 */
const entry = (userId: number, rank: number) => ({ userId, rank }) as ArenaPlayerVo;

// The own entry has id 9. It is sorted in by place, appears once even if the ladder already holds
// it, and comes first when its place is 0.
test.each<[name: string, ladder: [id: number, rank: number][], own: number, ids: number[]]>([
  [
    'between its neighbours',
    [
      [1, 3],
      [2, 8],
    ],
    5,
    [1, 9, 2],
  ],
  [
    'below all',
    [
      [1, 3],
      [2, 8],
    ],
    12,
    [1, 2, 9],
  ],
  [
    'above all',
    [
      [1, 3],
      [2, 8],
    ],
    1,
    [9, 1, 2],
  ],
  [
    'already there',
    [
      [1, 3],
      [9, 4],
      [2, 8],
    ],
    4,
    [1, 9, 2],
  ],
  [
    'without a place',
    [
      [1, 60],
      [2, 61],
    ],
    0,
    [9, 1, 2],
  ],
  ['alone', [], 0, [9]],
])('the own entry stands in the ladder: %s', (_, ladder, own, ids) => {
  const shown = withSelf(
    ladder.map(one => entry(...one)),
    entry(9, own),
  );
  expect(shown.map(({ userId }) => userId)).toEqual(ids);
});

let game: Awaited<ReturnType<typeof enter>>;

describe('what fights cost', () => {
  beforeAll(async () => {
    game = await enter('max');
  });

  test('finds what a place earns', () => {
    const table = modelData.data!.ArenaRankAwards;
    // The brackets overlap at 3 on purpose, and the last one has no upper end.
    const rows = ['1', '2:3', '3:5', '6:-'].map((ranking, i) => [i + 1, { id: i + 1, ranking, award: '' }]);
    modelData.data!.ArenaRankAwards = Object.fromEntries(rows);
    // Place 0 finds nothing, 3 takes the earlier of its two rows, and 9999 falls into the open
    // one.
    const found = [0, 1, 3, 5, 9999].map(rank => GetAwardByRank.returnAwardList(rank)?.id);
    expect(found).toEqual([undefined, 1, 2, 3, 4]);
    // Place 1 has no row above and gives false; place 3 is in row 2, so row 1 is next.
    const next = [1, 3].map(rank => GetAwardByRank.returnAwardNextList(rank));
    expect(next).toMatchObject([false, { id: 1 }]);
    // The replaced table goes back, since the tests after this one read the same model.
    modelData.data!.ArenaRankAwards = table;
  });

  // The first two purchases cost 20 each. So 45 diamonds pay for 2 of the 9 wanted fights, and 10
  // diamonds for none. In the last row 1 free turn and 10 - 9 = 1 purchase limit the 99 wanted to
  // 2.
  test.each<[left: number, bought: number, gold: number, wanted: number, count: number, price: number]>([
    [3, 0, 1000, 3, 3, 0],
    [3, 0, 1000, 4, 4, 20],
    [3, 2, 1000, 5, 5, 60],
    [0, 0, 45, 9, 2, 40],
    [0, 0, 10, 1, 0, 0],
    [1, 9, 9999, 99, 2, 150],
  ])('with %i left, %i bought and %i diamonds, of %i fights %i cost %i', (...row) => {
    const [left, bought, gold, wanted, count, price] = row;
    Object.assign(gameRoleDataManager.roleVo, { gold });
    Object.assign(modelData.getVipItemByVipLv(12)!, { buyArenaTimes: '10' });
    // Has to be set before the panel opens, because its `init` copies the turns left.
    summonVo.arenaRemainDareTimes = left;
    const batch = game.open('showNewArenaOneKey', entry(1, 9), bought);
    batch.refreshCountAndMoney(wanted);
    expect([batch.showCount, batch.priceSum]).toEqual([count, price]);
    // Each row opens a panel of its own, so this one must not stay behind.
    batch.node.destroy();
  });
});

/** The ladder of a server full of people, and its entries that are seen. */
async function visit(login: string) {
  game = await enter(login, populate);
  const ladder = game.open('showNewArena');
  // A function, not a list: after scrolling or reloading, the cells have to be collected again.
  const cells = () => {
    let found: NewArenaItem[] = [];
    ladder.list.getCells(nodes => {
      found = nodes.map(node => node.getComponent(NewArenaItem)!);
    });
    // The empty places at both ends of the ladder have cells too, but those are switched off.
    return found.filter(({ node }) => node.active);
  };
  return { ladder, cells };
}

test('a place is won from somebody above, and many fights are bought against somebody below', async () => {
  const { ladder, cells } = await visit('max');
  const { rank } = ladder;
  expect([rank, ladder.rankMax, ladder.count.string]).toEqual([12, 8, '10/10']);
  cells()
    .find(({ challenge }) => challenge.active)!
    .challengeBtn();
  game.panel(NewArenaShow);
  expect(ladder.rank).toBeLessThan(rank);
  expect([ladder.count.string, summonVo.arenaRank]).toEqual(['9/10', ladder.rank]);

  // The last element is an empty place, so this scrolls to the third entry from the end, where
  // rivals below the player are in view.
  ladder.list.scrollToIndex(ladder.list.getData().array.length - 4, true);
  cells()
    .find(({ oneKey }) => oneKey.active)!
    .oneKeyChallenge();
  const batch = game.panel(NewArenaOneKey)!;
  // One of the 10 turns went into the challenge above, so 11 fights take 9 free and 2 bought ones:
  // 2 × 20 = 40.
  batch.refreshCountAndMoney(11);
  expect(batch.priceSum).toBe(40);
  batch.onBuy();
  expect(game.panel(NewArenaShow)).toMatchObject({ fights: { string: '11' }, spent: { string: '40' } });
  expect(game.panel(NewArenaOneKey)).toBeUndefined();
  expect([ladder.count.string, summonVo.arenaBuyTimes]).toEqual(['0/10', 2]);
});

test('the badge of a VIP with a long name stays on his card', async () => {
  const { ladder, cells } = await visit('max');
  const [cell] = cells() as [NewArenaItem];
  // The right edge in world coordinates, which makes nodes with different parents comparable.
  const end = (node: Node) => node.toWorld(node.left + node.width).x;
  const player = { ...ladder.list.getData().array[0]!, userName: '走遍天下的人与他的狗', vipLv: 18 };
  cell.init(0, { array: [player], listUI: ladder });
  // Checked from both sides: the line must end before the edge, yet close to it, so that it isn't
  // shrunk more than needed.
  expect(end(cell.nameLine)).toBeLessThan(end(cell.info) - 4);
  expect(end(cell.nameLine)).toBeGreaterThan(end(cell.info) - 20);
});

test('a tap over a rival closes the news of a best place, and he stays closed', async () => {
  const { cells } = await visit('max');
  const look = vi.spyOn(uicreator, 'showOtherGeneralUI');
  // A hidden `defence` marks a cell that isn't the player's own; the first button on such a stage
  // is the target.
  const [rival] = cells().flatMap(({ stage, defence }) => (defence.active ? [] : buttonsIn(stage)));
  const { x, y } = rival!;
  uicreator.showRecordHighUI({ rank: 5, rankChange: 3, maxRank: 5 });
  expect(game.panel(RecordHighUI)).toBeDefined();
  director.run(1);
  // Touches the bare point instead of the button, so that the panel lying above gets it first.
  touch.begin(1, x, y);
  touch.end(1);
  expect([game.panel(RecordHighUI), look.mock.calls.length]).toEqual([undefined, 0]);
});

test('a rival who has gone out of reach meanwhile leads to the ladder as it is now', async () => {
  const { ladder, cells } = await visit('max');
  const above = cells().find(({ challenge }) => challenge.active)!;
  // Ten others have passed the player
  const places = arenaLadder(game.world, game.me().own.zone);
  // Taken out before being put in again, else the id would stand there twice. Index 40 is place
  // 41, while the cell still holds the places from before.
  places.splice(places.indexOf(game.me().userId), 1);
  places.splice(40, 0, game.me().userId);
  above.challengeBtn();
  // The refused challenge starts no fight and loads the ladder anew, which now shows place 41.
  expect([ladder.rank, gameContext.mainCity?.isFighting ?? false]).toEqual([41, false]);
  expect(toast.mock.calls).toEqual([['排名已变化，请重新选择对手']]);
});

test('so does one from below who has climbed above', async () => {
  const { ladder, cells } = await visit('max');
  ladder.list.scrollToIndex(ladder.list.getData().array.length - 4, true);
  cells()
    .find(({ oneKey }) => oneKey.active)!
    .oneKeyChallenge();
  const batch = game.panel(NewArenaOneKey)!;
  const places = arenaLadder(game.world, game.me().own.zone);
  // The rival moves to the very top after the batch panel has stored his old place.
  places.splice(places.indexOf(batch.dataVo.userId), 1);
  places.unshift(batch.dataVo.userId);
  batch.onBuy();
  // One more is above the player now, so 12 becomes 13; the panel is closed and no turn is used
  // up.
  expect([game.panel(NewArenaOneKey), ladder.rank, ladder.count.string]).toEqual([undefined, 13, '10/10']);
  expect(toast.mock.calls).toEqual([['排名已变化，请重新选择对手']]);
});

test('who has no place yet gets one by a batch', async () => {
  const { ladder, cells } = await visit('mid');
  expect([ladder.rank, ladder.own.string]).toEqual([0, '我的排名：未上榜']);
  // Without a place everybody counts as below, so only the batch is offered and no single
  // challenge.
  expect(cells().some(({ challenge }) => challenge.active)).toBe(false);
  cells()
    .find(({ oneKey }) => oneKey.active)!
    .oneKeyChallenge();
  // The count isn't touched here: the panel starts with one fight.
  game.panel(NewArenaOneKey)!.onBuy();
  game.panel(NewArenaShow);
  expect(ladder.rank).toBeGreaterThan(50);
});

test('after the last turn 竞技场 is dark in the country, also for who plays them all at once', async () => {
  game = await enter('max', populate);
  const city = enterCity();
  city.panels.leaveAll();
  city.refreshCountry(true);
  director.run(0.5);
  game.late(0.15);
  // Finds a button by the whole text inside it, and lets the game run on so that what it opens is
  // there for the next step.
  const press = (name: string) => {
    tap(buttonsIn(director.canvas).find(({ node }) => textsIn(node) === name)!.node);
    director.run(1);
  };
  // Read anew on each call, as the dot is compared before the fights, after them and on the next
  // day.
  const isLit = () => city.MainCountryUI!.redList[0]!.active;
  const seen = [isLit()];
  press('竞技场');
  const { list } = game.panel(NewArenaUI)!;
  list.scrollToIndex(list.getData().array.length - 4, true);
  director.run(0.5);
  press('一键挑战');
  // Exactly the turns that are left, so the batch uses them up without buying any.
  game.panel(NewArenaOneKey)!.refreshCountAndMoney(summonVo.arenaRemainDareTimes);
  press(Lang[100834]);
  city.panels.leaveAll();
  seen.push(isLit());
  game.nextDay();
  // The last reading is taken after the change of day, when the turns are back and the dot is lit
  // again.
  expect([...seen, isLit()]).toEqual([true, false, true]);
});
