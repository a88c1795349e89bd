import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import activeData from '~/events/framework/activeData';

/** A tab of the activity shop: there while an event is open, or a function from its server day on. */
export interface ShopTab {
  icon: string;
  /** Type of the event. */
  pid?: number;
  openId?: number;
  paid?: true;
}

const tabs: readonly ShopTab[] = [
  { icon: 'activeShop/active_15', pid: 15, paid: true },
  { icon: 'activeShop/active_60', pid: 60 },
  { icon: 'activeShop/active_8', pid: 8 },
  { icon: 'activeShop/tab41', openId: 41 },
  { icon: 'activeShop/tab81', pid: 81 },
  { icon: 'activeShop/active_79', pid: 79, paid: true },
  { icon: 'activeShop/active_80', pid: 80, paid: true },
];

function isOpen({ pid, openId, paid }: ShopTab): boolean {
  if (paid && config.isCloseCharge) return false;
  if (pid) return activeData.judgeActiveOnByType(pid);
  const row = modelData.getFunctionOpen(openId!);
  return !!row && gameRoleDataManager.roleVo.openDays >= row.days;
}

/** The open tabs. With a type or a function: whether its tab is among them; with `any`: whether there are some. */
export function isActiveShopShow(any?: boolean, pid?: number, openId?: number): boolean | ShopTab[] {
  const open = tabs.filter(isOpen);
  if (pid || openId) return open.some(tab => (pid ? tab.pid === pid : tab.openId === openId));
  return any ? open.length > 0 : open;
}
