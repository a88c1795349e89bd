/*
 * Lays hidden news over a dark backdrop, with the fox as a separate part above. The news has a
 * heading, a name, the hero before the wings and three lines of text. Its button and the rest
 * label share one place.
 */
import { prefab } from '~/engine';
import MoneyWingsFox from '~/events/wings/MoneyWingsFox';
import MoneyWingsGetOrAwakeUI from '~/events/wings/MoneyWingsGetOrAwakeUI';
import { backdrop, button, column, figure, label, sprite, title, use } from '~/ui/kit';

const full = { at: { left: 0, right: 0, top: 0, bottom: 0 } } as const;

/**
 * Used just here, so it isn't exported. The box of 2 by 2 is little more than a point to stand the
 * figure on.
 */
const fox = prefab(MoneyWingsFox, column({ w: 2, h: 2 }, figure('fox', 'fight/spine/201', { scale: 1.6 })));
const line = () => label<MoneyWingsGetOrAwakeUI>('lines[]', '', { size: 26, align: 'center', w: 560, h: 36 });

export default prefab(
  MoneyWingsGetOrAwakeUI,
  column(
    { justify: 'center', align: 'center' },
    backdrop('', 215),
    column(
      { name: 'news', hidden: true, ...full, justify: 'center', align: 'center', gap: 12 },
      title('heading', '', { size: 40, w: 600, align: 'center' }),
      label('who', '', { size: 28, align: 'center', quality: 5, w: 560, h: 38 }),
      column(
        { w: 420, h: 340 },
        sprite('', 'wings/pair', { at: { left: 0, top: 20 } }),
        column({ name: 'hero', at: { left: 210, top: 300 }, w: 2, h: 2 }),
      ),
      line(),
      line(),
      line(),
      column(
        { w: 400, h: 64, align: 'center' },
        button('@sure', '确 定', 'onClose', { w: 200 }),
        label('rest', '', { size: 22, align: 'center', at: { left: 0, right: 0, top: 16 } }),
      ),
    ),
    use('fox', () => fox),
  ),
);
