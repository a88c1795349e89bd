/*
 * Plays awakening and its return from the panels' buttons, and compares the hero, its copies and
 * the feathers after each step. Every test enters the game anew, as they change levels and use
 * copies up.
 */
import { beforeEach, expect, it } from 'vitest';
import { heroes } from '~/data/bag/stores';
import packageData from '~/data/packageData';
import type HeroVo from '~/data/vo/HeroVo';
import { director } from '~/engine';
import { enter, tapOn } from '~/testing';
import ImperialCityRefreshAtkPanel from '~/ui/panels/ImperialCityRefreshAtkPanel';
import { countOf } from '../../world/things';
import GeneralAwakeReturn from './GeneralAwakeReturn';

let game: Awaited<ReturnType<typeof enter>>;
beforeEach(async () => {
  game = await enter('late');
});

const FEATHER = 20_105;
/**
 * Counts the feathers in the world and in the player's own data, so the two must agree.
 */
const held = (): number[] => [countOf(game.me(), FEATHER), packageData.getItemNumByXmlId(FEATHER)];
const copiesOf = (xmlId: number): number => heroes.list.filter(hero => hero.xmlId === xmlId).length;
const byKind = (xmlId: number): HeroVo => heroes.list.find(hero => hero.xmlId === xmlId)!;

it('awakens a hero with its spare copy, and gives both back', () => {
  const hero = byKind(15);
  const panel = game.open('showGeneralAwark', hero);
  panel.step.press();
  // The second grade took one copy and 20 feathers, which the return below brings back to 100.
  expect([hero.awakenLevel, copiesOf(15), held()]).toEqual([2, 1, [80, 80]]);
  // No copy is left
  panel.step.press();
  // The feathers would do, but without a copy the press changes nothing.
  expect(hero.awakenLevel).toBe(2);

  panel.btn_return();
  const back = game.panel(GeneralAwakeReturn)!;
  back.step.press();
  expect([hero.awakenLevel, copiesOf(15), held()]).toEqual([1, 2, [100, 100]]);
  back.step.press();
  director.run(0.1);
  // With the last grade given back, the panel for returning closes by itself.
  expect([hero.awakenLevel, back.isValid]).toEqual([0, false]);
});

it('takes a copy only of who means it: not of who taps on after the first grade', () => {
  const hero = byKind(15);
  hero.awakenLevel = 0;
  // The level is set in the world too, or it would answer from another grade than the panel shows.
  game.world.edit(game.me().userId, ({ generalList }) => {
    generalList.find(({ id }) => id === hero.id)!.awakenLevel = 0;
  });
  const { grow } = game.open('showGeneralAwark', hero).step;
  director.run(1);
  game.late(0.15);
  tapOn(grow.node, 10, 0.4);
  // Ten quick taps end at grade 1 with both copies left: the first grade costs none, and the taps
  // that follow don't spend one.
  expect([hero.awakenLevel, copiesOf(15)]).toEqual([1, 2]);
  director.run(0.5);
  tapOn(grow.node, 1, 0.4);
  // After a pause a single tap is enough for the grade that does cost a copy.
  expect([hero.awakenLevel, copiesOf(15)]).toEqual([2, 1]);
});

it('asks before a changed form is used up', () => {
  const hero = byKind(16);
  game.open('showGeneralAwark', hero).step.press();
  // The level stands still until the question is answered.
  expect(hero.awakenLevel).toBe(1);
  const question = game.panel(ImperialCityRefreshAtkPanel)!;
  question.sureBtn();
  // The copy used up has another xmlId than the hero, yet counts as a copy of it.
  expect([hero.awakenLevel, copiesOf(216)]).toEqual([2, 0]);
});
