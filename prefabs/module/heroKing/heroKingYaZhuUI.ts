/*
 * Builds the betting dialog: time, the bouts that can be bet on, and a closing note.
 */
import HeroKingYaZhuUI from '~/contests/heroKing/HeroKingYaZhuUI';
import { prefab } from '~/engine';
import { column, HIGHEST, label, list, modal } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';

/**
 * The list and its placeholder share the growing column, so the note keeps its place at the bottom
 * whether or not there are bouts.
 */
export default prefab(
  HeroKingYaZhuUI,
  modal(
    Lang[105218]!,
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    timeLine('time', '', { centred: true }),
    column(
      { grow: 1 },
      list('bouts', 'module/heroKing/heroKingYaZhuItem'),
      nothing('empty', '决赛对阵确定后可以押注', { icon: 'sign/trophy' }),
    ),
    label('', Lang[105219]!, { size: 18, h: 26, self: 'center', align: 'center' }),
  ),
);
