export type * from './formats';
export { maxParticles } from './formats';
