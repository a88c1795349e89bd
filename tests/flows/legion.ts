/*
 * Runs two players against one world and passes the lead from one page to the other. What one of
 * them does is checked on the other's page or in the world's state, so the steps must alternate in
 * this order: found, apply, admit, chat, promote, hand over, expel. The comer loses his connection
 * in the middle and has to be back before he acts as leader.
 */
import { playerOf } from '../../world/login';
import { legionsOn, memberOf, takeOut } from '../../world/shared/legions';
import type { Flow, Play } from '../play';

const NAME = '听涛阁';

/** Writes into a field; the first one of that name. */
const write = async (play: Play, field: string, text: string) => {
  // The tap has to come first: the locator names no field, so the text goes into whichever input
  // the tap has opened.
  await play.tap(field);
  await play.page.locator('#game input').fill(text);
  await play.page.keyboard.press('Enter');
};

/** Two players on two pages: one founds a legion, the other comes in, rises, and puts the founder out. Each sees it at once. */
const legion: Flow = async (play, { world }) => {
  await play.signIn('late');
  await play.see('挑战');
  const other = await play.another();
  await other.open('as=mid');
  await other.see('enterBtn', 90_000);
  await other.tap('enterBtn');
  await other.see('挑战');
  const [founder, comer] = [playerOf(world, 'late'), playerOf(world, 'mid')];
  // Found by its name on each call, so it and `postOf` work only once the legion has been created.
  const home = () => legionsOn(world, founder.own.zone).find(({ name }) => name === NAME)!;
  const postOf = ({ userId }: typeof founder) => memberOf(home(), userId)?.post;

  // Both leave what they are in; that is told, and costs no hour when others do it
  for (const { userId } of [founder, comer]) takeOut(world, userId);
  await play.see('您已脱离公会！');
  await play.call('uicreator', 'showLegionApplyForUI');
  await play.tap('legionApplyForUI/创建公会');
  await write(play, 'legionCreatePanel/nameEdit', NAME);
  await write(play, 'legionCreatePanel/signEdit', '涛');
  await play.tap('legionCreatePanel/创建');
  await play.see(`legionInUI/${NAME}`);
  // Set directly in the world, once the founder's page shows that the legion exists. The steps
  // below need a request that waits: the comer sees 已申请 and gets in only when the founder taps 通过.
  home().joinWay = 1;

  await other.call('uicreator', 'showLegionApplyForUI');
  await write(other, 'legionApplyForUI/search', NAME);
  await other.see(NAME);
  await other.tap('legionApplyForUI/提交申请');
  await other.see('legionApplyForUI/已申请');
  await play.tap('legionInUI/管理');
  await play.tap('legionAdminUI/招募管理');
  await play.tap('legionAdminUI/通过');
  await other.see(`legionInUI/${NAME}`);

  await other.call('uicreator', 'showChatUI', 4);
  await write(other, 'chatUI/editBox', '我来了！');
  await other.tap('chatUI/发送');
  // Looks for the message in the chat data of the founder's page, not the sender's, so it must
  // have crossed from one client to the other.
  await play.until('he is heard', async () =>
    ((await play.value('chatData', 'teamList')) as { msg: string }[]).some(({ msg }) => msg === '我来了！'),
  );
  await other.tap('chatUI/close');

  // The line breaks while he rises
  world.lines.get(comer.userId)!.cut();
  await play.tap('legionAdminUI/公会成员');
  await play.tap('legionAdminUI/半路人');
  await play.tap('otherLegionMemberInfo/管理');
  await play.tap('otherLegionMemberInfo/任命副会');
  await play.tap('confirmLayer/确定');
  // The post goes from 2 to 1 in two steps, and each is awaited in the world's state because the
  // comer's own page may still be without a connection.
  await play.until('he is vice leader', () => postOf(comer) === 2);
  await play.tap('otherLegionMemberInfo/移交公会');
  await play.tap('confirmLayer/确定');
  await play.until('he leads', () => postOf(comer) === 1);
  await play.gone('otherLegionMemberInfo');

  // The world's map of lines has him again only after a new connection; commands from his page
  // before that could be lost.
  await other.until('he is back', () => world.lines.has(comer.userId));
  await other.call('uicreator', 'showLegionInUI');
  await other.tap('legionInUI/管理');
  await other.tap('legionAdminUI/远行客');
  await other.tap('otherLegionMemberInfo/管理');
  await other.tap('otherLegionMemberInfo/踢出公会');
  // Nobody taps on the founder's page here: both panels must close because of what the other
  // player did.
  await play.gone('legionAdminUI');
  await play.gone('legionInUI');
  if (await play.value('gameRoleDataManager', 'roleVo.corpsId')) throw new Error('he still belongs to it');
  if (((await play.value('chatData', 'teamList')) as unknown[]).length)
    throw new Error('he still hears them');
  await other.tap('legionAdminUI/close');
  await other.tap('legionInUI/日志');
  await other.see('legionLogUI');
  // Errors gathered on the second page fail the flow here, even if every step above has passed.
  if (other.errors.length) throw new Error(other.errors.join('\n'));
};

export default legion;
