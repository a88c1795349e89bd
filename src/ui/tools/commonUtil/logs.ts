import modelData from '~/data/modelData';
import { stores } from '~/data/stores';
import { escapeMarkup } from '~/engine';
import ColorType from '~/ui/uiUtils/ColorType';

/** A parameter in its kind's colour; without the chat's store as plain text. */
const parameter = (text: string): string =>
  String(stores.chatData?.checkOneMsg?.(text, true) ?? escapeMarkup(text.slice(text.indexOf('|') + 1)));

/** A line of the game's log as rich text: pieces of the template with the log's parameters between them. */
export function returnMsg(log: { cid: number; param?: string } | undefined): string {
  const pieces = (log && modelData.getGameLogs(log.cid)?.value) ?? [];
  const parameters = (log?.param ?? '').split('&');
  return pieces
    .map((piece, at) => {
      const before = at ? parameter(parameters[at - 1] ?? '') : '';
      return `${before}<color=${ColorType.RICH_TAVRIN_YELLOW}> ${piece} </c>`;
    })
    .join('');
}
