/*
 * Builds a small notice with one line of text and a button that calls `onClose`.
 */
import JumpCopyAward from '~/campaign/JumpCopyAward';
import { prefab } from '~/engine';
import { button, label } from '~/ui/kit';
import { notice } from '~/ui/kit/notices';
import Lang from '~/words/Lang';

export default prefab(
  JumpCopyAward,
  notice(
    {},
    label('', Lang[105146], { size: 30, quality: 5, align: 'center' }),
    button('', Lang[104295], 'onClose', { w: 200 }),
  ),
);
