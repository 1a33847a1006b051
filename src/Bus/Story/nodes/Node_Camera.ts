import { Camera3D, type Vector3 } from '#d3';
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
  /** Where the camera of somebody else's scene stood, and how far from whom it looks at. */
  private home:
    | {
        readonly position: Vector3;
        readonly rotation: Vector3;
        readonly offset: readonly number[] | undefined;
      }
    | undefined;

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
      this.home = {
        position: camera.position.clone(),
        rotation: camera.rotation.clone(),
        offset: camera.getScript(CameraFollowScript)?.followLerp.toArray(),
      };
    }
    return camera;
  }

  override onAwake(): void {
    super.onAwake();
    this.camera = null;
    this.home = undefined;
  }

  /** Gives the camera back as it was, or to the leader. */
  override onReset(): void {
    const { camera, home } = this;
    const leader = m.ecsCtrl.getLeader();
    releaseAll();
    if (!home || !camera || camera.destroyed || m.story_m.isStoryScene) return;
    camera.position = home.position;
    camera.rotation = home.rotation;
    if (home.offset) camera.getScript(CameraFollowScript)?.setFollowLerp(home.offset);
    if (leader?.node) followWithCamera(leader);
    else m.ecsCtrl.renderSys?.startUpdateCam();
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
      const actors = m.story_m.getIEntities(followID);
      addCompTo(camera, CameraFollowScript).setFollowLerp(relativePos);
      if (actors.length === 0) ELog.e('跟随目标不存在: ', node.props);
      followWithCamera(actors.at(-1));
    }
    this.complete(node);
  }
}
