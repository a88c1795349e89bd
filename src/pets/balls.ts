import { type AttrLine, attrLines } from '~/data/attr/lines';
import { dragonBalls } from '~/data/bag/stores';
import modelData from '~/data/modelData';
import type DragonBallVo from '~/data/vo/DragonBallVo';
import type { Thing } from '~/ui/kit/ItemFace';
import { ownedThing } from '~/ui/kit/things';

/** What a dragon ball gives: its own values, and those of its level on top. */
export function ballLines({ xmlId, xmlInfo, enhanceLevel }: DragonBallVo): AttrLine[] {
  const sum: Record<string, number> = { ...xmlInfo.attr };
  const risen = enhanceLevel ? modelData.getDragonBallEnhances(xmlId, enhanceLevel)?.attr : undefined;
  for (const [name, value] of Object.entries(risen ?? {})) sum[name] = (sum[name] ?? 0) + value;
  return attrLines(sum);
}

export const ballFace = (ball: DragonBallVo): Thing => ({ ...ownedThing(ball), name: ball.xmlInfo.name });

/** The ball as the bag has it now. */
export const freshBall = (ball: DragonBallVo): DragonBallVo => dragonBalls.find(ball.id) ?? ball;
