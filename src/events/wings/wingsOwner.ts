import gameRoleDataManager from '~/data/gameRoleDataManager';
import type { Label, Node } from '~/engine';
import type { FaithWingVo } from '~/net/messages.generated';
import { showHero } from '~/ui/kit/showHero';

/** Shows who owns the wings: his hero, his name, and the name of his server, which it answers. */
export function showOwner(wings: FaithWingVo, { hero, who }: { hero: Node; who: Label }): string {
  showHero(hero, wings.generalXmlId, { size: 1.2 });
  who.string = wings.name;
  return gameRoleDataManager.getNameByServerId(wings.serverId) ?? '';
}
