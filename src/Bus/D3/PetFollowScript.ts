import { Script3D, type Sprite3D, Vector3 } from '#d3';

/** Seconds in which half of the way is done. */
const halfTime = 0.15;
/** A pet that is further behind is put to its place at once. */
const furthest = 8;
/** Units a second below which it stands. */
const slowest = 0.2;

/** Keeps a pet at its place beside whom it follows. */
export class PetFollowScript extends Script3D {
  private leader: Sprite3D | null = null;
  private readonly offset = new Vector3();
  private readonly goal = new Vector3();
  private readonly turn = new Vector3();
  private readonly upwards = new Vector3(0, 1, 0);
  /** It has not been placed since it began to follow. */
  private isNew = true;

  setFollowSp(sprite: Sprite3D): void {
    this.leader = sprite;
    this.isNew = true;
  }

  /** Seen from whom it follows. */
  setFollowOffset([x = 0, y = 0, z = 0]: readonly number[]): void {
    this.offset.set(x, y, z);
  }

  /** Moves on, facing where it goes; true while it walks. */
  updatePet(seconds: number): boolean {
    const { leader, owner, goal, offset } = this;
    if (!leader || seconds <= 0) return false;
    const yaw = (leader.rotation.y * Math.PI) / 180;
    goal.copy(offset).applyAxisAngle(this.upwards, yaw).add(leader.position);
    const { position } = owner;
    const distance = position.distanceTo(goal);
    if (this.isNew || distance > furthest) {
      this.isNew = false;
      owner.position = goal;
      owner.rotation = this.turn.set(0, leader.rotation.y, 0);
      return false;
    }
    const share = 1 - 0.5 ** (seconds / halfTime);
    const dx = goal.x - position.x;
    const dz = goal.z - position.z;
    const walks = (Math.hypot(dx, dz) * share) / seconds > slowest;
    if (walks) owner.rotation = this.turn.set(0, (Math.atan2(dx, dz) * 180) / Math.PI, 0);
    owner.position = position.lerp(goal, share);
    return walks;
  }
}
