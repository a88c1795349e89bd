import { afterAll, expect, it, vi } from 'vitest';
import packageData from '~/data/packageData';
import { director, findPrefab, Node } from '~/engine';
import serviceProxy from '~/net/serviceProxy';
import { enter } from '~/testing';
import { giveOne } from '../../world/things';

afterAll(() => director.setScene(new Node('empty')));

const TICKET = 20_016;

it('the city shows what the player was given while the connection was lost on the way there', async () => {
  const { world, me } = await enter('mid');
  const { userId } = me();
  const before = packageData.getItemNumByXmlId(TICKET);

  const line = world.lines.get(userId)!;
  world.lines.delete(userId);
  line.cut();
  world.edit(userId, player => {
    giveOne(player, TICKET, 7);
  });
  await new Promise(done => serviceProxy.getReadInfo(done));
  director.setScene(findPrefab('scene/mainCityNew')!.instantiate());
  director.run(0.1);
  await vi.waitFor(() => expect(packageData.getItemNumByXmlId(TICKET)).toBe(before + 7));
});
