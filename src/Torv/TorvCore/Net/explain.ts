import { Language } from '#src/Const/Language';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { format } from '../utils/format';
import type { Answer } from './ask';
import { resultParams } from './resultCode';

/** Tells the player why a request was refused, or that the server kept silent; a success needs no words. */
export function explain({ ok, code, timedOut, data }: Answer<unknown>): void {
  if (ok) return;
  const text = timedOut ? m.st.getLanguage(Language.COM_OVER_TIME) : m.st.errorCodeTips(code);
  refuse(format(text, ...resultParams(data)));
}
