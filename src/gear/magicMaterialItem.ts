import GoldItem from '~/ui/items/GoldItem';

/** A piece of material that jumps out and falls, as coins do. */
export default class magicMaterialItem extends GoldItem {}
