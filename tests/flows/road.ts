import { playerOf } from '../../world/login';
import { standAt } from '../../world/progress';
import type { Flow, Play } from '../play';
import { winStage } from '../stage';

/** Before the chief of a chapter; the foes behind him are far too weak. */
const STAGE = 400_109;

async function win(play: Play): Promise<void> {
  await play.tap('fubenNode');
  await winStage(play);
}

/** A chapter ends: its box, what it raises, the new income. Stages ahead are first left alone, then jumped over. */
const road: Flow = async (play, { world }) => {
  const { userId } = playerOf(world, 'mid');
  world.edit(userId, me => {
    standAt(me, STAGE);
    me.own.recharge.guardianGeniusEndTime = world.seconds() + 3600;
  });
  const passes = (stage: number) =>
    play.until(`stage ${stage}`, async () => (await play.value('InstanceData', 'taskCityId')) === stage);

  await play.signIn('mid');
  await win(play);
  await play.tap('jumpSureUI/取消');
  await passes(STAGE + 1);
  await play.tap('awardLayer/确定');
  await play.tap('mainArticleUI/确定');
  await play.see('mainHookOn');

  await win(play);
  await play.tap('jumpSureUI/确定');
  await play.see('jumpShowAward');
  await passes(STAGE + 5);
};

export default road;
