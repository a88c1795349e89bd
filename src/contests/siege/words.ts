import type { KindomDefenderVo } from '~/net/messages.generated';
import Lang from '~/words/Lang';
import imperialCityData from './imperialCityData';

/** The posts by their number. */
export const posts = ['', Lang[104014], Lang[104015], Lang[104016]];

/** How the last siege ended. */
export const outcomes = ['', '上届战果：王宫被攻破', '上届战果：王宫守住了'];

/** How a post stands, with the colour of the words. */
export const states = [
  { text: '坚守中', quality: 2 },
  { text: '激战中', quality: 5 },
  { text: '已失守', quality: 7 },
] as const;

export function stateOf({ type, curHp }: Pick<KindomDefenderVo, 'type' | 'curHp'>): 0 | 1 | 2 {
  if (curHp <= 0) return 2;
  return type === imperialCityData.curLocation && imperialCityData.isOn ? 1 : 0;
}

export const lifeOf = ({ curHp, maxHp }: Pick<KindomDefenderVo, 'curHp' | 'maxHp'>): number =>
  maxHp > 0 ? Math.max(0, curHp / maxHp) : 0;

export const shareText = (share: number): string => `${(100 * share).toFixed(2)}%`;

export const rules = ([100948, 100949, 100953, 100954, 100955, 100956] as const).map(id => Lang[id]).join('');
