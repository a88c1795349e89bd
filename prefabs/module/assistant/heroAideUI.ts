/*
 * Builds the modal with the aide sites side by side, two lines of explanation and a button for the
 * bonus summary.
 */
import { prefab } from '~/engine';
import HeroAideUI from '~/support/HeroAideUI';
import { button, column, label, list, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * Two 288-wide sites fill the inner width exactly: 620 - 2 * 22 = 576.
 */
export default prefab(
  HeroAideUI,
  modal(
    Lang[100674],
    { w: 620, pad: [56, 22, 24, 22] },
    list('sites', 'module/assistant/heroAideItem', { upTo: 2 }),
    column({ gap: 4 }, label('', Lang[100687], { size: 20 }), label('', Lang[100688], { size: 20 })),
    button('', Lang[100685], 'showBonus', { look: 'Blue', self: 'center', w: 180 }),
  ),
);
