import type { getWelfareRecordBack } from '~/net/messages.generated';
import { configured } from '../configured';
import modelData from '../modelData';
import type { LuckyRouletteRow } from '../rows';

/** The wheel of fortune turns in two ways; each is free once in a while. */
export interface Mode {
  /** Type of its rows, by which the server calls it, too, and the number before its first one. */
  type: 1 | 2;
  before: number;
  /** Rows of `Configs`: seconds between two free turns, and the price of any other. */
  every: number;
  price: number;
  last: 'lastNormalTunFreeTime' | 'lastSuperTunFreeTime';
  /** Points of a turn, and thousands of coins that are bought with it. */
  points: number;
  thousands: number;
}

export const modes: readonly [normal: Mode, great: Mode] = [
  {
    type: 1,
    before: 1000,
    every: 10_086,
    price: 10_087,
    last: 'lastNormalTunFreeTime',
    points: 100,
    thousands: 1,
  },
  {
    type: 2,
    before: 2000,
    every: 10_090,
    price: 10_091,
    last: 'lastSuperTunFreeTime',
    points: 500,
    thousands: 5,
  },
];
const REWARDS = 3;
/** Role level for both, VIP level for the great one. */
const LEVEL = 10_084;
const VIP = 10_088;
/** While it runs turns bring twice as many points. */
export const DOUBLE_POINTS = 36;

export const priceOf = ({ price }: Mode): number => configured(price);
export const prizesOf = ({ type }: Mode): LuckyRouletteRow[] => modelData.getLuckyRoulettesByType(type);
/** Rewards for points; their `weight` is what they ask for. */
export const pointRewards = (): LuckyRouletteRow[] => modelData.getLuckyRoulettesByType(REWARDS);

type Who = { level: number; vipLv: number };
type Told = Pick<getWelfareRecordBack, Mode['last']>;

/** What the player lacks for it. */
export const lackOf = ({ type }: Mode, { level, vipLv }: Who): 'level' | 'vip' | undefined =>
  level < configured(LEVEL) ? 'level' : type === 2 && vipLv < configured(VIP) ? 'vip' : undefined;

/** When the next free turn is there. */
export const freeFrom = ({ last, every }: Mode, told: Told): number => told[last] + configured(every);
export const isFree = (mode: Mode, who: Who, told: Told, now: number): boolean =>
  !lackOf(mode, who) && now >= freeFrom(mode, told);
