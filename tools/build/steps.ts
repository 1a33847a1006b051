import type { Step } from './Step';

/** Steps that write what the client loads. */
const makers: readonly Step[] = [
  { name: 'tables', code: 'tools/tables/step.ts' },
  { name: 'fonts', code: 'tools/art/fonts/step.ts' },
  { name: 'pictures', code: 'tools/art/step.ts', after: ['fonts'] },
  { name: 'models', code: 'tools/models/step.ts' },
  { name: 'shaders', code: 'tools/shaders/step.ts' },
  { name: 'sounds', code: 'tools/sounds/step.ts' },
  { name: 'paint', code: 'tools/paint/step.ts' },
  { name: 'materials on show', code: 'tools/controls/materials/step.ts' },
  { name: 'effects', code: 'tools/effects/step.ts' },
  { name: 'maps', code: 'tools/maps/step.ts' },
  { name: 'walk grids', code: 'tools/maps/grid/step.ts', after: ['tables'] },
  { name: 'scenes', code: 'tools/scenes/step.ts', after: ['tables'] },
  { name: 'stories', code: 'tools/stories/step.ts', after: ['tables'] },
];
const made = makers.map(({ name }) => name);

/** Every step of the build. */
export const steps: readonly Step[] = [
  { name: 'messages', code: 'tools/messages/step.ts' },
  ...makers,
  { name: 'classes', code: 'tools/layouts/classesStep.ts' },
  { name: 'layouts', code: 'tools/layouts/step.ts', after: [...made, 'classes'] },
  { name: 'manifest', code: 'tools/manifest/step.ts', after: [...made, 'layouts'] },
  { name: 'names in code', code: 'tools/names/codeStep.ts', after: ['manifest'] },
  { name: 'names in tables', code: 'tools/names/tablesStep.ts', after: ['manifest'] },
  { name: 'fights on maps', code: 'tools/maps/fights/step.ts', after: ['tables'] },
  { name: 'sights in tables', code: 'tools/effects/sightsStep.ts', after: ['tables'] },
];
