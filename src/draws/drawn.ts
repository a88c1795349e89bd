import { drawWays } from '~/data/draws';
import { gradeOf, infoOf } from '~/data/itemKinds';
import TeamVo from '~/data/vo/TeamVo';
import type { AbstractItemVo } from '~/net/messages.generated';
import uicreator from '~/ui/uicreator';
import type { Drawn } from './DrawCard';

export const Kind = { Gear: 3, Hero: 4, Rune: 5, Gem: 6 } as const;

export const previewHero = (id: number): void =>
  uicreator.showNewGeneralDetailsUI(TeamVo.buildPreviewHeroTeamVo(id));

/** Grades from which a card keeps its light, by kind of thing. */
const rare: Record<number, number> = { [Kind.Gear]: 7, [Kind.Hero]: 7, [Kind.Rune]: 6 };
const RARE_GEM = 8;

type Reward = Pick<AbstractItemVo, 'type' | 'itemId' | 'num'>;

/** The card of a reward. The desk's own draws tell their type: what is rare for orbs is common for diamonds. */
export function drawnOf({ type, itemId, num }: Reward, drawType = 0): Drawn {
  const info = infoOf(itemId, type);
  const hasRank = type === Kind.Gear || type === Kind.Hero;
  const star = info?.star ?? 0;
  const from = drawType ? (drawWays[drawType]?.drawn ? 6 : 4) : (rare[type] ?? Number.POSITIVE_INFINITY);
  const gemLevel = type === Kind.Gem ? ((info as { level?: number } | undefined)?.level ?? 0) : 0;
  return {
    thing: { id: itemId, kind: type, count: num, star: hasRank ? star : 0 },
    grade: Math.min(7, Math.max(2, gradeOf(info))),
    isRare: star >= from || gemLevel >= RARE_GEM,
    tapped: type === Kind.Hero ? () => previewHero(itemId) : undefined,
  };
}
