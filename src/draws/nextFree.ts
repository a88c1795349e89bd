import timeUtil from '~/data/timeUtil';
import type { Component, Label } from '~/engine';
import { countDown } from '~/ui/kit/countDown';

/** Tells the time until the next free draw, which the server's midnight brings. Answers what stops it. */
export const tellNextFree = (owner: Component, label: Label): (() => void) =>
  countDown(owner, timeUtil.getZoreTime(1), left => {
    label.string = `${timeUtil.second2Str(left, true)}后免费`;
  });
