import { General } from '#src/Const/General';
import { Language } from '#src/Const/Language';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';

/** Whoever has no room left is told to tidy up first. */
export function isBagFull(text: number = Language.COM_OVER_BAG): boolean {
  const isFull = (m.bag_m.getAllBagGoodsId()?.length ?? 0) >= (m.st.generalCfg(General.bag) ?? 0);
  if (isFull) refuse(m.st.getLanguage(text));
  return isFull;
}
