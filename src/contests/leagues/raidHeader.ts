/*
 * Builds two layout pieces for the raid panel: an inset header with its facts and turns, and a row
 * of sign buttons that puts the caller's extra pieces before its own four. Both are written
 * against RaidPanel and cast to the caller's panel type, so a subclass can place them in its own
 * tree. RaidPanel is imported as a type only, so nothing here loads the panel at run time.
 */
import type { Tree } from '~/engine';
import { column, dot, flow, iconButton, label, row, skin } from '~/ui/kit';
import { signButton } from '~/ui/kit/signButton';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';
import { turnsLine } from '../TurnsLine';
import type RaidPanel from './RaidPanel';

/**
 * One line of the header: a fixed caption in an unnamed label, then a named label that starts
 * empty, so its text must be set after the tree is built.
 */
const fact = (caption: string, name: 'own' | 'league' | 'plundered') =>
  flow<RaidPanel>(
    { h: 30, gap: 4, justify: 'start', align: 'center' },
    label('', caption, { size: 20 }),
    label(name, '', { size: 20, quality: 5 }),
  );

/** How the raid stands for the player, on both pages of it. */
export const raidHeader = <C extends RaidPanel>(): Tree<C> =>
  skin<RaidPanel>(
    'panelInset',
    { h: 198, pad: [10, 16], gap: 4 },
    timeLine('time', Lang[100360], { size: 22 }),
    fact(Lang[104231], 'own'),
    fact(Lang[104232], 'league'),
    fact(Lang[104233], 'plundered'),
    turnsLine('turns', 'bugBtn', { after: Lang[104172], w: 560 }),
    iconButton('', 'ui:btnHelp', 'showRules', { at: { right: 14, top: 12 } }),
  ) as Tree<C>;

/** The ways to rewards, leagues and enemies. */
export const raidSigns = <C extends RaidPanel>(...more: Tree<C>[]): Tree<C> =>
  row<C>(
    { h: 100, justify: 'center', gap: 8 },
    ...more,
    column<RaidPanel>({}, signButton('gift', '积分奖励', 'showScoreRewards', {}, dot('scoreDot'))) as Tree<C>,
    column<RaidPanel>({}, signButton('ranking', '排名奖励', 'showRankRewards')) as Tree<C>,
    column<RaidPanel>({}, signButton('flag', '联盟列表', 'showLeagues')) as Tree<C>,
    column<RaidPanel>({}, signButton('fight', '仇人', 'showEnemies', {}, dot('enemyDot'))) as Tree<C>,
  );
