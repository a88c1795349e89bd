import { breach, enchantment, refining, strengthening } from './equipment';
import {
  contract,
  gemSoul,
  magicWeapon,
  relicAdvance,
  relicLevel,
  runeGrade,
  runeLevel,
  runeSeal,
} from './gear';
import { advancement, awakening, emblems, heroLevel, magicSkill, shield, skill, starPower } from './hero';
import { dragonBall, petEvolution, petLevel, petStar } from './pet';
import { research, sacrifice, specialisation } from './school';

/** Everything that grows, one record each. */
export const growth = {
  heroLevel,
  skill,
  magicSkill,
  advancement,
  awakening,
  emblems,
  shield,
  starPower,
  strengthening,
  refining,
  breach,
  enchantment,
  runeLevel,
  runeGrade,
  runeSeal,
  magicWeapon,
  relicLevel,
  relicAdvance,
  gemSoul,
  contract,
  petLevel,
  petStar,
  petEvolution,
  dragonBall,
  research,
  specialisation,
  sacrifice,
};

export { backwards, returnedBy } from './back';
export { withHero } from './preview';
export {
  canGrow,
  type Growth,
  isPaid,
  isWorthTap,
  type Keeper,
  lacking,
  levelsAtOnce,
  type Price,
} from './step';
