import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';

/** Whom the camera of a story follows. */
let followed: IEntity | undefined;

/** Has the camera follow somebody in place of whom it followed. */
export function followWithCamera(entity: IEntity | undefined): void {
  if (!entity || entity === followed) return;
  releaseCamera(followed);
  followed = entity;
  const model = entity[EAFCompType.ModelShowComp];
  if (model) model.isCamFollow = true;
  m.ecsCtrl.renderSys?.startUpdateCam();
}

/** The camera stays where it is, if it followed this one. */
export function releaseCamera(entity: IEntity | undefined): void {
  if (!entity || entity !== followed) return;
  followed = undefined;
  const model = entity[EAFCompType.ModelShowComp];
  if (model) model.isCamFollow = false;
  m.ecsCtrl.renderSys?.stopUpdateCam();
}

export const isFollowed = (entity: IEntity | undefined): boolean =>
  entity !== undefined && entity === followed;

/** The camera stays where it is. */
export const releaseAll = (): void => releaseCamera(followed);
