/*
 * Clears the id of a role out of the lists that name it, from legions and friends to ladders and
 * messages, and deletes the role itself after them. Other code looks up players by the ids in such
 * lists, so none should outlive its role.
 */
import type { World } from '../world';
import { leaveRaid } from './leagues';
import { takeOut } from './legions';
import { leaveMines } from './mines';

/** A role is gone, and with it all that others know of it. */
export function forget(world: World, gone: number): void {
  const { players, ladders, messages, legions } = world.state;
  const line = world.lines.get(gone);
  // Out of the map before the cut, so that nothing the cut sets off finds the line there.
  world.lines.delete(gone);
  line?.cut();
  takeOut(world, gone);
  for (const legion of Object.values(legions.all)) {
    legion.applicants = legion.applicants.filter(({ id }) => id !== gone);
    // What the legion has reached stays
    legion.days.firsts = legion.days.firsts.map(id => (id === gone ? legion.members[0]!.id : id));
  }
  for (const { userId, own } of world.players()) {
    const isKnown =
      own.friends.some(({ id }) => id === gone) ||
      own.asking.includes(gone) ||
      own.blocked.includes(gone) ||
      own.finds.some(({ members }) => members.includes(gone));
    if (!isKnown) continue;
    world.edit(userId, them => {
      them.own.friends = them.own.friends.filter(({ id }) => id !== gone);
      them.own.asking = them.own.asking.filter(id => id !== gone);
      them.own.blocked = them.own.blocked.filter(id => id !== gone);
      for (const find of them.own.finds) find.members = find.members.filter(id => id !== gone);
    });
  }
  for (const [name, ladder] of Object.entries(ladders)) ladders[name] = ladder.filter(id => id !== gone);
  for (const [circle, said] of Object.entries(messages))
    messages[circle] = said.filter(({ userId }) => userId !== gone);
  leaveMines(world, gone);
  leaveRaid(world, gone);
  delete players[gone];
  world.save();
}
