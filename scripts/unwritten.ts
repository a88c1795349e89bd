import type { Plugin } from 'vite';

const MARK = '\0unwritten:';

/** While developing, a module that is imported but not written yet is an empty class, said on the console. */
export function unwritten(): Plugin {
  return {
    name: 'unwritten',
    apply: 'serve',
    enforce: 'pre',
    async resolveId(source, importer) {
      if (!importer || !/^(\.|~)/.test(source) || source.includes('node_modules')) return null;
      const found = await this.resolve(source, importer, { skipSelf: true });
      return found ?? MARK + source;
    },
    load(id) {
      if (!id.startsWith(MARK)) return null;
      const name = JSON.stringify(id.slice(MARK.length));
      return `console.warn('not written yet: ' + ${name}); export default class {}`;
    },
  };
}
