import type { Play } from './play';

/** Challenges the next stage from the idle road as soon as it may be, and leaves its result. */
export async function winStage(play: Play): Promise<void> {
  await play.hurry(10);
  await play.until('a cleared wave', () => play.value('gameContext', 'mainCity.isCanFight'));
  await play.tap('fightPanel/challenge_btn');
  await play.see('fightResult');
  await play.hurry(1);
  await play.tap('fightResult');
}
