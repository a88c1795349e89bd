import platformHelper, { type Notice } from '~/channels/platformHelper';
import Lang from '~/ui/Lang';
import uicreator from '~/ui/uicreator';

/** Shows the notice board, or that there is nothing on it. */
export function showNotice(): void {
  platformHelper.getNotice(
    ({ ret, data }: Notice) => uicreator.showGameNotice((ret === 0 && data?.content) || Lang[100143]),
    () => uicreator.showToast(Lang[100004]),
  );
}
