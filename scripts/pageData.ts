import modelData from '~/data/modelData';
import type { login } from '~/net/messages.generated';
import { populate } from '../world/accounts/others';
import { Line } from '../world/line';
import { exchange, signIn } from '../world/login';
import { HOME } from '../world/servers';
import { tables } from '../world/tables';
import { World } from '../world/world';
import { packConfig, packTables } from './pack';

/** What the page loads beside its scripts, by path. */
export const files: Record<string, string> = { '/data.pack': packTables(), '/config.pack': packConfig() };

let world: World | undefined;
const nothing = () => {};

/** The login reply to a sample account, from a world that keeps nothing. */
export function loginReply(account: string): Uint8Array {
  if (!world) {
    modelData.addData(structuredClone(tables));
    world = new World();
    populate(world);
  }
  const { secret } = exchange(world, { openid: account }) as { secret?: string };
  const request = { secret, serverId: HOME } as login;
  return signIn(world, new Line(nothing, nothing), request);
}
