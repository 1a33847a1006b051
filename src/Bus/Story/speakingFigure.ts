import { stage } from '#engine';
import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import type { LECSNode } from '#src/Bus/Battle/ECS/LECSNode';
import { HeroBodyHelpPointType } from '#src/Bus/D3/modelNames';

/** Whoever is taller in the picture speaks for himself, as a share of its height. */
const large = 0.2;
/** The box with the lines covers what is below this share of the height. */
const covered = 0.75;

/** The figures of an actor that have his own model: fighters stand in for whoever isn't in the scene. */
export const figuresOf = (actor: number, modelId: number): LECSNode[] =>
  m.story_m
    .getIEntities(actor)
    .flatMap(({ node, [EAFCompType.ModelShowComp]: model }) =>
      node?.active && model?.modelId === modelId ? node : [],
    );

/** Whether somebody stands in the picture so that everybody sees who speaks. */
export function standsOut(figure: LECSNode): boolean {
  const scene = m.ecsCtrl.getCurScene();
  if (!scene) return false;
  const head = scene.covertD3PointToD2Point(figure.getHelperPos(HeroBodyHelpPointType.head));
  const feet = scene.covertD3PointToD2Point(figure.Pos);
  const isInside = head.x > 0 && head.x < stage.width && head.y > 0 && head.y < stage.height * covered;
  return isInside && feet.y - head.y > stage.height * large;
}
