import type { AttrMap, SecretAreaRow } from '~/data/rows';
import type { getSecretAreaInfoBack } from '~/net/messages.generated';
import type { AttributeRow } from '~/ui/kit/Attributes';
import { format } from '~/words/format';

/** A run through the secret area, as the server tells it. */
export type Run = Partial<getSecretAreaInfoBack>;

/** What a stage asks for, by its number in the tables. */
const conditions = ['敌方全灭', '我方剩余血量高于50%', '在30秒内获胜', '我方阵亡人数不超过2人'];
export const conditionOf = ({ passCondition }: SecretAreaRow): string =>
  conditions[passCondition] ?? conditions[0]!;
export const conditionText = (row: SecretAreaRow): string => format('通关条件：%s', conditionOf(row));

/** What a run's bonuses can strengthen. Both attacks are one line. */
const names: { readonly [attribute: string]: string } = {
  phyAtk: '攻击',
  magDef: '法防',
  phyDef: '物防',
  hpMax: '生命',
  crtRat: '暴击',
  atcRat: '抗暴',
  hitRat: '命中',
  evdRat: '闪避',
};
const attributes = Object.keys(names);
/** Bonuses that have no line of their own. */
const others: { readonly [attribute: string]: string } = { addDmg: '增伤', subDmg: '减伤', rage: '怒气' };
export const BONUSES = attributes.length;

/** The line of a bonus, its name and its share. */
export function bonusOf(prop: AttrMap): { attribute: string; name: string; share: number } {
  const [[key, share] = ['', 0]] = Object.entries(prop);
  const attribute = key === 'magAtk' ? 'phyAtk' : key;
  return { attribute, name: names[attribute] ?? others[attribute] ?? '', share };
}

export const percent = (share: number): string => `${Math.ceil(Number((100 * share).toFixed(6)))}%`;

/** Fills the lines of all attributes; the one that a chosen bonus raises tells what it will be. */
export function showBonuses(rows: readonly AttributeRow[], run: AttrMap = {}, chosen?: AttrMap): void {
  const more = chosen && bonusOf(chosen);
  attributes.forEach((attribute, i) => {
    const now = run[attribute] ?? (attribute === 'phyAtk' ? run.magAtk : 0) ?? 0;
    const next = more?.attribute === attribute ? percent(now + more.share) : undefined;
    rows[i]?.show({ name: `${names[attribute]}：`, value: percent(now) }, next);
  });
}

/** A stage as it stands before the player: with its stars once it is passed. */
export interface Stage {
  row: SecretAreaRow;
  stars?: number;
}

/** The group of stages that a run is in; the next one as soon as all of a group are passed. */
export function stagesOf(
  rows: readonly SecretAreaRow[],
  { curInstanceId = 0, instanceVoList = [] }: Run,
): Stage[] {
  const groupOf = (id: number) => rows.find(({ instanceId }) => instanceId === id)?.group;
  const present = groupOf(curInstanceId || rows[0]?.instanceId || 1);
  const starsOf = (id: number) => instanceVoList.find(({ instanceId }) => instanceId === id)?.curStar;
  const stages = rows
    .filter(({ group }) => group === present)
    .map(row => ({ row, stars: starsOf(row.instanceId) }));
  const next = groupOf(curInstanceId + 1);
  if (!next || !stages.every(({ stars }) => stars !== undefined)) return stages;
  return rows.filter(({ group }) => group === next).map(row => ({ row }));
}
