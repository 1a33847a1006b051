import type { Id } from './ConfigTables';
import { ShopLookups } from './ShopLookups';

type Column = 'zh' | 'zh_tw' | 'us';

/** Texts of the screens, error texts, and single settings. */
export class TextLookups extends ShopLookups {
  /** Column that `getLanguage` reads. */
  #language: Column = 'zh';

  readonly generalCfg = this.field('cfg_general', 'value');
  readonly generalCfgItem = this.byId('cfg_general');
  readonly getTxt = this.field('cfg_texts', 'txt');
  readonly getChatSystemTxt = this.byId('cfg_syschar');
  readonly getAlLMaskTxt = this.all('cfg_maskword');
  private readonly text = this.byId('cfg_language');
  private readonly error = this.field('cfg_error', 'errorMsg');

  set language(column: Column) {
    this.#language = column;
  }

  /** A text by its `Language` id; the id in digits when there is none. */
  getLanguage(id: number): string {
    const text = this.text(id)?.[this.#language];
    if (text === undefined) this.reportMissing(`cfg_language ${id} 不存在`);
    return text ?? String(id);
  }

  /** What the player reads when the server answers with a result code. */
  errorCodeTips(code?: Id): string {
    return this.error(code) || '未知错误！';
  }

  /** Animation of a fighter that enters a fight. */
  getFightBornAnimName(): string | undefined {
    return this.generalCfgItem(25)?.remark;
  }

  /** Banned words, separated by ",". */
  getMaskWord(): string {
    return this.getAlLMaskTxt().get('1')?.remark ?? '';
  }
}
