import eventHubs from '~/events/hub/eventHubs';

/**
 * The open tabs of the activity shop by their numbers. With the type of an event or the id of a function: whether its
 * tab is among them; with `any`: whether there are some.
 */
export function isActiveShopShow(any?: boolean, pid?: number, openId?: number): boolean | number[] {
  const open = eventHubs.open('shop');
  if (pid || openId) return open.includes((pid || openId)!);
  return any ? open.length > 0 : open;
}
