import { prefab } from '~/engine';
import { confirm, rich } from '~/ui/kit';
import Lang from '~/ui/Lang';
import ImperialCityRefreshAtkPanel from '~/ui/panels/ImperialCityRefreshAtkPanel';

export default prefab(
  ImperialCityRefreshAtkPanel,
  confirm(
    Lang[100983],
    { title: 'titleT', sure: 'sureBtn' },
    rich('text', '', { size: 24, w: 440, align: 'center' }),
  ),
);
