import { availableParallelism, totalmem } from 'node:os';
import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { compose, keys } from './test/keyboardCommands.ts';
import { mouse, touch } from './test/pointerCommands.ts';
import { findChromium } from './tools/chromium.ts';
import { defineSettings } from './tools/settings.ts';

const browser = {
  enabled: true,
  headless: true,
  screenshotFailures: false,
  provider: playwright({
    launchOptions: {
      executablePath: findChromium(),
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        // the processor draws, and a busy one is no hung graphics card
        '--disable-gpu-watchdog',
        '--disable-sync',
        '--no-first-run',
      ],
    },
  }),
  instances: [{ browser: 'chromium' as const }],
  viewport: { width: 750, height: 1334 },
  commands: { compose, keys, mouse, touch },
};

/** Packages that pages load. Found only while tests run, they would make the browser load a page again under them. */
const packages = [
  'eruda',
  'mobx',
  'pixi.js',
  'protobufjs/minimal.js',
  'spark-md5',
  'three',
  'three/addons/loaders/GLTFLoader.js',
  'three/addons/utils/SkeletonUtils.js',
  '@gltf-transform/core',
];

/** A container may have less than its machine. */
const gigabytes = Math.min(totalmem(), process.constrainedMemory() || Number.POSITIVE_INFINITY) / 2 ** 30;
/** The pages of each, which the processor draws, keep several cores busy and take up to a gigabyte and a half. */
const workers = Math.max(1, Math.min(4, Math.floor(availableParallelism() / 2), Math.floor(gigabytes / 3)));

export default defineConfig({
  publicDir: 'build/res',
  define: defineSettings(),
  optimizeDeps: { include: packages },
  test: {
    // a busy machine takes its time to open a page
    browser: { connectTimeout: 180_000 },
    // and to show what a test waits for
    expect: { poll: { timeout: 60_000 } },
    // what passing tests log is of no use to anybody
    silent: 'passed-only',
    projects: [
      {
        extends: true,
        test: {
          name: 'node',
          setupFiles: 'test/setup.ts',
          include: ['**/*.test.ts'],
          exclude: ['**/*.browser.test.ts', 'node_modules/**', 'build/**', 'test/**'],
          testTimeout: 180_000,
          hookTimeout: 180_000,
          // the projects run one after the other, or none would have the machine that it needs
          sequence: { groupOrder: 1 },
        },
      },
      {
        extends: true,
        test: {
          name: 'browser',
          setupFiles: 'test/setup.ts',
          include: ['**/*.browser.test.ts'],
          exclude: ['node_modules/**', 'build/**'],
          // without a graphics card the processor draws
          testTimeout: 180_000,
          hookTimeout: 180_000,
          maxWorkers: workers,
          sequence: { groupOrder: 2 },
          browser,
        },
      },
      {
        extends: true,
        test: {
          name: 'play',
          globalSetup: 'test/globalSetup.ts',
          include: ['test/**/*.test.ts'],
          // a real fault fails twice
          retry: 1,
          testTimeout: 600_000,
          hookTimeout: 600_000,
          maxWorkers: workers,
          maxConcurrency: 2,
          sequence: { groupOrder: 3 },
        },
      },
    ],
  },
});
