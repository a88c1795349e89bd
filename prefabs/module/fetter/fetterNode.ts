/*
 * A single toast line made of four labels in a row, the owner and bond filled in and fixed words
 * after each, so the sentence closes up around names of different length.
 */
import { prefab } from '~/engine';
import FetterItem from '~/heroes/FetterItem';
import { flow, label, skin } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  FetterItem,
  skin(
    'toast',
    { w: 560, h: 40, justify: 'center', align: 'center' },
    flow(
      { gap: 2 },
      label('owner', '', { quality: 5 }),
      label('', Lang[101168]),
      label('bond', '', { quality: 3 }),
      label('', Lang[101169], { quality: 2 }),
    ),
  ),
);
