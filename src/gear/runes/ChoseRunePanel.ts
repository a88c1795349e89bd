import type RuneVo from '~/data/vo/RuneVo';
import MaterialChooser from '~/ui/kit/MaterialChooser';

/** Chooses the runes that another one takes for its next grade. */
export default class ChoseRunePanel extends MaterialChooser<RuneVo> {}
