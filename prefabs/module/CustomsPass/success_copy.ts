/*
 * Builds the body of a won battle: squad, health, progress through a chapter, rewards and the line
 * to go on. The chapter's bar is 436 long in a line of 480, so it runs from 22 to 458, the centres
 * of the first and last stage. The effect waits at 240, 26, the centre of the third.
 */
import { goOnLine } from '~/battle/result/bodyParts';
import succCopyUI from '~/campaign/succCopyUI';
import { prefab } from '~/engine';
import { bar, column, figure, flow, label, row, skin, use } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';
import earningsItem from './earningsItem';

/**
 * The tick covers the number once shown: 36 in a circle of 44 leaves 4 on each side. Calls run
 * from 1 to 5, so the ticks stand in passed[] in stage order, stage 1 first. Keep that order when
 * adding one.
 */
const stage = (n: number) =>
  skin<succCopyUI>(
    'rankN',
    { w: 44, h: 44, justify: 'center', align: 'center' },
    label('', String(n), { size: 22, align: 'center' }),
    skin('checkOn', { name: 'passed[]', hidden: true, at: { left: 4, top: 4 }, w: 36, h: 36 }),
  );

/** What stands below the banner of a won battle. It closes up round what a type of battle doesn't show. */
export default prefab(
  succCopyUI,
  flow(
    { dir: 'column', gap: 14, align: 'center' },
    column({ name: 'squad', w: 580, h: 112 }),
    flow(
      { name: 'health', gap: 10, h: 28 },
      label('', '总生命', { size: 20, quality: 5 }),
      label('healthT', '', { size: 20 }),
      bar('healthBar', 'Green', { w: 190, h: 20 }),
      label('', '剩余', { size: 20, quality: 5 }),
      label('percentT', '', { size: 20, quality: 2 }),
    ),
    label('@mineT', Lang[101912], { size: 24, quality: 5, align: 'center', hidden: true }),
    column(
      { name: 'chapterLine', w: 480, h: 52, justify: 'center', hidden: true },
      bar('progress', 'Gold', { w: 436, h: 16, self: 'center' }),
      row(
        { at: { left: 0, right: 0, top: 4 }, justify: 'between' },
        stage(1),
        stage(2),
        stage(3),
        stage(4),
        stage(5),
      ),
      figure('breakEffect', 'vfx/effect_zhandoushengli/tx_jiesuanjipo', {
        at: { left: 240, top: 26 },
        hidden: true,
      }),
    ),
    flow(
      { h: 144, gap: 10, align: 'start' },
      rewardStrip('rewards', { size: 104, named: true, side: 'center', w: 460 }),
      use('earnings', () => earningsItem),
    ),
    goOnLine('time'),
  ),
);
