import { type AttrLine, attrLines } from '~/data/attr/lines';
import { exact, percent } from '~/data/attr/numbers';
import { getDeedAttr } from '~/data/attr/teamSources';
import type { AttrMap } from '~/data/rows';
import { rateLabels } from '~/data/vo/attributeLabels';
import type HeroContractVo from '~/data/vo/HeroContractVo';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

const EVERYTHING = 'allAttr';

/** What one contract gives by itself. */
export function contractGives(contract: HeroContractVo): AttrMap {
  const { addPulEffectMap: _, ...given } = getDeedAttr([contract]);
  return given;
}

/** The same as names and values; a share of everything stands for all of them. */
export function contractLines(contract: HeroContractVo): AttrLine[] {
  const given = contractGives(contract);
  const all = given[EVERYTHING];
  if (all) return attrLines({ [EVERYTHING]: all });
  return attrLines(
    Object.fromEntries(Object.entries(given).filter(([, value]) => Number(value) > 0)) as AttrMap,
  );
}

/** The one line that a card has room for. */
export function cardLine(given: AttrMap): string {
  const { magDef, phyDef, allAttr } = given;
  if (magDef && phyDef) return format(Lang[101523], exact(magDef));
  if (allAttr) return `${rateLabels().dic[EVERYTHING]}+${percent(allAttr)}%`;
  const [line] = attrLines(given).filter(({ value }) => Number.parseFloat(String(value)) > 0);
  return line ? `${line.name}+${line.value}` : `${Lang[101301]}0%`;
}
