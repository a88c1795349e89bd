/*
 * Builds the full-screen display of a contract: a backdrop named `closeBtn`, the hero picture with
 * a ribbon across it and a hint below.
 */
import { prefab } from '~/engine';
import HeroContractShow from '~/heroes/HeroContractShow';
import { backdrop, column, label, skin, sprite } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * Both badges take the same place, so just one can be read at a time. It is centred: 60 on the
 * left, 240 of ribbon and 60 left of the picture's 360.
 */
const badge = (name: 'iconWin' | 'iconUp', text: string) =>
  skin<HeroContractShow>(
    'ribbon',
    { name, at: { left: 60, bottom: 20 }, w: 240, h: 76, justify: 'center', align: 'center' },
    label('', text, { size: 30, font: 'title', align: 'center' }),
  );

export default prefab(
  HeroContractShow,
  column(
    { justify: 'center', align: 'center' },
    backdrop('closeBtn'),
    column(
      { w: 360, h: 460 },
      sprite('heroPicture', '', { w: 360, h: 460 }),
      badge('iconWin', '获得契约'),
      badge('iconUp', '契约提升'),
    ),
    label('', Lang[101545], { size: 20, align: 'center' }),
  ),
);
