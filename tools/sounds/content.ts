export { rate } from '../../content/sounds/kit/Track';

type Recordings = Readonly<Record<string, () => Float32Array>>;

/** What makes each sound of `content/sounds/`, by its name. */
export const sounds: Recordings = Object.assign(
  {},
  ...Object.values(import.meta.glob('/content/sounds/*.ts', { eager: true, import: 'default' })),
);
