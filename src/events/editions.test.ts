import { afterEach, expect, test, vi } from 'vitest';
import config, { buildConfig } from '~/boot/config';
import PlatformType from '~/data/enums/PlatformType';
import globalManager from '~/data/globalManager';
import { amountOf } from '~/data/kit/money';
import modelData from '~/data/modelData';
import { signIn } from '~/dev/devPage';
import { director, Label, type Node, ProgressBar, RichText } from '~/engine';
import { enter } from '~/testing';
import { pay } from '~/ui/kit/buyPack';
import { known, setEvent } from '../../world/events/schedule';
import { tables } from '../../world/tables';
import { inHundredths } from '../../world/tables/hundredths';
import { DIAMONDS } from '../../world/tables/kit';
import { payOne } from '../../world/things';
import type EventHub from './hub/EventHub';
import { listed } from './hub/tabs';

const hubs = [
  // What was spent is counted here; some pages of the others ask for it anew
  'showTheGodsRaceUI',
  'showActiveUI',
  'showType_TotalRechargeUI',
  'showActiveShopUI',
  'showNewYearActivityUI',
  'showHolidayAcivityUI',
  'showMergeAcivitiesUI',
  'WelfareUI',
] as const;

afterEach(() => void vi.useRealTimers());

/** The texts that stand there, and how far the bars are. */
function seenOn({ active, components, children }: Node): unknown[] {
  if (!active) return [];
  const own = components.flatMap<unknown>(part => {
    if (part instanceof Label || part instanceof RichText) return part.string;
    return part instanceof ProgressBar ? part.progress : [];
  });
  return [...own, ...children.flatMap(seenOn)];
}

/** All pages of events, with their dots, for a player of that edition who has just paid and spent something. */
async function tour(edition: 'dev' | 'dorvGame') {
  const game = await enter('new');
  if (edition === 'dorvGame') {
    Object.assign(config, buildConfig({ sdkConfig: { enable: true, evn: edition } }));
    config.platform = PlatformType[edition];
    modelData.addData(inHundredths(tables));
  }
  for (const event of known) setEvent(game.world, event, { days: 3 });
  // Made only now, a role has paid by the edition's tables
  await signIn(game.world.accountOf('late').secret, 0);
  const ranks = game.open('showRechargeRankUI');
  pay(ranks, modelData.getChargesByType(1).find(({ price }) => price === amountOf(98))!);
  director.run(1);
  game.world.edit(game.me().userId, me => payOne(me, DIAMONDS, 700));
  globalManager.heartbeat();
  director.run(1);
  const pages: Record<string, unknown> = { ranks: seenOn(ranks.node) };
  for (const name of hubs) {
    const hub: EventHub = game.open(name);
    for (const { type, caption, dot } of listed(hub.tabs)) {
      hub.strip.choose(type);
      director.run(1);
      pages[`${name} ${caption}`] = [!!dot?.(), ...seenOn(hub.otherPanel)];
    }
    hub.onclose();
  }
  return pages;
}

test('all pages of events show the same in the edition that counts money in hundredths', async () => {
  vi.useFakeTimers({ now: Date.now(), toFake: ['Date'] });
  const usual = await tour('dev');
  expect(Object.keys(usual).length).toBeGreaterThan(70);
  expect(await tour('dorvGame')).toEqual(usual);
});
