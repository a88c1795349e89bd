/*
 * Builds a tall modal with a list of heroes, one heroLine per row, and a notice to stand in when
 * the list is empty.
 */
import { prefab } from '~/engine';
import AssistantPanel from '~/support/AssistantPanel';
import { list, modal } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import Lang from '~/words/Lang';

export default prefab(
  AssistantPanel,
  modal(
    Lang[100658],
    { w: 608, h: 820, pad: [56, 24, 24, 24] },
    list('list', 'module/assistant/heroLine'),
    nothing('empty', Lang[100684], { icon: 'sign/hero' }),
  ),
);
