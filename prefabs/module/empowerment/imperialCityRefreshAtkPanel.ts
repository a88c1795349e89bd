/*
 * Shows a confirmation with a rich text body, and names the title and confirm button for the
 * component's use.
 */
import { prefab } from '~/engine';
import { confirm, rich } from '~/ui/kit';
import ImperialCityRefreshAtkPanel from '~/ui/panels/ImperialCityRefreshAtkPanel';
import Lang from '~/words/Lang';

export default prefab(
  ImperialCityRefreshAtkPanel,
  confirm(
    Lang[100983],
    { title: 'titleT', sure: 'sureBtn' },
    rich('text', '', { size: 24, w: 440, align: 'center' }),
  ),
);
