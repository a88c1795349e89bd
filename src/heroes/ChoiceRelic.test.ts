/*
 * Plays three relic and emblem panels in a game entered as 'max': one chooses a relic, one sets it
 * back to its first level, one turns emblem fragments into supplies. Each test notes the state
 * before the press and compares it with the state after, in the player's own data and partly in
 * the world's.
 */
import { beforeEach, expect, it } from 'vitest';
import { heroAt, slots } from '~/data/bag/formation';
import { relics } from '~/data/bag/stores';
import packageData from '~/data/packageData';
import type RelicVo from '~/data/vo/RelicVo';
import { director } from '~/engine';
import { enter } from '~/testing';
import { giveOne } from '../../world/things';
import type NewGeneralUI from './NewGeneralUI';

const SUPPLIES = 20_116;

let game: Awaited<ReturnType<typeof enter>>;
beforeEach(async () => {
  game = await enter('max');
});

/**
 * Looks the relic up through the slot each time, so it follows a change.
 */
const worn = () => relics.find(slots.find(0)!.relice)!;
const choose = (hub: NewGeneralUI) => {
  const offered = packageData.rankListReliceList(true, heroAt(0)!.srcId);
  return game.open('showChoiceRelic', worn()?.id ?? 0, heroAt(0)!.srcId, 0, hub, offered);
};

it('marks a better relic than the one worn, and puts it on', () => {
  const hub = game.open('createNewGeneral');
  const old = worn();
  // The same, further advanced
  game.world.edit(game.me().userId, me => {
    // Edits the world's data: a copy of the worn relic with a higher `enchantLevel` is sure to be
    // judged better than the old one.
    const { id } = giveOne(me, old.xmlId, 1);
    Object.assign(me.relicList.find(relic => relic.id === id)!, { enchantLevel: 60 });
  });
  const { chooser, grow, putIn } = choose(hub);
  // The panel begins on the worn relic, so the buttons for raising it show and the one for putting
  // in is hidden.
  expect([chooser.chosen, grow.active, putIn.active]).toEqual([old, true, false]);
  const better = packageData.openReliceList(relics.list)[chooser.dot]!;
  expect(old.judgeOtherBetter(better, heroAt(0)!.srcId)).toBe(true);

  chooser.index = chooser.dot;
  expect((chooser.chosen as RelicVo).id).toBe(better.id);
  // With 0 as the worn relic and a single one offered, the panel begins on that one and the button
  // can be pressed at once.
  const panel = game.open('showChoiceRelic', 0, heroAt(0)!.srcId, 0, hub, [better]);
  panel.sureBtn();
  expect([worn().id, game.me().stanceList[0]!.relic, panel.isValid]).toEqual([better.id, better.id, false]);
});

it('a relic goes back to its first level, and its price comes back', () => {
  const { id, level } = worn();
  let drawn = 0;
  const panel = game.open('showReturnRelic', id, { refreshInfo: () => drawn++ });
  panel.sureBtn();
  // `level > 1` makes sure that there was a level to lose; otherwise the test would prove nothing.
  expect([level > 1, worn().level, drawn, panel.isValid]).toEqual([true, 1, 1, false]);
});

it('has a place for each emblem fragment, and makes supplies of them all', () => {
  const panel = game.open('showGeneralSoldierResolve');
  const held = packageData.getGadListCount();
  expect(panel.capacity.string).toContain(`${held}/`);
  const supplies = packageData.getItemNumByXmlId(SUPPLIES);
  panel.resolveBtn();
  // Their light is still there: nothing is sent
  panel.resolveBtn();
  // Lets the light run out, after which the fragments are gone.
  director.run(0.5);
  expect([held > 25, packageData.getGadListCount()]).toEqual([true, 0]);
  expect(packageData.getItemNumByXmlId(SUPPLIES)).toBeGreaterThan(supplies);
  expect(panel.capacity.string).toContain(':0/');
});
