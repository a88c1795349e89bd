/*
 * Dresses and exchanges heroes from the hub and compares what it shows with the state of the game.
 * The first test presses the button for better pieces at each filled place of four accounts, and
 * links the question about lost power to the power measured before and after. The second delays
 * the answers, so that they arrive while another hero is on view. Questions, toasts and bond
 * notices are replaced by spies, and agreeing means calling the callback that the question was
 * given.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import ShownHero from '~/data/attr/ShownHero';
import { heroAt, slots } from '~/data/bag/formation';
import { heroes } from '~/data/bag/stores';
import packageData from '~/data/packageData';
import { director } from '~/engine';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';

/**
 * The cast gives spyOn one concrete method name, as it can't work out the type of a method from
 * the open K.
 */
const quiet = <K extends keyof typeof uicreator>(name: K) =>
  vi.spyOn(uicreator, name as 'showToast').mockImplementation(() => {});
const question = quiet('showImperialCityRefreshAtkPanel');
quiet('showToast');
quiet('showfetterUI');

/** The button that puts on all that is better. */
const EQUIP_ALL = 8;
/** A bad line, in seconds. */
const SLOW = 0.8;

const agree = () => (question.mock.lastCall as unknown as [() => void])[0]();

beforeEach(() => {
  vi.clearAllMocks();
});

it('asks before better pieces weaken a hero at first, and foretells by how much', async () => {
  let asked = 0;
  for (const login of ['guide', 'mid', 'late', 'max']) {
    const game = await enter(login);
    for (const { location } of slots.list.filter(slot => heroAt(slot.location))) {
      // Cleared for each hero, so that a last call further down means that this very hero was
      // asked about.
      question.mockClear();
      const power = () => ShownHero.standing(location)!.power;
      const before = power();
      const worn = () => game.me().stanceList.find(slot => slot.location === location)!.equipment;
      const pieces = worn();
      const hub = game.open('createNewGeneral', 0, 0, undefined, location);
      hub.btnHandler(undefined, EQUIP_ALL);
      if (question.mock.lastCall) {
        asked += 1;
        const [, , text] = question.mock.lastCall as unknown as [unknown, unknown, string];
        expect(worn(), 'nothing is put on yet').toEqual(pieces);
        agree();
        // Power is worked out anew at each call, so after agreeing the difference is the real
        // loss; a fall from 5000 to 4800 must appear in the text as ">200<".
        expect(text, `${login} ${location}`).toContain(`>${before - power()}<`);
      }
      // Holds in both directions: a loss without a question fails, and so does a question without
      // a loss.
      expect(power() < before, `${login} ${location}`).toBe(!!question.mock.lastCall);
      hub.close();
    }
  }
  // Without this the loop could pass with no question ever asked.
  expect(asked).toBeGreaterThan(3);
});

it('stays with the hero that is looked at when another one is dressed or exchanged on a slow line', async () => {
  const game = await enter('mid');
  const [dressed, exchanged, seen] = slots.list
    .map(({ location }) => location)
    .filter(location => heroAt(location));
  const hub = game.open('createNewGeneral', 0, 0, undefined, dressed);
  const look = (location: number) => hub.topCells[location]!.clickSelf();
  const shown = () => [hub.location, hub.header.heroName.string, hub.numbers[0]!.string];
  const nameOf = (location: number) => packageData.getGeneralName(heroAt(location)!.id);
  const stays = (location: number) => {
    // Runs for 1.6 seconds, twice the delay, so that the late answer has come in before the hub is
    // read.
    director.run(2 * SLOW);
    expect(shown()).toEqual([location, nameOf(location), String(heroAt(location)!.LV)]);
  };

  game.late(SLOW);
  const pieces = [...slots.find(dressed!)!.equipment];
  hub.btnHandler(undefined, EQUIP_ALL);
  if (question.mock.lastCall) agree();
  look(exchanged!);
  stays(exchanged!);
  // Proves that the answer did arrive; otherwise an unchanged view would show nothing. The pieces
  // were copied above for this comparison.
  expect(slots.find(dressed!)!.equipment).not.toEqual(pieces);

  const [joining] = packageData.listHeroStance(exchanged!);
  hub.changeHero(joining!.id, exchanged!);
  look(seen!);
  stays(seen!);
  expect(heroAt(exchanged!)).toBe(heroes.find(joining!.id));
});
