import type { LoginHooks } from './Bus/Main/loginHooks';
import type { Scripts } from './GameConfig';
import type { ModuleType } from './Torv/TorvCore/Module';

/** What a feature adds to the game: `feature.ts` in its folder exports it, and is found by itself. */
export interface Feature extends LoginHooks {
  readonly modules?: readonly ModuleType[];
  /** Classes that layouts name by their path. */
  readonly scripts?: Scripts;
}

/** All features of the main part. */
export const features = Object.values(
  import.meta.glob<Feature>('./Bus/**/feature.ts', { eager: true, import: 'default' }),
);
