import { gemSockets } from '~/data/sockets';
import type GemVo from '~/data/vo/GemVo';
import { gemOffer, gemRank } from './orders';
import { countOf, isFree, pieces } from './pieces';
import { gems } from './stores';

export function rankGem(): void {
  gems.list.sort(gemRank);
}

/** A gem socket of the formation. */
export interface GemSocket {
  index_stance: number;
  index_gem: number;
}

/** The gems that may be offered, worn ones first, each by its score. Mode 0: only free ones. */
export function getGemVoAll(mode?: number, socket?: GemSocket, distinct = false): GemVo[] {
  rankGem();
  const place = { location: socket?.index_stance ?? -1, position: socket?.index_gem ?? -1 };
  const offered = gems.list
    .filter(gem => mode !== 0 || isFree(gem))
    .filter(gemSockets.fits(place))
    .sort(gemOffer);
  const list = distinct ? offered : pieces(offered);
  return [...list.filter(gem => gem.status === 1), ...list.filter(isFree)];
}

export function getGemNumByStatusAndxmlId(
  xmlId: number,
  status: number,
): { canUseList: GemVo[]; num: number } {
  const canUseList = gems.list.filter(gem => gem.xmlId === xmlId && gem.status === status);
  return { canUseList, num: countOf(canUseList) };
}

/** Where the thing of this id stands in a list, or without an id the first free one; 0 when there is none. */
export function getCanUseFirstGemId(list: readonly { id: number; status: number }[], id?: number): number {
  return Math.max(
    0,
    list.findIndex(vo => (id ? vo.id === id : isFree(vo))),
  );
}
