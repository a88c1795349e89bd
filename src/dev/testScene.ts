import TestHub from '~/dev/TestHub';
import { prefab } from '~/engine';
import { column, skin } from '~/ui/kit';

/** An empty city for looking at panels one by one. */
export default prefab(
  TestHub,
  column({}, skin('dark', { at: { left: 0, right: 0, top: 0, bottom: 0 }, opacity: 40 })),
);
