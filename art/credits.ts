/** Whose work the drawn pictures build on; shown in the "about" line. */
export const credits =
  'Icons: game-icons.net (Lorc, Delapouite and contributors), CC BY 3.0, recoloured. ' +
  'Letters: Noto Sans SC and ZCOOL XiaoWei, SIL Open Font License 1.1.';
