import type { Box3 } from '#d3';
import { addCompTo } from '#src/Torv/TorvEngine/utils/D3Util';
import { AnimModelCtrl } from './AnimModelCtrl';
import { AnimType } from './modelNames';
import { PetFollowScript } from './PetFollowScript';

export { AnimType, HeroBodyHelpPointType } from './modelNames';

/** Bone of a mount on which its rider sits. */
const seat = 'Point Ass';

/** A hero, a monster or another figure, which may ride and be followed by a pet. */
export class Role3DSprite extends AnimModelCtrl {
  /** Path of the pet that is loading. */
  private _needBePetFollowed: string | null = null;
  /** Path of the mount that is loading. */
  private _needRideMount: string | null = null;
  private pet: AnimModelCtrl | null = null;

  /** True from the moment at which a mount is asked for. */
  get isRide(): boolean {
    return this.containerModel !== null || this._needRideMount !== null;
  }

  override onFree(): void {
    this.unRideMount();
    this._needBePetFollowed = null;
    super.onFree();
    this.clearExtD3s();
  }

  override onKill(): void {
    this.clearExtD3s();
  }

  /** Box around the body. */
  getBounds(): Box3 | undefined {
    return this.d3Model?.children.find(({ renderer }) => renderer?.skinned)?.renderer?.bounds;
  }

  /** Lets a pet follow at an offset, in place of the present one; of several requests the last one counts. */
  setPetFollow(path: string, offset: readonly number[]): void {
    this._needBePetFollowed = null;
    if (this.pet?.poolSign === path) return;
    this._needBePetFollowed = path;
    m.yd3Mgr.readyPool(path, AnimModelCtrl, () => {
      if (this._needBePetFollowed !== path) return;
      this.unSetPetFollow();
      const pet = m.gPoolMgr.get<AnimModelCtrl>(path);
      if (!pet) return;
      const follower = addCompTo(pet.sp, PetFollowScript);
      follower.setFollowSp(this.sp);
      follower.setFollowOffset(offset);
      this.scene?.world.addChild(pet.sp);
      pet.playAnim(AnimType.idle);
      this.pet = pet;
    });
  }

  /** `seconds` since the last frame. */
  updatePetFollow(seconds: number): void {
    const { pet } = this;
    const follower = pet?.sp.getScript(PetFollowScript);
    if (!pet || !follower) return;
    const anim = follower.updatePet(seconds) ? AnimType.run : AnimType.idle;
    if (!pet.isAnimPlaying(anim)) pet.playAnim(anim);
  }

  unSetPetFollow(): void {
    this._needBePetFollowed = null;
    if (this.pet) m.gPoolMgr.free(this.pet);
    this.pet = null;
  }

  /** Mounts, leaving the present mount; of several requests the last one counts. `onSeat` runs when he sits. */
  setMount(path: string, onSeat?: () => void): void {
    this._needRideMount = null;
    if (this.containerModel?.poolSign === path) {
      onSeat?.();
      return;
    }
    this._needRideMount = path;
    m.yd3Mgr.readyPool(path, AnimModelCtrl, () => {
      if (this._needRideMount !== path) return;
      this.unRideMount();
      const mount = m.gPoolMgr.get<AnimModelCtrl>(path);
      if (!mount) return;
      this.bindToModel(mount, seat);
      mount.setLocalPos(0, 0.05, 0);
      mount.setLayer();
      onSeat?.();
    });
  }

  /** Stands on the ground again. */
  unRideMount(): void {
    this._needRideMount = null;
    const mount = this.containerModel;
    if (!mount) return;
    this.unBindToModel();
    m.gPoolMgr.free(mount);
  }

  playMountAnim(name: string): void {
    this.containerModel?.playAnim(name);
  }
}
