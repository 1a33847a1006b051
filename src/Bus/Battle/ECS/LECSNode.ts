import { Role3DSprite } from '#src/Bus/D3/Role3DSprite';
import { type BaseComp, initBaseComp, NODE } from '#src/Torv/TorvCore/ECS/ECSCore';

/** The 3D model of somebody in the world, which is a component of his. Models are shared by way of their pools. */
export class LECSNode extends Role3DSprite {
  /** As new, whoever had the model before. */
  static getLECSNodeComp(node: LECSNode): LECSNode & BaseComp<typeof NODE> {
    return initBaseComp(node, NODE);
  }
}

declare module '../../../Torv/TorvCore/ECS/ECSCore' {
  interface Components {
    [NODE]: LECSNode & BaseComp<typeof NODE>;
  }
}
