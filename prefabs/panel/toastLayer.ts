/*
 * Builds the plain toast: one centred line of text, which ToastLayer fills in.
 */
import { prefab } from '~/engine';
import { label, skin } from '~/ui/kit';
import ToastLayer from '~/ui/notices/ToastLayer';

export default prefab(
  ToastLayer,
  skin(
    'toast',
    { w: 320, h: 56, justify: 'center', align: 'center' },
    label('label', '', { size: 24, align: 'center' }),
  ),
);
