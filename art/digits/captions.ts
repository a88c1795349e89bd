/** Frames and pictures that are a few written words. */
export const captions: Record<string, string> = {
  beastLevelUp_success: '升级成功',
};
