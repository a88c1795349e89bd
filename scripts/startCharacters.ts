import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import Lang from '../src/ui/Lang';

const root = fileURLToPath(new URL('..', import.meta.url));
/** What can speak before the whole fonts are there; the city waits for them. */
const FIRST = [
  'src/boot',
  'src/login',
  'src/net',
  'prefabs/scene/game.ts',
  'prefabs/scene/login.ts',
  'prefabs/module/loginServer',
  'prefabs/module/selectSer',
  'prefabs/module/mail/emailTip.ts',
  'prefabs/panel/confirmLayer.ts',
  'prefabs/panel/waitIndicator.ts',
];
/** Beside these and all of ASCII stand the words of errors, waiting and signing in that servers send. */
const ALWAYS = '·…—“”‘’（）《》【】、。，：；？！％￥账号密码服务器维护公告登录进入游戏失败成功请稍候重试区';

function sources(folder: string): string[] {
  if (folder.endsWith('.ts')) return [readFileSync(join(root, folder), 'utf8')];
  const entries = readdirSync(join(root, folder), { recursive: true, withFileTypes: true });
  return entries
    .filter(entry => entry.isFile() && /(?<!\.test)\.ts$/.test(entry.name))
    .map(entry => readFileSync(join(entry.parentPath, entry.name), 'utf8'));
}

/** The characters that the first scenes show: those in their sources and in the texts that these name. */
export function startCharacters(): string {
  const texts = Lang as Record<string, string>;
  const all = FIRST.flatMap(sources).join('\n');
  const named = [...all.matchAll(/\b1\d{5}\b/g)].map(([id]) => texts[id] ?? '');
  const ascii = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i));
  const needed = new Set([...ascii, ...ALWAYS, ...all, ...named.join('')]);
  return [...needed]
    .filter(c => c >= ' ')
    .sort()
    .join('');
}
