/*
 * Builds a toast with an icon and a text, followed by up to two digit pictures for a critical hit.
 * The digits sit in critNode, which starts hidden, so ToastItemLayer can show them together.
 */
import { prefab } from '~/engine';
import { flow, label, skin, sprite } from '~/ui/kit';
import ToastItemLayer from '~/ui/notices/ToastItemLayer';

/**
 * One size for both digits, so they line up whatever picture is set.
 */
const DIGIT = { w: 30, h: 42 };

export default prefab(
  ToastItemLayer,
  skin(
    'toast',
    { w: 360, h: 60, justify: 'center', align: 'center' },
    flow(
      { gap: 10, align: 'center' },
      sprite('icon', '', { w: 44, h: 44 }),
      label('label', '', { size: 22 }),
      flow(
        { name: 'critNode', hidden: true },
        sprite('critCount', '', DIGIT),
        sprite('critCount2', '', DIGIT),
      ),
    ),
  ),
);
