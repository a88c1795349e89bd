/*
 * Tests the rules of the school and the sacrifices, first on plain data and then through the real
 * panels. The panel tests press buttons and compare two sides: the player's record in the test
 * world, read by `game.me()`, and the client's own stores. Each test enters the game anew, so
 * levels and points spent in one don't reach the next.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import attrData from '~/data/attr/AttrData';
import { isSkillOpen, offeringsFor, tierWaits } from '~/data/growth/school';
import playerTitleData from '~/data/player/PlayerTitleData';
import summonData from '~/data/stores/SummonData';
import { director } from '~/engine';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import { powerOf } from '../../world/power';
import { countOf, payOne } from '../../world/things';
import choseCaiLiaoUI from './choseCaiLiaoUI';
import magicPointLevelUpUI from './magicPointLevelUpUI';
import { requirementsOf } from './sacrifice';

/**
 * Silent, but its calls are recorded: the reset test reads the last text from it.
 */
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
vi.spyOn(uicreator, 'showfetterUI').mockImplementation(() => {});
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
let game: Awaited<ReturnType<typeof enter>>;
const own = () => game.me().own.training;
/**
 * The power that the client works out must equal the world's, which shows that both sides took in
 * the same change.
 */
const agrees = () => expect(attrData.getCountPower(attrData.buildTeamVo())).toBe(powerOf(game.me()));

beforeEach(async () => {
  game = await enter('max');
  // Comes after entering, so calls made on the way in don't count. The silent implementations
  // stay.
  vi.clearAllMocks();
});

/**
 * Nothing studied yet: `medal` holds the levels of 17 skills, joined by '|'.
 */
const training = { lowLevel: 0, middleLevel: 0, highLevel: 0, point: 0, medal: Array(17).fill(0).join('|') };

describe('the school of magic', () => {
  // The second tier opens at 20 low levels and not at 19. The third needs 30 middle levels: 90 low
  // ones don't make up for 29.
  it.each([
    { tier: 1, low: 0, middle: 0, open: true },
    { tier: 2, low: 19, middle: 0, open: false },
    { tier: 2, low: 20, middle: 0, open: true },
    { tier: 3, low: 90, middle: 29, open: false },
    { tier: 3, low: 20, middle: 30, open: true },
  ])('tier $tier with $low and $middle levels: open $open', ({ tier, low, middle, open }) => {
    expect(!tierWaits({ tier, training: { ...training, lowLevel: low, middleLevel: middle } })).toBe(open);
  });

  // Skill 3 looks at the first level and not the second: [2, 9] keeps it closed, [3, 0] opens it.
  it.each([
    { id: 1, levels: [0, 0], open: true },
    { id: 3, levels: [2, 9], open: false },
    { id: 3, levels: [3, 0], open: true },
  ])('skill $id with $levels: open $open', ({ id, levels, open }) => {
    // Two given levels and fifteen zeros make the 17 entries.
    const medal = [...levels, ...Array(15).fill(0)].join('|');
    expect(isSkillOpen({ id, training: { ...training, medal } })).toBe(open);
  });

  it('gives a point at some levels, which is spent, and all points back', () => {
    const hub = game.open('showMagicSchoolUI');
    const panel = game.open('showMagicLevelUI', 1, 0, hub);
    // Taken before the press, because `own` reads the live record each time.
    const { lowLevel, point } = own();
    panel.step.press();
    expect([own().lowLevel, own().point]).toEqual([lowLevel + 1, point + 1]);
    expect([summonData.magicTrainData.point, hub.dot.active]).toEqual([point + 1, true]);
    agrees();

    const skills = game.open('showMagicPointUI', 1, hub);
    // One press for each skill uses up the points; what matters is that none is left, not where
    // they went.
    for (const skill of skills.skills) {
      skill.tap();
      const panel = game.panel(magicPointLevelUpUI)!;
      panel.step.press();
      // Removed before the next tap, so that the next lookup is about the next skill's panel.
      panel.node.destroy();
    }
    expect([own().point, skills.points.string, hub.dot.active]).toEqual([0, '0', false]);
    agrees();

    // Agrees at once, so `reset` goes straight on to its request.
    const sure = vi.spyOn(uicreator, 'showReSetSurePanel').mockImplementation((_, go) => go?.());
    skills.reset();
    // A set with the single entry '0' means that every skill is back at level 0.
    expect(new Set(summonData.magicTrainMedal)).toEqual(new Set(['0']));
    expect(Number(skills.points.string)).toBe(own().point);
    agrees();
    // Now no skill has a level, so the second reset ends in a toast instead of the question.
    skills.reset();
    expect(toast).toHaveBeenLastCalledWith('所有专精技能均为0级');
    sure.mockRestore();
  });
});

