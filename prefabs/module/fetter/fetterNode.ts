import { prefab } from '~/engine';
import FetterItem from '~/heroes/FetterItem';
import { flow, label } from '~/ui/kit';
import Lang from '~/ui/Lang';

export default prefab(
  FetterItem,
  flow(
    { gap: 2, h: 40 },
    label('owner', '', { quality: 5, outline: 3 }),
    label('', Lang[101168], { outline: 3 }),
    label('bond', '', { quality: 3, outline: 3 }),
    label('', Lang[101169], { quality: 2, outline: 3 }),
  ),
);
