import type { Payload, vorlane_pt } from '#messages';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import type { Client } from '../../game/Client';

/** Cells along each axis within which players see each other; clients draw nobody who is more than 10 units away. */
const sight = 9;

/** Somebody on a map, as the others see him. */
export interface Walker {
  readonly uid: number;
  /** His cell. */
  at: IPos;
  /** Where he has come in, while he still stands there and looks around: the others see him beside it. */
  gate?: IPos | undefined;
  looks: Payload<vorlane_pt.Pt_SenRoleMsg>;
  readonly client: Client;
}

/** Who walks about on one map, and who has been told of whom. */
export class Crowd {
  readonly walkers = new Map<number, Walker>();
  private readonly known = new Map<number, Set<number>>();

  enter(walker: Walker): void {
    const { uid, client } = walker;
    const before = this.walkers.get(uid);
    if (before) this.leave(before);
    const near = [...this.walkers.values()].filter((other) => isNear(walker, other));
    this.walkers.set(uid, walker);
    this.known.set(uid, new Set(near.map((other) => other.uid)));
    client.push(10130002, { sence_roles: [walker, ...near].map(roleOf) });
    this.tellOthers(walker, false);
  }

  move(walker: Walker, to: Readonly<IPos>): void {
    walker.at = { x: to.x, y: to.y };
    this.tellOthers(walker, true);
    for (const other of this.walkers.values()) if (other !== walker) this.look(walker, other, false);
  }

  /** Tells everybody who sees him, himself too, what he looks like now. */
  change(walker: Walker, looks: Walker['looks']): void {
    walker.looks = looks;
    for (const { uid, client } of this.walkers.values()) {
      if (uid !== walker.uid && !this.known.get(uid)?.has(walker.uid)) continue;
      client.push(10130004, { sence_role: roleOf(walker) });
    }
  }

  /** Somebody who is there with another phone by now stays. */
  leave(walker: Walker): void {
    const { uid } = walker;
    if (this.walkers.get(uid) !== walker) return;
    this.walkers.delete(uid);
    this.known.delete(uid);
    for (const [other, known] of this.known) {
      if (known.delete(uid)) this.walkers.get(other)?.client.push(10130006, { uid });
    }
  }

  private tellOthers(walker: Walker, hasMoved: boolean): void {
    for (const uid of this.known.keys()) {
      const watcher = this.walkers.get(uid);
      if (watcher && watcher !== walker) this.look(watcher, walker, hasMoved);
    }
  }

  /** Tells somebody what he sees of another one: that he comes, moves or goes. */
  private look(watcher: Walker, walker: Walker, hasMoved: boolean): void {
    const { client, uid: watcherId } = watcher;
    const known = this.known.get(watcherId);
    if (!known) return;
    const { uid, at } = walker;
    if (!isNear(watcher, walker)) {
      if (known.delete(uid)) client.push(10130006, { uid });
    } else if (!known.has(uid)) {
      known.add(uid);
      client.push(10130004, { sence_role: roleOf(walker) });
    } else if (hasMoved) {
      client.push(10130004, { pos: { uid, ...at } });
    }
  }
}

const isNear = ({ at, gate: eyes = at }: Walker, { at: other }: Walker): boolean =>
  Math.abs(eyes.x - other.x) <= sight && Math.abs(eyes.y - other.y) <= sight;

const roleOf = ({ uid, at, looks }: Walker): Payload<vorlane_pt.Pt_SenceRole> => ({
  uid,
  ...at,
  role_info: looks,
});
