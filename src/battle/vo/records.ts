import type { FightDataBack } from '~/net/messages.generated';

/** Any part of a record may be missing: some replies arrive as text, and some battles are written by hand. */
type Loose<T> = T extends (infer E)[]
  ? readonly Loose<E>[]
  : T extends object
    ? { readonly [K in keyof T]?: Loose<T[K]> | undefined }
    : T;

/** A finished battle as the server tells it. */
export type BattleRecord = Loose<FightDataBack>;
export type SideRecord = NonNullable<BattleRecord['attFightPlayerVo']>;
export type UnitRecord = NonNullable<SideRecord['fightUnitVos']>[number];
export type RoundRecord = NonNullable<BattleRecord['roundList']>[number];
export type ActionRecord = NonNullable<RoundRecord['fightActions']>[number];
export type DamageRecord = NonNullable<ActionRecord['damages']>[number];
export type EffectRecord = NonNullable<ActionRecord['effects']>[number];
export type ResultRecord = NonNullable<BattleRecord['fightResult']>;
