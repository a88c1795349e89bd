import type { Player } from '../player';
import { type Letter, sendLetter } from '../shared/letters';
import WildBosss from '../tables/WildBosss';
import type { World } from '../world';

const HOUR = 3600;
const beaten = WildBosss[1];

/** How many hours ago a letter came, and what it says. */
const samples: readonly [hours: number, letter: Letter][] = [
  [
    50,
    {
      title: '同乡来信',
      text: '一别数月，你的名字已经传到了山这边。集市上有人说亲眼见你一个人守住了渡口，我不信，又有点信。等你哪天路过，老地方的面馆还开着，我请你。',
    },
  ],
  [26, { mail: 20, values: [beaten.name], rewards: beaten.reward }],
  [
    3,
    {
      title: '远征补给',
      text: '商队带来了六样东西，都替你留着。',
      rewards: '10001_88000,10002_50,20016_2,4_3_1,30201_1,20015_1',
    },
  ],
];

/** Letters for an account that has been played for a while. */
export function sampleLetters(world: World, me: Player): void {
  const now = world.seconds();
  for (const [hours, letter] of samples)
    sendLetter(world, me.userId, { ...letter, time: now - hours * HOUR });
}
