import ItemXmlId from '~/data/ItemXmlId';
import legionData from '~/data/stores/legionData';
import Lang from '~/words/Lang';
import LegionNaming from './LegionNaming';

/** Gives the own legion another name and another sign; its colour stays. */
export default class LegionReNamePanel extends LegionNaming {
  protected readonly config = ItemXmlId.LEGIONRENAME;
  protected readonly says = Lang[101737];
  icon = legionData.corpsVo.icon;
  protected sign = legionData.corpsVo.iconTitle;
}
