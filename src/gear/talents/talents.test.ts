/*
 * Tests the talent panel in a test world, and the texts of talents on their own. One panel test
 * raises talents level by level, one lacks the item they cost, and one looks at a made-up team;
 * the text tests call the describing function directly with talents that belong to nobody.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import TalentTreeVo from '~/data/vo/TalentTreeVo';
import type TeamVo from '~/data/vo/TeamVo';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { giveOne } from '../../../world/things';
import type TalentTreeUI from './TalentTreeUI';
import { describe as told } from './TalentTreeUI';

const PAGES = 20134;
const power = vi.spyOn(uicreator, 'showfetterUI').mockImplementation(() => {});
const insufficient = vi.spyOn(uicreator, 'showInsufficientPanel').mockImplementation(() => {});

let game: Awaited<ReturnType<typeof enter>>;
beforeEach(async () => {
  game = await enter('mid');
  vi.clearAllMocks();
});

/**
 * Makes a talent without touching the player, as a team's list or the text function takes it.
 */
const talent = (talentId: number, level: number) => {
  const made = new TalentTreeVo();
  made.init({ talentId, level });
  return made;
};
const locks = (panel: TalentTreeUI) => panel.items.map(({ lock }) => lock.active);

it('opens the next tier once all talents before it are high enough, and the branches shine further', () => {
  game.world.edit(game.me().userId, me => void giveOne(me, PAGES, 1000));
  const panel = game.open('showTalentTreeUI', 2);
  // Nothing on this page is learned yet: the three roots are open, the four above them locked, and
  // the light has its lowest height.
  expect([locks(panel), panel.light.height]).toEqual([[false, false, false, true, true, true, true], 120]);
  expect([panel.now.string, panel.next.string]).toEqual([
    '未激活　启程：攻击提升30',
    '1级　启程：攻击提升30',
  ]);
  for (const place of [0, 1, 2]) {
    panel.choose(place);
    // Five levels for each root, which is just what the first level of the next tier asks for.
    for (let level = 0; level < 5; level++) panel.upLevel();
  }
  expect(locks(panel)).toEqual([false, false, false, false, false, true, true]);
  expect(
    game
      .me()
      .talentList.filter(({ level }) => level)
      .map(({ talentId }) => talentId),
  ).toEqual([201, 202, 203]);
  // One level each, after which place 4 stays chosen. Its text then names all three roots,
  // although branches reach it from only two of them.
  for (const place of [3, 4]) {
    panel.choose(place);
    panel.upLevel();
  }
  // The next level of the second tier waits for ten of the first
  expect([panel.raising.active, panel.locked.string.split('\n')]).toEqual([
    false,
    ['启程', '行囊', '结伴'].map(name => `${name}${Lang[101878]}10${Lang[101100]}`),
  ]);
  // Three roots with five levels each and two more talents with one: 15 + 2.
  expect(power).toHaveBeenCalledTimes(17);
});

it('without pages leads to the offer that sells them', () => {
  game.world.edit(game.me().userId, me => {
    // Takes away whatever the account starts with; otherwise a dot could show and the raise go
    // through.
    me.backpackList = me.backpackList.filter(({ itemId }) => itemId !== PAGES);
  });
  const panel = game.open('showTalentTreeUI', 1);
  expect([panel.dot.active, panel.tabDots.map(({ active }) => active)]).toEqual([
    false,
    [false, false, false],
  ]);
  panel.upLevel();
  // The third argument is the offer that the panel gave to its price.
  expect([insufficient.mock.lastCall?.[0], insufficient.mock.lastCall?.[2]]).toEqual([PAGES, 19]);
});

it("only shows another player's, with seven places whatever there is", () => {
  // Out of order and with only four talents, so the panel has to sort by place and fill in the
  // rest.
  const talentVoList = [talent(304, 1), talent(302, 5), talent(303, 5), talent(301, 5)];
  // Page 0 opens the third page, hence ids from 301.
  const panel = game.open('showTalentTreeUI', 0, undefined, { talentVoList } as TeamVo);
  // 305 is open, since the roots are at 5, and so shows its 0; 306 and 307 are locked and show
  // nothing.
  expect(panel.items.map(item => [item.talent.id, item.level.string])).toEqual([
    [301, '5级'],
    [302, '5级'],
    [303, '5级'],
    [304, '1级'],
    [305, '0级'],
    [306, ''],
    [307, ''],
  ]);
  expect([panel.raising, panel.top, panel.more].some(({ active }) => active)).toBe(false);
  expect(panel.items.some(({ dot }) => dot.active)).toBe(false);
});

describe('what a talent does', () => {
  // Bound and not called here: the table is built when the tests are collected, before beforeEach
  // has entered the game, and the talents need its data.
  it.each([
    [talent.bind(undefined, 101), 0, '启程：攻击提升30'],
    [talent.bind(undefined, 101), 3, '启程：攻击提升90'],
    [talent.bind(undefined, 106), 2, '破晓：暴击提升0.80%'],
  ])('%# at level %i', (make, level, text) => expect(told(make(level), level)).toBe(text));

  it('with two numbers of its own', () => {
    const made = talent(101, 3);
    // A copy of the row, so that the table shared with other tests keeps its own. Without
    // param2Add the last number stays 2 at every level.
    made.xmlInfo = {
      ...made.xmlInfo,
      desc: '{0}：{3}回合，{2}点',
      param1Base: 10,
      param1Add: 5,
      param2Base: 2,
    };
    expect([0, 3].map(level => told(made, level))).toEqual(['启程：2回合，5点', '启程：2回合，20点']);
  });
});
