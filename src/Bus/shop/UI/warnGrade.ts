import { Language } from '#src/Const/Language';
import { Toast } from '#src/core/utils/Toast';

/** Tells which VIP grade opens what the player has tried. */
export function warnGrade(grade: number): void {
  const [before, after] = [Language.SHOP_VIP_NEED_1, Language.SHOP_VIP_NEED_2].map((id) =>
    m.st.getLanguage(id),
  );
  Toast.showWarn(`${before}${grade}${after}`);
}
