import { fixtures } from './fixtures';
import { playRecord } from './playRecord';
import type { BattleRecord } from './vo/records';

/** Battles for the page for developers: "/?battle=pet", or of another type: "/?battle=pet&type=30". */
const battlePage = {
  play(name: string, type?: string | null): void {
    const found = fixtures[name];
    if (!found) {
      console.error(`no battle "${name}"; there are ${Object.keys(fixtures).join(', ')}`);
      return;
    }
    const record: BattleRecord = type ? { ...found.record, fightType: Number(type) } : found.record;
    playRecord(record, () => battlePage.play(name, type));
  },
};
export default battlePage;
