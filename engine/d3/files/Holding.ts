import type { Resource3D } from './resources3D';

/** What one file needs, kept from sweeps until it is released. */
export class Holding {
  private held: Resource3D[] = [];
  private released = false;

  /** A resource that is new to the file counts from this moment on; one that comes after its release does not. */
  take<T extends Resource3D>(resource: T): T {
    if (!this.released && !this.held.includes(resource)) {
      this.held.push(resource);
      resource.refs++;
    }
    return resource;
  }

  release(): void {
    for (const resource of this.held) resource.refs--;
    this.held = [];
    this.released = true;
  }
}
