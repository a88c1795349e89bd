/*
 * Lays out the chapter dialog: a map with five stages, the boss rewards, and a row of 72 for the
 * way on. The challenge button, its grey twin and the cleared stamp lie on the same spot there.
 * The last two start hidden, so whoever shows one of them must hide the others.
 */
import FightPanel from '~/battle/FightPanel';
import type FightPanelItem from '~/battle/FightPanelItem';
import { prefab } from '~/engine';
import { button, clip, column, iconButton, label, modal, row, skin, sprite, tapArea, use } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';
import fightPanelItem from './fightPanelItem';

/**
 * The window on the map. The picture is 600 wide and starts at -28, -420, so the clip shows 28 to
 * 572 across, which is its middle, and 420 to 740 down.
 */
const MAP = { w: 544, h: 320 };
/** The stages wind up the road. */
const places = [
  [8, 190],
  [112, 110],
  [222, 176],
  [330, 86],
  [438, 28],
] as const;
/**
 * Stages follow the order of places, from the lower left to the upper right. An item is 84 by 110,
 * so the last ends at 438 + 84 = 522 across and the first at 190 + 110 = 300 down, both inside
 * MAP.
 */
const stages = places.map(([left, top]) =>
  use<FightPanel, FightPanelItem>('cassNode[]', () => fightPanelItem, { at: { left, top } }),
);

export default prefab(
  FightPanel,
  modal(
    '',
    { w: 600, h: 730, title: 'topicT', close: 'close', gap: 14 },
    column(
      MAP,
      clip(
        { at: { left: 0, top: 0 }, ...MAP },
        sprite('bg', '', { w: 600, h: 1166, at: { left: -28, top: -420 } }),
      ),
      skin('selected', { at: { left: -6, right: -6, top: -6, bottom: -6 } }),
      stages,
      sprite('@fightAni', 'icon/flag', { w: 52, h: 52, at: { left: 0, top: 0 } }),
      row(
        { name: 'jumpCopy_btn', at: { left: 10, top: 10 } },
        iconButton('', 'plate/spirit', 'btn_jumpBtn', { w: 64, h: 64 }),
      ),
    ),
    skin(
      'panelInset',
      { pad: [12, 16], gap: 8, align: 'center' },
      label('', '首领奖励', { size: 22, quality: 5 }),
      rewardStrip('rewards', { size: 88, named: true, side: 'center', w: 500 }),
    ),
    column(
      { h: 72, w: 240, self: 'center' },
      button('challenge_btn', Lang[101897], 'touchEvent', {
        arg: 1,
        at: { left: 0, right: 0, top: 4 },
      }),
      tapArea(
        '@noChallenge',
        'noChallengeMethod',
        { at: { left: 0, right: 0, top: 4 }, h: 60, hidden: true },
        skin(
          'btnGrey',
          { at: { left: 0, right: 0, top: 0 }, h: 60, justify: 'center', align: 'center' },
          label('', Lang[101897], { size: 26, outline: 4, align: 'center', apart: true }),
        ),
      ),
      tapArea(
        '@max',
        'maxMethod',
        { at: { left: 0, right: 0, top: 4 }, h: 60, hidden: true, justify: 'center', align: 'center' },
        skin(
          'stampDone',
          { w: 150, h: 60, justify: 'center', align: 'center' },
          label('', '已通关', { size: 24, quality: 2, align: 'center' }),
        ),
      ),
    ),
    label('tipT', '', { size: 20, align: 'center', self: 'center' }),
  ),
);
