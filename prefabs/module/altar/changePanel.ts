/*
 * Builds a modal offering four themes in two rows, each a button that reports its type number to
 * one shared handler.
 */
import { prefab } from '~/engine';
import altarChangeTitle from '~/legion/altar/altarChangeTitle';
import { button, label, modal, row } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * Order matters: theme n takes entry n - 1, so theme(3) shows Lang[100605].
 */
const captions = [Lang[100603], Lang[100604], Lang[100605], Lang[100606]];
/**
 * Types run from 1 to 4; anything else yields an undefined caption, which the `!` hides from the
 * compiler.
 */
const theme = (type: number) =>
  button<altarChangeTitle>('buttons[]', captions[type - 1]!, 'btnSelect', { arg: type, w: 200 });

export default prefab(
  altarChangeTitle,
  modal(
    Lang[100607],
    { w: 500, gap: 20 },
    label('', '每月可更换一次，奖励随主题变化', { size: 20, align: 'center' }),
    row({ justify: 'between' }, theme(1), theme(2)),
    row({ justify: 'between' }, theme(3), theme(4)),
  ),
);
