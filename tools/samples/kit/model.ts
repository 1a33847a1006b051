import { Image, type Node } from '#engine';
import { UIModelShowScene } from '#src/Bus/D3/UIModelShowScene';
import { startModules } from '../../controls/startModules';

/** Shows a hero's model on an image of a layout, turned by some degrees. */
export async function showModel(view: Node, image: string, model: string, turn = 0): Promise<void> {
  const picture = view.findDeep(image);
  if (!(picture instanceof Image)) return;
  await startModules();
  const preview = UIModelShowScene.ins;
  await preview.init();
  preview.setTexture(picture);
  preview.show();
  preview.rotateEuler(turn);
  await preview.showModels([`d3Res/d3Models/${model}.lh`]);
}
