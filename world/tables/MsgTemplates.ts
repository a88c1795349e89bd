/*
 * Builds the server's message rows, each text cut at its %s marks into the pieces between which
 * the parameters go.
 */
import type { MsgTemplateRow } from '~/data/rows';
import { table } from './kit';

/**
 * A text with two marks gives three pieces, and one that begins with a mark has an empty first
 * piece, so parameters always go between neighbours.
 */
const message = (id: number, value: string, priority = 3, broadcast = 1): MsgTemplateRow => ({
  id,
  value: value.split('%s'),
  broadcast,
  priority,
});

/** Messages of the server. Parameters stand between the pieces. */
export default table([
  message(10001, '%s在召唤中请来了%s，真是好运气！'),
  message(10002, '%s将%s进阶成功，实力大增！'),
  message(10003, '%s寻得了稀有装备%s！'),
  message(10004, '%s通关了%s，前方还有更远的路。'),
  message(10101, '世界BOSS将在10分钟后出现，请各位勇者做好准备！', 5),
  message(10102, '世界BOSS将在5分钟后出现，请各位勇者做好准备！', 5),
  message(10103, '世界BOSS将在1分钟后出现，请各位勇者做好准备！', 5),
  message(10206, '王城易主！%s率领%s攻下了王城。', 5),
  message(10207, '%s率领%s守住了王城。', 5),
  message(10401, '%s向%s复仇成功，夺回了商船上的货物！'),
  // Said by a player
  message(10301, '探险时%s，快来帮我一把！', 0, 0),
]);
