import { setEvent } from '../../world/events/schedule';
import type { Flow, Play } from '../play';

const WINGS = 65;
/** The gift for everybody on the server when they are activated. */
const GIFT = '##122';

/** Two players of one server: one is cheered, wins the wings and activates them; the other hears of it and has his gift. */
const wings: Flow = async (play, { world }) => {
  setEvent(world, WINGS, { days: 3 });
  await play.signIn('mid');
  await play.see('挑战');
  const owner = await play.another();
  await owner.open('as=max');
  await owner.see('enterBtn', 90_000);
  await owner.tap('enterBtn');
  await owner.see('挑战');
  for (const one of [play, owner]) await one.refuseOffers();

  await play.call('uicreator', 'showMoneyWingsUI');
  await play.tap('ranks/0/助威');
  await play.tap('confirmLayer/确定');
  await play.until(
    'the cheer',
    () => (world.state.players[idOf('mid')]?.own.events['event 65']?.draws ?? 0) > 0,
  );
  await play.tap('moneyWingsUI/close');

  // The event ends, and nobody is asked whether he wants to hear of it
  setEvent(world, WINGS, { left: 1 });
  const hears = (one: Play) => one.see('moneyWingsGetOrAwakeUI/信仰礼包x1', 60_000);
  await play.until('the wings', () => world.state.wings?.userId === idOf('max'), 60_000);
  await Promise.all([
    owner.see('moneyWingsGetOrAwakeUI', 60_000),
    play.see('moneyWingsGetOrAwakeUI', 60_000),
  ]);
  await owner.tap('moneyWingsGetOrAwakeUI/确定');
  await play.gone('moneyWingsGetOrAwakeUI');

  await owner.call('uicreator', 'showMoneyWingsClickAwakeUI');
  await owner.tap('点击激发');
  await owner.tap('confirmLayer/确定');
  await hears(play);
  const gifts = world.state.players[idOf('mid')]!.own.letters.filter(({ title }) => title.endsWith(GIFT));
  if (gifts.length !== 1) throw new Error(`${gifts.length} gifts have come`);
  if (owner.errors.length) throw new Error(owner.errors.join('\n'));

  function idOf(login: string): number {
    return world.players().find(({ own }) => own.login === login)!.userId;
  }
};

export default wings;
