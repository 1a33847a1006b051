import { Box, type LayoutPath, type Node } from '#engine';
import { type Content, show } from './show';

/** A tab of the frame: its name, its icon (the end of its path, or all of it within `uiRes`), and whether something waits there. */
export type TabSample = readonly [name: string, icon: string, dot?: boolean];

const money = [
  { icon: 'uiRes/common2/coin.png', num: '98.4万' },
  { icon: 'uiRes/common2/icon_diamond.png', num: '12480' },
];

/** A page in the frame that stands around every page. */
export async function inFrame(
  path: LayoutPath,
  title: string,
  tabs: readonly TabSample[],
  content: Content,
  { open = 0, coins = money }: { open?: number; coins?: readonly object[] } = {},
): Promise<Node> {
  const frame = await show('Scenes/common/ETabView.scene', {
    view_title_l: title,
    title_box: { width: [...title].length * 34 + 80 },
    currencyList: coins,
    helpBox: false,
    sub_btnList: tabs.map(([name, icon, dot = false], index) => ({
      name: name.length === 2 ? `${name[0]} ${name[1]}` : name,
      skin: icon.includes('/') ? `uiRes/${icon}.png` : `uiRes/main-view/icon_sys_${icon}.png`,
      selectImg: index === open,
      dot,
    })),
  });
  const bar = frame.findDeep('currencyList');
  if (bar) bar.width = coins.length * 140 - 6;
  return stack(await show(path, content), frame);
}

/** Views one over the other, as the client's layers hold them. */
export function stack(...views: readonly Node[]): Node {
  const root = new Box();
  for (const view of views) root.addChild(view);
  return root;
}
