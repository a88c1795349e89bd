/*
 * Lays out a full-screen conversation for `PlotDialogue`. A dark tap area covers the screen and
 * sends taps to `skipAnimation`; above it a centred column holds one bar per entry of `talks`, in
 * the order of that list, and then the button that calls `closeDialogueUI`. The bars repeat the
 * same `[]` names, so they differ by position and not by name.
 */
import PlotDialogue from '~/campaign/story/PlotDialogue';
import { written } from '~/campaign/story/parts';
import { type Talk, talks } from '~/campaign/story/talk';
import { prefab, type Tree } from '~/engine';
import { button, column, label, skin, sprite, tapArea } from '~/ui/kit';

const EVERYWHERE = { at: { left: 0, right: 0, top: 0, bottom: 0 } };
/**
 * Shared by both texts of a bar, which keeps them starting at one spot: 236 clears the bust on the
 * left, 62 clears the name at 16.
 */
const TEXT = { size: 26, at: { left: 236, top: 62 } };

/** One speaker; what is said before the battle and after it lies on one another. */
const bar = ({ who, name, before, after }: Talk): Tree<PlotDialogue> =>
  column(
    { name: 'dialogue_bar[]', w: 640, h: 168 },
    skin('panel', { at: { left: -12, right: -12, top: 0, bottom: 0 } }),
    sprite('', `plot/bust_${who}`, { at: { left: 0, bottom: 5 } }),
    label('', name, { size: 26, quality: 5, outline: 3, at: { left: 236, top: 16 } }),
    written('before[]', before, TEXT),
    written('after[]', after, TEXT),
  );

/** The heroes talk to one another. */
export default prefab(
  PlotDialogue,
  column(
    {},
    tapArea(
      'dialogue_panel',
      'skipAnimation',
      { ...EVERYWHERE, silent: true, harmless: true },
      skin('dark', { ...EVERYWHERE, opacity: 150 }),
    ),
    column(
      { ...EVERYWHERE, justify: 'center', gap: 72, pad: [60, 0, 0, 0] },
      ...talks.map(bar),
      column(
        { h: 72, align: 'center' },
        button('skipBtn', '', 'closeDialogueUI', { caption: 'fightT', w: 240, h: 68, size: 30 }),
      ),
    ),
  ),
);
