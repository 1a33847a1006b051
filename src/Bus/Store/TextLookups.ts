import { General } from '#src/Const/General';
import type { ConfigTables, Id } from './ConfigTables';

/** Texts of the screens, error texts, and single settings. */
export function textLookups(tables: ConfigTables) {
  const textOf = tables.byId('cfg_language');
  const error = tables.field('cfg_error', 'errorMsg');
  const texts = {
    generalCfg: tables.field('cfg_general', 'value'),
    generalCfgItem: tables.byId('cfg_general'),
    getTxt: tables.field('cfg_texts', 'txt'),
    getChatSystemTxt: tables.byId('cfg_syschar'),
    getAlLMaskTxt: tables.all('cfg_maskword'),

    /** A text by its `Language` id; the id in digits when there is none. */
    getLanguage(id: number): string {
      const text = textOf(id)?.[tables.language];
      if (text === undefined) tables.reportMissing(`cfg_language ${id} 不存在`);
      return text ?? String(id);
    },

    /** What the player reads when the server answers with a result code. */
    errorCodeTips(code?: Id): string {
      return error(code) || '未知错误！';
    },

    /** Animation of a fighter that enters a fight. */
    getFightBornAnimName(): string | undefined {
      return texts.generalCfgItem(General.enteringClip)?.remark;
    },

    /** Banned words, separated by ",". */
    getMaskWord(): string {
      return texts.getAlLMaskTxt().get('1')?.remark ?? '';
    },
  };
  return texts;
}
