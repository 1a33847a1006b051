import type { StageSource } from '../../content/scenes/kit/StageSource';

const sources = import.meta.glob<StageSource>('/content/scenes/*.ts', { eager: true, import: 'default' });

export const stages = Object.values(sources);
