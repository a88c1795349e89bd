import ItemXmlId from '~/data/ItemXmlId';
import Lang from '~/words/Lang';
import LegionNaming from './LegionNaming';

/** Names a new legion and chooses its colour. */
export default class LegionCreatePanel extends LegionNaming {
  protected readonly config = ItemXmlId.LEGIONCTRATE;
  protected readonly says = Lang[101688];
}
