import modelData from '~/data/modelData';
import type { VipRow } from '~/data/rows';
import commonUtil from '~/ui/tools/commonUtil';

/** A text with the level's own number in place of the column named in braces. */
export const privilegeText = (text: string, row: Partial<VipRow>): string =>
  text.replace(/\{(\w+)\}/, (_, column: string) =>
    column === 'rexp' ? String(commonUtil.moneyTransfer(row.rexp ?? 0)) : String(row[column] ?? 0),
  );

/** What a VIP level brings, line by line. */
export const privilegesOf = (row: VipRow): string[] =>
  row.languageId
    .split('|')
    .flatMap(id => privilegeText(modelData.getLanguageByKey(id)?.value ?? '', row) || []);
