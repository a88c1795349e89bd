import { prefab } from '~/engine';
import ImperialCityFightDailyItem from '~/siege/ImperialCityFightDailyItem';
import { column, rich } from '~/ui/kit';

export default prefab(ImperialCityFightDailyItem, column({ w: 564 }, rich('richText', '', { size: 20 })));
