import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { CameraFollowScript } from '#src/Torv/TorvEngine/CompScripts/CameraFollowScript';

/** Whom the camera of a story follows, and whether it did so before the story. */
let followed: { readonly entity: IEntity; readonly before: boolean } | undefined;

/** Has the camera follow somebody in place of whom it followed. */
export function followWithCamera(entity: IEntity, camera: CameraFollowScript): void {
  releaseCamera(followed?.entity);
  const model = entity[EAFCompType.ModelShowComp];
  followed = { entity, before: model?.isCamFollow ?? false };
  if (model) model.isCamFollow = true;
  // whom the camera followed before is not bound anew by that
  if (entity.node) camera.follow_bind(entity.node.sp);
  m.ecsCtrl.renderSys?.startUpdateCam();
}

/** The camera stays where it is, if it followed this one. */
export function releaseCamera(entity: IEntity | undefined): void {
  if (!entity || entity !== followed?.entity) return;
  const model = entity[EAFCompType.ModelShowComp];
  if (model) model.isCamFollow = followed.before;
  followed = undefined;
  m.ecsCtrl.renderSys?.stopUpdateCam();
}

/** The camera stays where it is. */
export const releaseAll = (): void => releaseCamera(followed?.entity);
