import { CellAttrBoxLayout } from '#layouts/Scenes/equipbuild/CellAttrBox';
import type { ScrollSubPanelLayout } from '#layouts/Scenes/equipbuild/ScrollSubPanel';

/** What so many pieces of a set give. */
export interface SetTier {
  readonly title: string;
  readonly lines: readonly string[];
  readonly color: string;
}

/** Shows the tiers of a set one below the other, from the first on. */
export function showTiers({ uiPanel, vBox }: ScrollSubPanelLayout, tiers: readonly SetTier[]): void {
  for (const block of [...vBox.children]) block.destroy();
  for (const { title, lines, color } of tiers) {
    const block = vBox.addChild(new CellAttrBoxLayout());
    block.width = uiPanel.width;
    block.data = { title: { text: title, color }, text: { text: lines.join('\n'), color } };
  }
  uiPanel.scrollBar.value = 0;
}
