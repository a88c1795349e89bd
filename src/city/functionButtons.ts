/** A button beside the road. */
export interface FunctionButton {
  /** Name of its node. */
  name: string;
  /** What `clickBtnHandler` is told. */
  code: number;
  icon: string;
  caption: string;
  /** Function that brings it. */
  needs?: number;
  /** Role level that brings it, where no function does. */
  from?: number;
  /** Is about money: gone while charging is closed. */
  paid?: true;
  /** Tuning value with the title that brings it. */
  title?: number;
}

/** What the player makes grow, at the left edge from the top. */
export const growing = [
  { name: 'taskBtn', code: 11, icon: 'plate/task', caption: '任务', needs: 101 },
  { name: 'btn_officer', code: 21, icon: 'plate/officer', caption: '王者之路' },
  { name: 'compoundBtn', code: 7, icon: 'plate/forge', caption: '合成', from: 10 },
  { name: 'petBtn', code: 69, icon: 'plate/pet', caption: '战宠', needs: 29 },
  { name: 'heroDeedBtn', code: 67, icon: 'plate/contract', caption: '契约', needs: 26 },
  { name: 'magicTrainNode', code: 110, icon: 'plate/school', caption: '魔法学院', needs: 55 },
  { name: 'fairyDeadNode', code: 115, icon: 'plate/sacrifice', caption: '祭祀', needs: 62 },
  { name: 'kingdomAltar_btn', code: 15, icon: 'plate/altar', caption: '祭坛' },
] as const satisfies readonly FunctionButton[];

/** Other people, gifts and collections, at the right edge from the top. */
export const social = [
  { name: 'eMainBtn', code: 2, icon: 'plate/mail', caption: '邮件' },
  { name: 'welfare_btn', code: 37, icon: 'plate/welfare', caption: '福利', from: 5 },
  { name: 'active_btn', code: 45, icon: 'plate/event', caption: '活动', from: 18, paid: true },
  { name: 'friendBtn', code: 3, icon: 'plate/friend', caption: '好友', from: 10 },
  { name: 'rankMainBtn', code: 23, icon: 'plate/rank', caption: '排行榜', needs: 102 },
  { name: 'map_btn', code: 63, icon: 'plate/map', caption: '图鉴', needs: 25 },
  { name: 'wenZhangBtn', code: 38, icon: 'plate/emblem', caption: '纹章', needs: 103 },
] as const satisfies readonly FunctionButton[];

/** Beside the idle income. */
export const sweep = {
  name: 'hangUpBtn',
  code: 108,
  icon: 'plate/speed',
  caption: '扫荡',
  paid: true,
  title: 10288,
} as const satisfies FunctionButton;

/** The row at the bottom. */
export const bottom = [
  { code: 103, icon: 'sign/road', caption: '征途' },
  { code: 104, icon: 'sign/city', caption: '主城' },
  { code: 1, icon: 'sign/heroes', caption: '英雄' },
  { code: 5, icon: 'sign/backpack', caption: '背包' },
  { code: 40, icon: 'sign/summon', caption: '召唤' },
  { code: 6, icon: 'sign/shop', caption: '商店' },
] as const;

export type ButtonName = (typeof growing | typeof social)[number]['name'] | typeof sweep.name;
