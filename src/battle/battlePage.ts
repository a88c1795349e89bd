import { decode } from '~/net/codec';
import { fixtures } from './fixtures';
import { playRecord } from './playRecord';
import type { BattleRecord } from './vo/records';

async function find(name: string, type: string): Promise<BattleRecord> {
  const written = fixtures[name]?.record;
  if (written) return type ? { ...written, fightType: Number(type) } : written;
  const reply = await fetch(`battle/${name}/${type || 2}`);
  return decode('FightDataBack', new Uint8Array(await reply.arrayBuffer()));
}

/**
 * Battles for the page for developers, over and over: one written by hand (/?battle=pet), or computed for a sample
 * account (/?battle=max); `type` makes it a battle of another kind (/?battle=max&type=3).
 */
const battlePage = {
  async play(name: string, type?: string | null): Promise<void> {
    playRecord(await find(name, type ?? ''), () => void battlePage.play(name, type));
  },
};
export default battlePage;
