import { Camera3D } from '#d3';
import { set } from '#engine';
import type { NodeID, StoryNode } from '#src/Its/StoryFile';
import { CameraFollowScript } from '#src/Torv/TorvEngine/CompScripts/CameraFollowScript';
import { addCompTo } from '#src/Torv/TorvEngine/utils/D3Util';
import { Tracking } from '../curves';
import { followWithCamera, releaseAll } from '../followed';
import { Node_Timed, type StoryTimer } from './Node_Time';
import { cameraTracks, findTrack } from './trackFiles';

type CameraNode = StoryNode<typeof NodeID.CAMERA>;

/** Moves the camera along a track, or has it follow an actor. */
export class Node_Camera extends Node_Timed<typeof NodeID.CAMERA> {
  private camera: Camera3D | null = null;
  private track: StoryTimer | undefined;
  /** Gives the camera of somebody else's scene back as it was. */
  private giveBack: (() => void) | undefined;

  get myCamera(): Camera3D | null {
    return this.camera;
  }

  /** That of the scene; one without any gets one. */
  getCamera(): Camera3D | null {
    const scene = m.yd3Mgr.getCurShowScene();
    if (!scene?.getD3Scene()) return null;
    let camera = scene.getCamera();
    if (!camera) {
      camera = set(new Camera3D(), { near: 0.3, far: 500, fieldOfView: 40 });
      scene.addToScene(camera);
      scene.setCamera(camera);
    }
    if (camera !== this.camera) {
      this.camera = camera;
      this.giveBack = m.story_m.isStoryScene ? undefined : remember(camera);
    }
    return camera;
  }

  override onAwake(): void {
    super.onAwake();
    this.camera = null;
    this.giveBack = undefined;
  }

  override onReset(): void {
    releaseAll();
    this.giveBack?.();
  }

  override onDestroy(): void {
    super.onDestroy();
    this.camera = null;
  }

  protected execute(node: CameraNode): void {
    const { traceName, follow, followID, relativePos = [0, 0, 0] } = node.props;
    const camera = this.getCamera();
    if (!camera) {
      ELog.e('没有摄像机');
      this.complete(node);
      return;
    }
    releaseAll();
    // whoever looked after the camera before
    m.ecsCtrl.renderSys?.stopUpdateCam();
    const track = traceName ? findTrack(cameraTracks, traceName) : undefined;
    if (track) {
      const tracking = new Tracking(track, [camera], true);
      this.track = this.createTimer(
        track.time,
        () => this.complete(node),
        (elapsed) => tracking.show(elapsed),
      );
      return;
    }
    if (!traceName && follow && followID !== undefined) {
      this.destroyTimer(this.track);
      const actor = m.story_m.getIEntities(followID).at(-1);
      const script = addCompTo(camera, CameraFollowScript);
      script.followLerp.set(...relativePos);
      if (actor) followWithCamera(actor, script);
      else ELog.e('跟随目标不存在: ', node.props);
    }
    this.complete(node);
  }
}

/** The answer puts a camera back to where it is now, and has it follow whom it follows now. */
function remember(camera: Camera3D): () => void {
  const script = addCompTo(camera, CameraFollowScript);
  const { target } = script;
  const offset = script.followLerp.toArray();
  const position = camera.position.clone();
  const rotation = camera.rotation.clone();
  return () => {
    if (camera.destroyed) return;
    // whoever turns the camera later comes back to it too
    script.setFollowLerp(offset);
    if (target && !target.destroyed) script.follow_bind(target);
    else script.follow_unbind(script.target);
    camera.position = position;
    camera.rotation = rotation;
    m.ecsCtrl.renderSys?.startUpdateCam();
  };
}
