import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import { stageMark } from '~/data/stageMark';
import stanceData from '~/data/stanceData';
import { stores } from '~/data/stores';
import fightBeastData from '~/data/stores/fightBeastData';
import instanceData from '~/data/stores/InstanceData';
import { reincarnationPrefix } from '~/data/vo/reincarnation';
import type { RankVo } from '~/net/messages.generated';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';

/** A ranking of the city. */
export interface RankingTab {
  caption: string;
  icon: string;
  /** As the server knows it. */
  type: number;
  /** What it counts, as it is written for somebody. Officers show their emblem instead. */
  value?: (entry: RankVo) => string;
  /** The same where the first has words of his own. */
  first?: (entry: RankVo) => string;
  /** The player's own line: what it is called, and what he has reached. */
  own: string;
  reached: () => string;
  /** Who is shown with the player. */
  shows?: 'hero' | 'pet';
}

const role = () => gameRoleDataManager.roleVo;
const short = (value: number): string => convertMoneyNum2Str(value);
const power = ({ rankValue }: RankVo) => `${Lang[102033]}${short(rankValue)}`;
const stage = (id: number, pattern: string): string => {
  const row = modelData.getInstancesInfoById(id);
  return row ? format(pattern, stageMark(id), row.name) : '';
};
const ownPower = { own: Lang[102245], reached: () => short(role().capacity) };

/** All of them by their tabs. */
export const rankingTabs: { readonly [tab: number]: RankingTab | undefined } = {
  1: {
    caption: Lang[101730],
    icon: 'sign/star',
    type: 1,
    value: ({ rankValue }) => format(Lang[100165], rankValue),
    own: Lang[102242],
    reached: () => format(Lang[100165], role().level),
  },
  2: { caption: Lang[101731], icon: 'sign/fight', type: 2, value: power, ...ownPower },
  3: {
    caption: Lang[102233],
    icon: 'sign/crown',
    type: 3,
    own: Lang[102243],
    reached: () => modelData.getTitlesById(role().title)?.name2 ?? '',
  },
  4: { caption: Lang[100890], icon: 'sign/arena', type: 4, value: power, ...ownPower },
  5: {
    caption: Lang[102234],
    icon: 'sign/road',
    type: 5,
    value: ({ rankValue }) => stage(rankValue, '%s\n(%s)'),
    first: ({ rankValue }) => stage(rankValue, '%s：%s'),
    own: Lang[102244],
    reached: () => stage(instanceData.taskCityId, '%s：%s'),
  },
  6: {
    caption: Lang[102235],
    icon: 'sign/hero',
    type: 6,
    value: power,
    own: Lang[102235],
    reached: () => short(stanceData.getMaxHero().fightNum),
    shows: 'hero',
  },
  7: {
    caption: Lang[102236],
    icon: 'sign/rank',
    type: 13,
    value({ rank }) {
      const dan = stores.integralArenaData?.getInfoByRank?.(rank);
      return dan ? format(Lang[102232], dan.rankName, dan.curRankNum) : '';
    },
    first: ({ rank }) => format(Lang[102241], rank),
    ...ownPower,
  },
  8: {
    caption: Lang[102237],
    icon: 'sign/pet',
    type: 14,
    value: power,
    own: Lang[102245],
    reached: () => short(fightBeastData.getBeastPower()),
    shows: 'pet',
  },
};

const STAGE = 10;
const LAST_STAGE = 3;

/** "神·苍狼+7": ten steps make a stage, and the last one has no steps. */
export function awakened(name: string, level: number): string {
  const stage = Math.min(LAST_STAGE, Math.floor(level / STAGE));
  const steps = stage === LAST_STAGE ? 0 : level - STAGE * stage;
  return `${reincarnationPrefix(stage)}${name}${steps ? `+${steps}` : ''}`;
}
