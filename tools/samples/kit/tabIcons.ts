import { List, type Node } from '#engine';
import { loadPictures } from './show';

/** Gives the tabs of a page in its frame pictures from any atlas. */
export async function tabIcons(view: Node, ...skins: readonly string[]): Promise<void> {
  const tabs = view.findDeep('sub_btnList');
  if (!(tabs instanceof List)) return;
  await loadPictures(skins);
  tabs.fill((tabs.array ?? []).map((tab, i) => ({ ...Object(tab), skin: skins[i] })));
}
