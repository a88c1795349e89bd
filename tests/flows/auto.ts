/*
 * Puts a player at a stage in the world, taps once, and from then on judges by the numbers the
 * page itself holds, not by the world's.
 */
import { playerOf } from '../../world/login';
import { standAt } from '../../world/progress';
import type { Flow } from '../play';

const FROM = 400_101;
const STAGES = 5;

/** Stages are challenged by themselves, behind an open panel too. */
const auto: Flow = async (play, { world }) => {
  const { userId } = playerOf(world, 'guide');
  world.edit(userId, me => standAt(me, FROM));
  const passed = async (stages: number) => {
    const stage = await play.value('InstanceData', 'taskCityId');
    // At least, since victories go on between two looks: from 400_101 the first one makes 400_102.
    return Number(stage) >= FROM + stages;
  };

  await play.signIn('guide');
  await play.tap('auto_btn');
  await play.hurry(20);
  await play.until('the first victory', () => passed(1));
  await play.call('uicreator', 'showFightPanel');
  const shown = () => play.value('gameContext', 'fightPanel.tarCityInfo.id');
  await play.until('the panel', shown);
  await play.until(`${STAGES} victories`, () => passed(STAGES), 90_000);
  // With 400_106 passed, the panel must have moved on to 400_107 or beyond.
  await play.until('the panel to follow', async () => Number(await shown()) > FROM + STAGES);
};

export default auto;
