import type { Habit } from '../Habit';

const files = import.meta.glob<Habit>(['./*.ts', '!./index.ts', '!./*.test.ts'], {
  eager: true,
  import: 'default',
});

/** Everything that the server's people do. */
export const habits: readonly Habit[] = Object.values(files);
