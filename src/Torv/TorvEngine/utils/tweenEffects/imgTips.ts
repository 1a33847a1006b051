import { backOut, Image, type Node, set, tween } from '#engine';
import { LayerType } from '#src/Const/LayerType';
import type { IPoolObj } from '../../ObjPool/LPoolMgr';

/** One floating picture, from the pool of its path. */
export class imgTips implements IPoolObj {
  private readonly img = new Image();

  constructor(url: string) {
    this.img.skin = url;
  }

  onGet(x: number, y: number): void {
    set(this.img, { x, y });
  }

  onFree(): void {
    this.img.remove();
  }

  onKill(): void {}

  getImg(): Image {
    return this.img;
  }
}

/** Raises a picture by `height` while it appears in `upTime` ms, and fades it in `outTime`. */
export async function showImgDownToUp(
  url: string,
  x: number,
  y: number,
  imgParent?: Node,
  upTime = 800,
  outTime = 500,
  height = 120,
): Promise<void> {
  if (!m.gPoolMgr.hasCreateFunc(url)) m.gPoolMgr.createByFunc(url, () => new imgTips(url));
  const tips = m.gPoolMgr.get<imgTips>(url, x, y);
  if (!tips) return;
  const img = tips.getImg();
  img.alpha = 0;
  if (imgParent) imgParent.addChild(img);
  else m.gLayerMgr.addNodeToLayer(img, LayerType.TipsUILayer);
  await tween.to(img, { y: y - height, alpha: 1 }, upTime, { ease: backOut }).ended;
  await tween.to(img, { alpha: 0 }, outTime).ended;
  m.gPoolMgr.free(tips);
}
