import type { ServerInfo } from '~/data/gameRoleDataManager';
import { random } from '~/engine';
import type { RoleInfo } from '~/net/loginServiceProxy';

const OPEN = 1;

/** The server for newcomers: the last one marked, else any quiet one, else the last of the list. */
export function recommend(servers: readonly ServerInfo[]): ServerInfo | undefined {
  const marked = servers.filter(server => server.tag);
  if (marked.length) return marked.at(-1);
  const open = servers.filter(server => server.state === OPEN);
  return open[Math.floor(random() * open.length)] ?? servers.at(-1);
}

/** The server of the role that played last. Sorts the roles, the newest first. */
export function latest(servers: readonly ServerInfo[], roles: RoleInfo[]): ServerInfo | undefined {
  roles.sort((a, b) => b.time - a.time);
  const id = roles[0]?.serverId;
  return id === undefined ? undefined : servers.find(server => Number(server.zoneid) === Number(id));
}
