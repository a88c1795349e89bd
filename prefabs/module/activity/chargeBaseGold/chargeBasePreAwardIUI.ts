/*
 * A window with six reward strips under one another, reached by chargeBasePreAwardUI as lines[].
 */
import { prefab } from '~/engine';
import chargeBasePreAwardUI from '~/events/packs/chargeBasePreAwardUI';
import { modal } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/**
 * A function, because each of the six places needs a strip of its own.
 */
const line = () => rewardStrip<chargeBasePreAwardUI>('lines[]', { size: 88, named: true });

export default prefab(
  chargeBasePreAwardUI,
  modal(Lang[100241], { w: 568 }, line(), line(), line(), line(), line(), line()),
);
