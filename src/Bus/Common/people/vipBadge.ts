import type { Image } from '#engine';
import { UE } from '#src/Const/UE';

const middle = { x: 42, y: 17 };

/** Shows the badge that a VIP grade has in the chat; those of high grades shine. */
export function showVipBadge(image: Image, grade: number): void {
  const badge = (grade > 0 && m.st.getVipLVData(grade)?.talking) || '';
  image.skin = badge;
  image.visible = badge !== '';
  m.ueMgr.hide(UE.UE_VIP_LABEL_RED, image);
  if (badge.includes('3')) m.ueMgr.show(UE.UE_VIP_LABEL_RED, image, middle);
  if (badge.includes('4')) m.ueMgr.show(UE.UE_VIP_LABEL_YELLOW, image, middle);
}
