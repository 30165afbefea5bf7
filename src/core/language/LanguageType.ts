import {hostData} from '../host/hostData';
import {LanguageTxt} from './LanguageTxt';

/** Not yet known until the first question, which a screen may ask before the root has mounted. */
let isUyghur: boolean | undefined;

/** Shows the screens, which are written in Chinese, in the language that the user chose in the host app. */
export const LanguageType = {
  init() {
    isUyghur = hostData.getStringExtra('kovo_language') === '_wy';
  },

  checkInit() {
    if (isUyghur === undefined) {
      LanguageType.init();
    }
  },

  /** Only whole fixed texts are translated: one with an amount or a name in it comes back as it is. */
  getTxt(text: string): string {
    return (LanguageType.isLanguageWY() && LanguageTxt[text]) || text;
  },

  isLanguageWY(): boolean {
    LanguageType.checkInit();
    return isUyghur === true;
  },

  /** Asks a web page for its Uyghur version. Further query fields follow "&", or "?" when this is empty. */
  getWebUl(): string {
    return LanguageType.isLanguageWY() ? '?lang=ul' : '';
  },
};
