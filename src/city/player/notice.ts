import platformHelper, { type Notice } from '~/channels/platformHelper';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

/** Shows the notice board, or that there is nothing on it. */
export function showNotice(): void {
  platformHelper.getNotice(
    ({ ret, data }: Notice) => uicreator.showGameNotice((ret === 0 && data?.content) || Lang[100143]),
    () => uicreator.showToast(Lang[100004]),
  );
}
