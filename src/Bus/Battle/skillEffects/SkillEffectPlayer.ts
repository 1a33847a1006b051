/** Plays the effects of fights on their scene. */
export * as SkillEffectPlayer from './index';
