/*
 * Checks the wheel arithmetic by a table, then plays the legion's daily panels against a game
 * world that is entered anew for each test. The tests change the world's record directly, act
 * through the panels' own methods or through touches, and let time pass with `director.run` so
 * that replies and turning wheels get through. What is expected is read from the panels, the
 * client's stores and the spied toasts.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import altarData from '~/data/stores/altarData';
import legionData from '~/data/stores/legionData';
import { director, touch } from '~/engine';
import AltarTask from '~/legion/altar/AltarTask';
import altarRewardPanel from '~/legion/altar/altarRewardPanel';
import XunFangSuccessPanel from '~/officer/XunFangSuccessPanel';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { daysOf } from '../../../world/shared/legionDays';
import { legionOf } from '../../../world/shared/legions';
import { Counts } from '../../../world/tables/Tasks';
import { count } from '../../../world/tasks';
import { settle } from './wheels';

describe('the wheels of a guess', () => {
  // Each row holds both bounds, the wheel that stopped and its digit, the tens and units from
  // before, and the pair wanted.
  it.each([
    // Between 11 and 44
    [10, 45, 'tens', 0, 3, 9, [1, 9]],
    [10, 45, 'tens', 7, 1, 7, [4, 4]],
    [10, 45, 'units', 9, 4, 2, [4, 4]],
    [10, 45, 'units', 0, 1, 5, [1, 1]],
    // 1 to 40: nothing but 40 with a four
    [0, 41, 'tens', 4, 0, 7, [4, 0]],
    [0, 41, 'units', 0, 0, 4, [0, 1]],
    // 21 to 24: one tens digit for all
    [20, 25, 'tens', 9, 2, 1, [2, 1]],
    [20, 25, 'units', 0, 2, 3, [2, 1]],
    [20, 25, 'units', 8, 2, 3, [2, 4]],
  ] as const)('between %i and %i: %s on %i', (lower, upper, wheel, stopped, tens, units, wanted) => {
    const { steps, ...digits } = settle({ lower, upper }, { tens, units }, wheel, stopped);
    expect([digits.tens, digits.units]).toEqual(wanted);
    // Counts only the wheel that was stopped: tens from 7 to 4 are 3 steps, even if the units move
    // as well.
    expect(steps).toBe(Math.abs(digits[wheel] - stopped));
  });
});

describe('in the legion of the day', () => {
  let game: Awaited<ReturnType<typeof enter>>;
  // The texts of the toasts in the order they came, counted from the reset before each test.
  const said = () => vi.mocked(uicreator.showToast).mock.calls.map(([text]) => text);
  // Looked up anew at each call, so a change made to it reaches the world's present record.
  const days = () => daysOf(game.world, legionOf(game.world, game.me())!);
  beforeEach(async () => {
    game = await enter('max');
    vi.spyOn(uicreator, 'showToast').mockReset();
    vi.spyOn(uicreator, 'showFightResultUI').mockReset();
  });

  it('a beaten boss leads on to the next, and names who was first', () => {
    const panel = game.open('showLegionBosssUI');
    expect([panel.stage.string, panel.firstPassInfo.active, panel.left.active]).toEqual([
      '第1关',
      false,
      false,
    ]);
    panel.corpsBossFightRequest();
    director.run(0.3);
    // Nobody has passed stage 2 yet, so the strip falls back to the one entry there is, the
    // player's own for stage 1.
    expect([panel.stage.string, panel.firstPassInfo.active, panel.challenge_btn.interactable]).toEqual([
      '第2关',
      true,
      true,
    ]);
    // The four signs of its name, below one another
    expect(panel.plate.height).toBeGreaterThan(4 * 34);
    // Way 1 leads back to stage 1, which is beaten and can't be fought again.
    panel.clickHandler(undefined, 1);
    expect([panel.challengeT.string, panel.challenge_btn.interactable]).toEqual([Lang[101671], false]);
  });

  it('a chest of the dungeon opens once, for a boss that has fallen', () => {
    const panel = game.open('showlegionCopyUI');
    // The first boss still stands, so the claim is refused with -3 and its toast.
    panel.getReward(1);
    expect(said()).toEqual([Lang[101683]]);
    // One point of life, so that a single strike fells the boss and moves the dungeon on to stage
    // 2.
    days().boss.life = 1;
    panel.fight();
    director.run(0.3);
    expect([panel.countT.string, legionData.corpsDungeonInfo.id]).toEqual([`${Lang[101678]}9/10`, 2]);
    panel.getReward(1);
    expect(legionData.corpsDungeonInfo.rewardLog).toEqual([1]);
  });

  it('the fifth hero empties the stage and opens the box, but not while it rests', () => {
    // The user id is one that the player can't have, so these heroes count as lent by somebody
    // else.
    const helper = { generalXmlId: 1, power: 5, name: '甲', userId: -1 };
    // Takes the places 0 to 3 and leaves only the fifth free.
    const fill = () => {
      days().lent = [0, 1, 2, 3].map(location => ({ ...helper, location }));
    };
    fill();
    const panel = game.open('showLegionSupportUI');
    expect(panel.places.map(({ noHero }) => noHero.active)).toEqual([false, false, false, false, true]);
    panel.putHero(4);
    expect(game.panel(XunFangSuccessPanel)).toBeTruthy();
    // The redraw asks for the stage again, which comes back empty, and the pause until the next
    // payout has begun.
    expect([panel.places.every(({ noHero }) => noHero.active), panel.restNode.active]).toEqual([true, true]);
    // Who has lent his strongest hero is told so
    panel.putHero(0);
    // The strongest hero already stands on place 0, so this second try ends in the panel's own
    // check. The first toast is that of the hero put there before.
    panel.putHero(1);
    expect(said()).toEqual([Lang[101742], Lang[101741]]);
    fill();
    const opened = vi.spyOn(uicreator, 'showXunFangSuccessPanel');
    panel.putHero(4);
    director.run(0.3);
    expect(opened).not.toHaveBeenCalled();
  });

  it('a guess is sent once the wheels rest, and is kept where others have narrowed it down', () => {
    Object.assign(days(), { secret: 30, lowerLimit: 10, upperLimit: 45 });
    const panel = game.open('showlegionWelfareUI');
    // A wheel that still turns holds the guess back, which shows in the time of the last guess
    // staying 0.
    panel.tens.isReady = false;
    panel.guessBtn();
    expect(legionData.corpsAll.lastGuessTime).toBe(0);
    panel.tens.isReady = true;
    // Raised in the world only: the panel still stands on 11, which is now out of range. The guess
    // is refused, the new bound is fetched, and the day's guess is not used up.
    days().lowerLimit = 20;
    panel.guessBtn();
    director.run(0.3);
    expect([panel.lower.string, panel.guessButton.active]).toEqual(['20', true]);
    // Reports the digits as the wheels do when they stop. 30 lies between 21 and 44, so `settle`
    // leaves it as it is.
    panel.tens.stopped?.(3);
    panel.units.stopped?.(0);
    // The wheels need time to come to rest, or the guess would not be sent.
    director.run(0.5);
    panel.guessBtn();
    director.run(0.3);
    expect([panel.guessButton.active, panel.double.active, panel.claimButton.interactable]).toEqual([
      false,
      true,
      true,
    ]);
    panel.getAwardBtn();
    director.run(0.3);
    // One bag has been claimed, so the second is on offer, and it isn't open yet.
    expect([panel.claimButton.interactable, panel.bottomTitle.string]).toEqual([false, '第2波福袋奖励']);
  });

  it('a wheel that is touched while it turns shows the digit that is guessed', () => {
    Object.assign(days(), { secret: 30, lowerLimit: 10, upperLimit: 45 });
    const { tens } = game.open('showlegionWelfareUI');
    tens.turn(3);
    // The offset of digit 3, so a third of it is where digit 1 stands.
    const { y } = tens.scroll.getScrollOffset();
    // A slow turn that is still under way when the touch comes; the touch has to end it on digit
    // 1, ready to be guessed.
    tens.turn(1, 5);
    director.run(0.1);
    const { x, y: middle } = tens.node.toWorld(0, 0);
    touch.begin(1, x, middle);
    touch.end(1);
    director.run(0.1);
    expect([tens.scroll.getScrollOffset().y, tens.isReady]).toEqual([y / 3, true]);
  });

  it('a wheel that is told anew under a finger that turns it shows the digit that is guessed', () => {
    Object.assign(days(), { secret: 30, lowerLimit: 10, upperLimit: 45 });
    const panel = game.open('showlegionWelfareUI');
    const { scroll, node } = panel.tens;
    // The lowest number is 11, so the wheel stands on 1 and its offset is the height of one digit.
    const digit = scroll.getScrollOffset().y;
    const { x, y } = node.toWorld(0, 0);
    touch.begin(1, x, y);
    for (let way = 10; way <= 100; way += 10) {
      touch.move(1, x, y + way);
      director.run(0.1);
      // Draws in the middle of the drag, which sets the digits back to 11 while the finger still
      // moves the wheel.
      if (way === 40) panel.draw();
    }
    touch.end(1);
    director.run(1);
    panel.guessBtn();
    // The wheel rests on 2 and the units on 1. The guess of 21 is below 30, so it becomes the new
    // lower bound, which proves that the digit shown was the one sent.
    expect([scroll.getScrollOffset().y / digit, days().lowerLimit]).toEqual([2, 21]);
  });

  it('tasks build the altar, and it rises with its second box', () => {
    const today = new Date(game.world.now());
    // Midnight of the first day of this month in local time, divided by 1000 because the altar's
    // `month` is set in seconds.
    const month = new Date(today.getFullYear(), today.getMonth(), 1).getTime() / 1000;
    game.world.edit(game.me().userId, me => {
      // Brings a task far enough to be claimed; below it is found by its status of 1.
      count(me, Counts.MATERIALS, 2);
      Object.assign(me.own.altar, { month, level: 1, exp: 60, boxes: [] });
    });
    const altar = game.open('showAltarUI');
    const before = altarData.altarInfo!.exp;
    altar.build();
    const tasks = game.panel(AltarTask)!;
    const { taskId } = altarData.tasksOf(true).find(({ status }) => status === 1)!;
    tasks.claim(taskId);
    // Claiming the task adds 10 to the 60 set above.
    expect(altarData.altarInfo!.exp).toBe(before + 10);
    // Each box opens a reward panel that has to be confirmed before the next one. After the second
    // the altar is on level 2 and both boxes are closed again.
    for (const box of [0, 1]) {
      altar.openBox(box);
      game.panel(altarRewardPanel)!.getBtn();
      director.run(0.3);
    }
    expect(altarData.altarInfo).toMatchObject({ level: 2, box1: 0, box2: 0 });
    expect(altar.level.string).toContain('2级');
  });
});
