import { Script3D, type Sprite3D, Vector3 } from '#d3';
import { getHitResult } from '#src/Torv/TorvEngine/utils/HitResult';
import { raycastUtil } from './RaycastUtil';

/** Seconds in which half of the way is done, along the ground and up or down. */
const halfTime = 0.15;
const halfStep = 0.04;
/** The ground at its side is at most so much higher or lower than its leader's. */
const highest = 1.5;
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
  private readonly above = new Vector3();
  private readonly below = new Vector3();
  private readonly ground = getHitResult();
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
      goal.y = this.heightAt(goal, leader);
      owner.position = goal;
      owner.rotation = this.turn.set(0, leader.rotation.y, 0);
      return false;
    }
    const share = shareOf(seconds, halfTime);
    const dx = goal.x - position.x;
    const dz = goal.z - position.z;
    const walks = (Math.hypot(dx, dz) * share) / seconds > slowest;
    if (walks) owner.rotation = this.turn.set(0, (Math.atan2(dx, dz) * 180) / Math.PI, 0);
    const { y } = position;
    position.lerp(goal, share);
    position.y = y + (this.heightAt(position, leader) - y) * shareOf(seconds, halfStep);
    owner.position = position;
    return walks;
  }

  /** How high it is at a place: over the ground there, or over that of its leader where there is none. */
  private heightAt({ x, z }: Vector3, { position: { y } }: Sprite3D): number {
    const { scene } = this.owner;
    const { ground } = this;
    ground.isHit = false;
    if (scene?.colliderMap) {
      this.above.set(x, y + highest, z);
      raycastUtil.raycastFromTo(scene, this.above, this.below.set(x, y - highest, z), ground, 0);
    }
    return (ground.isHit ? ground.point.y : y) + this.offset.y;
  }
}

/** How much of a way is done after a time. */
const shareOf = (seconds: number, half: number): number => 1 - 0.5 ** (seconds / half);
