import modelData from '~/data/modelData';
import { encode } from '~/net/codec';
import type { login } from '~/net/messages.generated';
import { populate } from '../world/accounts/others';
import { sideOfStage } from '../world/battle';
import { Line } from '../world/line';
import { exchange, signIn } from '../world/login';
import { HOME } from '../world/servers';
import { tables } from '../world/tables';
import { battle } from '../world/verbs';
import { World } from '../world/world';
import { packConfig, packTables } from './pack';

/** What the page loads beside its scripts, by path. */
export const files: Record<string, string> = { '/data.pack': packTables(), '/config.pack': packConfig() };

let world: World | undefined;
const nothing = () => {};
const STAGE = 2;

function open(): World {
  if (!world) {
    modelData.addData(structuredClone(tables));
    world = new World();
    populate(world);
  }
  return world;
}

/** The login reply to a sample account, from a world that keeps nothing. */
export function loginReply(account: string): Uint8Array {
  const { secret } = exchange(open(), { openid: account }) as { secret?: string };
  const request = { secret, serverId: HOME } as login;
  return signIn(open(), new Line(nothing, nothing), request);
}

/** A battle of a sample account: on the road against the next stage, otherwise against its like. */
export function battleReply(account: string, type: number): Uint8Array {
  loginReply(account);
  const me = open()
    .players()
    .find(({ own }) => own.login === account)!;
  const foe = type === STAGE ? sideOfStage(me.instanceVo!.instanceCityId + 1) : me;
  return encode('FightDataBack', battle(me, foe, type));
}
