import FocussingUI from '~/city/FocussingUI';
import { HoleLayer, prefab, tree } from '~/engine';
import { column, tapArea } from '~/ui/kit';

const EVERYWHERE = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

/** The light on the way to the first battle. */
export default prefab(
  FocussingUI,
  column(
    {},
    tree('mask', { ...EVERYWHERE }, [{ type: HoleLayer }]),
    tapArea('', 'showDialogueUI', { ...EVERYWHERE, silent: true }),
  ),
);
