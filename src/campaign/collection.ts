import type { Album } from '~/data/lookups/catalogue';
import modelData from '~/data/modelData';
import summonVo from '~/data/player/SummonVo';

/** What the player ever had of an album, as far as it is listed there. */
export function collected(album: Album): number[] {
  const { equipLogList, generalLogList, relicLogList, magicLogList } = summonVo;
  const log = [equipLogList, generalLogList, relicLogList, magicLogList][album - 1]!;
  return modelData.listedIn(album, log);
}
