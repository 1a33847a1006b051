import { vi } from 'vitest';
import { Log } from '../src/Torv/TorvCore/utils/ELog';

// The globals of the client, for tests that run a part of it. The log gets a copy of the console, so that it
// does not take over the test runner's own.
Object.assign(globalThis, { m: Object.create(null), ELog: new Log({ ...console }) });

// Node has no such function; here, too, the error ends up with the test runner.
globalThis.reportError ??= (error) =>
  queueMicrotask(() => {
    throw error;
  });

// What is awaited may take long on a busy machine.
const { waitFor } = vi;
vi.waitFor = (callback, options = 90_000) => waitFor(callback, options);
