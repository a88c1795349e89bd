import modelData from './modelData';

/** Texts that come with the static tables, by key. */
const languageUtil = {
  /** "Key:" and the key for a text that the table lacks. */
  getLanguage(key: string | number): string {
    return modelData.getLanguageByKey(key)?.value ?? `Key:${key}`;
  },
  getDynamicLanguage(key: string | number, values: readonly (string | number)[]): string {
    return this.getDynamicTextByStr(this.getLanguage(key), values);
  },
  /** Puts the values in the places of {0}, {1} …, the first of each. */
  getDynamicTextByStr(text: string, values: readonly (string | number)[]): string {
    return values.reduce<string>((filled, value, i) => filled.replace(`{${i}}`, () => String(value)), text);
  },
};
export default languageUtil;
