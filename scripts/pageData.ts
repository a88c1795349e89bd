import { encode } from '~/net/codec';
import { sideOfStage } from '../world/battle';
import { playerOf } from '../world/login';
import { startWorld } from '../world/main';
import { battle } from '../world/verbs';
import { packConfig, packTables } from './pack';

const files: Record<string, string> = { '/data.pack': packTables(), '/config.pack': packConfig() };
const STAGE = 2;

let world: ReturnType<typeof startWorld> | undefined;

/** A world for pages that were told of none; it keeps nothing. */
const open = () => {
  world ??= startWorld({ port: 0, file: '' });
  return world;
};

/** A battle of a sample account: on the road against the next stage, otherwise against its like. */
async function battleOf(account: string, type: number): Promise<Uint8Array> {
  const me = playerOf((await open()).world, account);
  const foe = type === STAGE ? sideOfStage(me.instanceVo!.instanceCityId + 1) : me;
  return encode('FightDataBack', battle(me, foe, type));
}

/** What a page asks for beside its scripts, by path: tables, the port of a world, battles. Nothing for other paths. */
export async function answer(path: string): Promise<string | Uint8Array | undefined> {
  if (path === '/world') return String((await open()).port);
  const [, account, type] = /^\/battle\/(\w+)\/(\d+)$/.exec(path) ?? [];
  return account ? battleOf(account, Number(type)) : files[path];
}
