import { build } from '../build/run';
import { load } from '../load.mjs';

/** Views of the game: by their keys, or by their numbers in `cfg_uiview`. */
const view = /^(\w+(View|Tip|Dialog)\w*|\d{6})$/;

/** Writes a PNG of a view in the game ("BagUIView"), see `lookAtView`, or of any content, see `lookAtContent`. */
export default async function look(args: readonly string[]): Promise<void> {
  const { errors } = await build();
  for (const error of errors) console.error(`error: ${error}`);
  // each loads only what it needs itself
  if (view.test(args[0] ?? '')) {
    const { lookAtView } = await load<typeof import('../play/lookAtView')>('tools/play/lookAtView.ts');
    await lookAtView(args);
  } else {
    const path = 'tools/art/look/lookAtContent.ts';
    const { lookAtContent } = await load<typeof import('../art/look/lookAtContent')>(path);
    await lookAtContent(args);
  }
}
