import type { ServerInfo } from '~/data/gameRoleDataManager';

const BLOCK = 50;

/**
 * The list of all servers in blocks of fifty. It runs from the newest down, so the block that is still growing
 * comes first.
 */
export function groupServers(servers: readonly ServerInfo[]): ServerInfo[][] {
  const groups: ServerInfo[][] = [];
  const rest = servers.length % BLOCK;
  if (rest) groups.push(servers.slice(0, rest));
  for (let at = rest; at < servers.length; at += BLOCK) groups.push(servers.slice(at, at + BLOCK));
  return groups;
}

/** "东海" "120" "服"; a name without digits is all before. */
const read = (name: string) => {
  const [, before = name, number = '', after = ''] = /^(\D*)(\d+)(.*)$/s.exec(name) ?? [];
  return { before, number, after };
};

/** From the oldest server of a group to its newest, in two lines. */
export function groupName(group: readonly ServerInfo[]): string {
  const first = read(group.at(-1)?.name ?? '');
  const last = read(group[0]?.name ?? '');
  if (group.length < 2) {
    if (!first.number) return first.before;
    return `${first.before}${first.number}~\n${Number(first.number) + BLOCK - 1}${first.after}`;
  }
  const before = last.before === first.before && last.number ? '' : last.before;
  return `${first.before}${first.number}~\n${before}${last.number}${first.after}`;
}
