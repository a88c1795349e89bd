/*
 * Builds one title row with its picture, attributes, time and a right-hand spot for its state.
 */
import designationItem from '~/city/designationItem';
import { prefab } from '~/engine';
import { button, card, column, label, sprite } from '~/ui/kit';
import { stamp } from '~/ui/kit/stamp';
import Lang from '~/words/Lang';

/**
 * Wear, get and the worn stamp all take this corner, so just one of them can be readable at a
 * time.
 */
const RIGHT = { at: { right: 0, top: 0 } };

export default prefab(
  designationItem,
  column(
    { w: 580, h: 140 },
    card(
      { h: 128 },
      sprite('picture', '', { w: 180, h: 56 }),
      column(
        { grow: 1, gap: 8 },
        label('attrT', ' ', { size: 22, quality: 2 }),
        label('timeT', ' ', { size: 20 }),
      ),
      column(
        { w: 132, h: 60 },
        button('@wearBtn', Lang[105101], 'wear', RIGHT),
        button('@getBtn', Lang[100617], 'get', { look: 'Blue', ...RIGHT }),
        stamp('佩戴中', { name: 'worn', ...RIGHT }),
      ),
    ),
  ),
);
