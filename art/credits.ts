/** Whose work the drawn pictures build on; the agreement ends with it. */
export const credits =
  '图标：game-icons.net（Lorc、Delapouite 等作者），CC BY 3.0，有改色。' +
  '字体：Noto Sans SC、ZCOOL XiaoWei，SIL Open Font License 1.1。';
