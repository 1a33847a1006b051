import { Script3D } from './Script3D';

/** Volume for rays, as files name it. This layer casts none; the client puts its own class in this place. */
export class PhysicsCollider extends Script3D {}
