import { afterAll, expect, it, vi } from 'vitest';
import taskData, { LAST_GUIDED } from '~/data/stores/TaskData';
import { director, Node, touch } from '~/engine';
import broadcastManager from '~/social/broadcastManager';
import { enter, enterCity } from '~/testing';
import uicreator from '~/ui/uicreator';

afterAll(() => director.setScene(new Node('empty')));

it('offers open one after the other, once the player stands in the city with nothing else to do', async () => {
  await enter('mid');
  const city = enterCity(1);
  /** Closes what is open, until nothing comes by itself any more. */
  const settle = () => {
    do {
      city.panels.leaveAll();
      director.run(2.5);
    } while (city.panels.open.length);
  };
  settle();

  const opened: string[] = [];
  const offer = (name: string) =>
    city.offer(name, () => {
      opened.push(name);
      uicreator.showSetUpPanel();
    });
  city.isFighting = true;
  offer('first');
  offer('second');
  offer('first');
  director.run(3);
  const seen = [opened.length];
  city.isFighting = false;
  director.run(3);
  seen.push(opened.length);
  city.panels.leaveAll();
  director.run(2.5);
  expect([seen, opened]).toEqual([
    [0, 1],
    ['first', 'second'],
  ]);
  settle();

  // News are no panel of the player's, neither while they run nor after that, when their banner stays hidden
  broadcastManager.showMsg('news');
  for (const isNews of [true, false]) {
    expect(broadcastManager.inBroadcast).toBe(isNews);
    offer('besides news');
    director.run(2);
    expect(opened.pop()).toBe('besides news');
    settle();
  }

  // Whoever touches something sees it open before anything else does
  touch.begin(1, 0, 0);
  offer('under a finger');
  director.run(3);
  touch.end(1);
  director.run(0.5);
  expect(opened).toHaveLength(2);
  director.run(2);
  expect(opened.pop()).toBe('under a finger');
  settle();

  // The guide has the player's hand
  const guided = vi
    .spyOn(taskData, 'ordinaryTask', 'get')
    .mockReturnValue([{ taskId: LAST_GUIDED }] as never);
  offer('third');
  director.run(3);
  expect(opened).toHaveLength(2);
  guided.mockRestore();
  director.run(2);
  expect(opened).toEqual(['first', 'second', 'third']);
});
