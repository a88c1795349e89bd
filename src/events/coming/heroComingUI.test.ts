/*
 * Checks the countdown text and the stages of the hero panel against a test world. Changes to the
 * world reach the client only through `askAll`, which is therefore awaited before a panel is
 * opened or looked at again.
 */
import { expect, it } from 'vitest';
import { DAY } from '~/data/kit/days';
import { askAll } from '~/data/server/information';
import { tellNewDay } from '~/data/server/newDay';
import activeData from '~/data/stores/activeData';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import { setEvent } from '../../../world/events/schedule';
import { comingTime } from './heroComingUI';

// From a day upwards the text has days and hours, below that hours and minutes. Smaller units are
// cut off, not rounded: 5 minutes 59 seconds read as 05.
it.each([
  [DAY + 3 * 3600, '1天03时'],
  [2 * 3600 + 5 * 60 + 59, '02时05分'],
  [0, '00时00分'],
])('%s seconds read %s', (left, text) => expect(comingTime(left)).toBe(text));

it('leads from stage to stage, also after a new sign-in', async () => {
  const { world, open } = await enter('max');
  const now = world.seconds();
  world.state.events.push({ type: 17, beginTime: now, endTime: now + 2 * DAY, param: 2 });
  await new Promise<void>(askAll);

  const panel = open('showHeroComing');
  // Stages done, the stage selected, and the filled part of the bar.
  const seen = () => [panel.currStage, panel.selectedStage, panel.progress.progress];
  expect(seen()).toEqual([0, 1, 0]);
  panel.initList(3);
  expect(panel.challengeBtn.interactable).toBe(false);
  // Called directly, past the disabled button: stage 3 must stay closed while stage 1 is undone.
  panel.onChallenge();
  expect(seen()).toEqual([0, 3, 0]);
  for (const stage of [1, 2]) {
    panel.initList(stage);
    panel.onChallenge();
  }
  expect(seen()).toEqual([2, 3, 0.4]);
  gameContext.closePanel(panel.node);

  // Wipes the client's own count, so the 2 seen afterwards can only come from the new answer.
  activeData.bossCommingStage = 0;
  await new Promise<void>(askAll);
  const again = open('showHeroComing');
  expect([again.currStage, again.selectedStage]).toEqual([2, 3]);
});

it('shows who has come with the new day, and closes when nobody has', async () => {
  const { world, open } = await enter('max');
  const come = async (param: number) => {
    // A param of 0 stands for nobody: the event gets no days.
    setEvent(world, 17, { days: param ? 2 : 0, param });
    await new Promise<void>(askAll);
    // Comes after the answer, so that the open panel finds the new event when it is told of the
    // day.
    tellNewDay();
  };
  await come(1);
  const panel = open('showHeroComing');
  const first = panel.heroName.string;
  panel.onChallenge();
  expect(panel.currStage).toBe(1);
  await come(2);
  // Another hero starts again at stage 0, although the panel stayed open and a stage of the first
  // was done.
  expect([panel.heroName.string === first, panel.currStage]).toEqual([false, 0]);
  panel.onChallenge();
  expect(panel.currStage).toBe(1);
  await come(0);
  expect(panel.node.isValid).toBe(false);
});