describe('a sacrifice', () => {
  it('takes the first of each rarity, copy by copy; where there are too few it takes none', () => {
    const thing = { type: 1, level: 10 };
    const wanted = offeringsFor(thing);
    const [first, second] = requirementsOf(thing);
    // Comparing with the whole list also proves that this level asks for exactly two rarities.
    expect([first!.chosen.length, second!.chosen.length]).toEqual(wanted.map(({ num }) => num));
    // As many different `logo` values as offerings, so no two of the chosen share one.
    expect(new Set(first!.chosen.map(({ logo }) => logo)).size).toBe(first!.num);
    // Holds for one call only; the next line uses it up with no heroes to offer.
    vi.spyOn(playerTitleData, 'getCanUseHeroList').mockReturnValueOnce([]);
    expect(requirementsOf(thing).flatMap(({ chosen }) => chosen)).toEqual([]);
  });

  it('tells where to get the spice that is missing, once something is chosen', () => {
    const lacking = vi.spyOn(uicreator, 'showInsufficientPanel').mockImplementation(() => {});
    const panel = game.open('showHeroAndEquiDeadUI', 1, 10);
    const { id } = panel.step.price!.amounts[0]!;
    // Takes away all that the player has of the first cost.
    game.world.edit(game.me().userId, me => payOne(me, id, countOf(me, id)));
    // The panel has chosen heroes by itself, so the check gets past the empty choice and on to the
    // price.
    panel.step.press();
    expect([lacking.mock.lastCall?.[0], game.me().heroFeteLv]).toEqual([id, 10]);
    lacking.mockRestore();
  });

  it('offers nothing to choose from while it is not known what the last one has taken', () => {
    const sure = vi.spyOn(uicreator, 'showImperialCityRefreshAtkPanel').mockImplementation(go => go?.());
    const panel = game.open('showHeroAndEquiDeadUI', 1, 10);
    // Taps the first cell and tells whether a chooser came up.
    const choose = () => {
      panel.needs[0]!.face.tap();
      return !!game.panel(choseCaiLiaoUI);
    };
    // Holds back the answer, so the request is still under way at the first tap.
    game.late(1);
    panel.step.press();
    const seen = [choose()];
    // Lets the time pass in which the answer arrives; the second tap then opens the chooser.
    director.run(1);
    seen.push(choose());
    expect([game.me().heroFeteLv, seen]).toEqual([11, [false, true]]);
    sure.mockRestore();
  });

  it('asks before something precious is given, raises the level once, and rests', () => {
    const hub = game.open('showFairyDeadUI');
    const panel = game.open('showHeroAndEquiDeadUI', 1, 10, hub);
    // A variant is one whose `srcId` differs from its `xmlId`.
    const variant = panel.requirements.flatMap(({ list }) => list).find(({ vo }) => vo.srcId !== vo.xmlId)!;
    const at = panel.requirements.findIndex(({ list }) => list.includes(variant));
    panel.needs[at]!.face.tap();
    const chooser = game.panel(choseCaiLiaoUI)!;
    const others = panel.requirements[at]!.list.filter(one => one !== variant);
    // The variant goes first and others fill up to the number asked for, so the cut can't drop it.
    chooser.picks.set([variant, ...others].slice(0, panel.requirements[at]!.num));
    chooser.sure();
    // Does nothing when asked, so the press stops at the question and the level is still 10.
    const ask = vi.spyOn(uicreator, 'showImperialCityRefreshAtkPanel').mockImplementation(() => {});
    panel.step.press();
    expect([game.me().heroFeteLv, ask.mock.calls.length]).toEqual([10, 1]);
    // The first argument is what goes on after a yes; calling it stands for the player's consent.
    (ask.mock.calls[0]![0] as () => void)();
    expect([game.me().heroFeteLv, playerTitleData.heroFeteLv]).toEqual([11, 11]);
    // Level 11 is one full ten and one more, hence '1阶1级'. The button is off because the second of
    // rest hasn't passed.
    expect([hub.levels[0]!.string, panel.step.grow.interactable]).toEqual(['1阶1级', false]);
    agrees();
    ask.mockRestore();
  });
});
