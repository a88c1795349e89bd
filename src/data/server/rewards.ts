import type { AbstractItemVo } from '~/net/messages.generated';
import { logOnce } from '../kit/logOnce';
import DragonBallVo from '../vo/DragonBallVo';
import EquipVo from '../vo/EquipVo';
import GemVo from '../vo/GemVo';
import HeroContractVo from '../vo/HeroContractVo';
import HeroVo from '../vo/HeroVo';
import ItemVo from '../vo/ItemVo';
import LawMasterVo from '../vo/LawMasterVo';
import MagicVo from '../vo/MagicVo';
import MagicWeaponVo from '../vo/MagicWeaponVo';
import RelicVo from '../vo/RelicVo';
import RuneVo from '../vo/RuneVo';

/** One entry of a reward list. The server tells only the fields that its kind has. */
export type Reward = Partial<AbstractItemVo>;

/** What rewards are shown as. */
export type RewardVo =
  | ItemVo
  | EquipVo
  | HeroVo
  | RuneVo
  | GemVo
  | HeroContractVo
  | RelicVo
  | LawMasterVo
  | MagicVo
  | DragonBallVo
  | MagicWeaponVo;

type Make = (reward: Reward) => RewardVo;

/** A value object of a kind; a reward carries the fields that its kind's records have. */
const vo =
  <Data>(Kind: new () => RewardVo & { init(record: Data): void }, more?: (reward: Reward) => Reward): Make =>
  reward => {
    const made = new Kind();
    // Fields that weren't sent stand in the reward's prototype
    made.init((more ? Object.assign(Object.create(reward), more(reward)) : reward) as Data);
    return made;
  };

const item: Make = reward => Object.assign(vo(ItemVo)(reward), { type: reward.type });

/** Kind 8 is not used. */
const kinds: { [type: number]: Make | undefined } = {
  1: item,
  2: item,
  3: vo(EquipVo),
  4: vo(HeroVo, ({ generalXmlId }) => ({ generalXmlId: Number(generalXmlId) })),
  5: vo(RuneVo),
  6: vo(GemVo),
  7: vo(HeroContractVo),
  9: vo(RelicVo),
  10: vo(LawMasterVo),
  11: vo(MagicVo),
  12: vo(DragonBallVo),
  13: vo(MagicWeaponVo, ({ enhanceLevel }) => ({ level: enhanceLevel })),
};

/** The rewards as panels show them, in their order. What the tables don't know is left out. */
export function toShow(rewards: readonly Reward[]): RewardVo[] {
  return rewards.flatMap(reward => {
    const made = kinds[reward.type ?? 0]?.(reward);
    if (!made) return [];
    if (made.xmlInfo) return made;
    logOnce(`reward ${made.xmlId} of kind ${reward.type} has no row in its table`);
    return [];
  });
}

const isPiece = ({ type = 0 }: Reward): boolean => type > 2 && type !== 7;

/** The same with each hero and each piece of gear by itself: they show no count. */
export const apart = <One extends Reward>(rewards: readonly One[]): One[] =>
  rewards.flatMap(reward =>
    isPiece(reward)
      ? Array.from({ length: reward.num ?? 1 }, (): One => Object.assign(Object.create(reward), { num: 1 }))
      : reward,
  );

/** The same with equal things added up: what many letters bring at once. Heroes and gear have records of their own. */
export function together<One extends Reward>(rewards: readonly One[]): One[] {
  const sums: One[] = [];
  for (const reward of rewards) {
    const { type, itemId, xmlId, num = 0 } = reward;
    // Hero contracts are told by `xmlId` alone
    const isSame = (one: One) => one.type === type && one.itemId === itemId && one.xmlId === xmlId;
    const same = !isPiece(reward) && sums.find(isSame);
    if (same) same.num = (same.num ?? 0) + num;
    else sums.push(Object.assign(Object.create(reward), { num }));
  }
  return sums;
}
