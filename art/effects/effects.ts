import { blows } from './blows';
import type { Effect } from './build';
import { draws } from './draws';
import { fireworks } from './fireworks';
import { lasting } from './lasting';
import { onPanels } from './panels';

/** All effects by name. Origin: the middle of whom or what they happen to; glows of heroes lie at the feet. */
export const effects: Readonly<Record<string, Effect>> = {
  ...blows,
  ...lasting,
  ...onPanels,
  ...draws,
  ...fireworks,
};

/** Names that the game uses for some of them. */
export const names: Readonly<Record<string, string>> = {
  baozhu_anim: 'crackers',
  zhadan_anim: 'thunder',
  qianghua: 'strengthen',
  intensify: 'strengthen',
  effectFire: 'flames',
  alwayschargeanim: 'sparkle',
  effect_powerUp: 'powerUp',
  effect_heroLvUp: 'levelUp',
  effect_lvUp: 'levelUp',
  effect_upgrade: 'levelUp',
  effect_particle: 'particles',
  effect_progress: 'progress',
  effect_hammer: 'hammer',
  effect_task: 'sparkle',
  effect_damage: 'hit',
  attack01: 'strengthen',
  hudun100: 'heroShield',
  hudun200: 'heroShield',
  daojuguang: 'shine',
  functionOpen_down: 'shine',
  vortexEff: 'vortex',
  liuxing1: 'meteorGold',
  liuxing2: 'meteorBlue',
  touchEffect: 'touch',
  tx_xingxingfang: 'starIn',
  tx_jiesuanjipo: 'smash',
  wujiangzhaohuan: 'summoning',
};
