import { load } from '../load.mjs';

/** Views of the game: by their keys, or by their numbers in `cfg_uiview`. */
const view = /^(\w+(View|Tip|Dialog)\w*|\d{6})$/;

const help = `npm run look -- BagUIView                             a view, as the player "rich" sees it
npm run look -- BagUIView as:end 750x1334             as another player, on another screen
npm run look -- BagUIView tap:仓库 + tap:goodsList#3   taps first, by text or by name; "+" takes a picture in between
npm run look -- Scenes/login/Notice                   a layout; an atlas (common1); signs to choose from (icon:shield)
npm run look -- model tanke                           also: map 401001, effect fx_quake, set lorry_hold`;

/** Writes a PNG of a view in the game ("BagUIView"), see `lookAtView`, or of any content, see `lookAtContent`. */
export default async function look(args: readonly string[]): Promise<void> {
  if (args.length === 0) {
    console.log(help);
    return;
  }
  // each loads only what it needs itself
  if (view.test(args[0] ?? '')) {
    const { lookAtView } = await load<typeof import('../look/lookAtView')>('tools/look/lookAtView.ts');
    await lookAtView(args);
  } else {
    const path = 'tools/look/lookAtContent.ts';
    const { lookAtContent } = await load<typeof import('../look/lookAtContent')>(path);
    await lookAtContent(args);
  }
}
