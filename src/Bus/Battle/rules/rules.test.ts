import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { build } from 'vite';
import { expect, test } from 'vitest';

/** What decides fights, for client and server alike: files, and folders with all that is in them. */
const rules = [
  'src/Torv/TorvCore/ECS',
  'src/Bus/Battle/rules',
  'src/Bus/Battle/fightData',
  'src/Bus/Battle/ECS/Const',
  'src/Bus/Battle/ECS/Comps',
  'src/Bus/Battle/ECS/Systems/MovementSystem.ts',
  'src/Bus/Battle/ECS/Systems/SpecialMoveSystem.ts',
  'src/Bus/Battle/ECS/Systems/AutoFightSys',
];

const filesOf = (path: string): string[] =>
  path.endsWith('.ts')
    ? [path]
    : readdirSync(path, { recursive: true, encoding: 'utf8' }).map((name) => join(path, name));

test('the rules run without engine, modules and page', async () => {
  const input = rules.flatMap(filesOf).filter((file) => /(?<!\.test)\.ts$/.test(file));
  const modules = new Set<string>();
  await build({
    configFile: false,
    logLevel: 'error',
    build: {
      write: false,
      minify: false,
      rollupOptions: { input, preserveEntrySignatures: 'strict', external: [/^node:/] },
    },
    plugins: [
      {
        name: 'modules',
        generateBundle(_options, bundle) {
          for (const file of Object.values(bundle)) {
            if (file.type !== 'chunk') continue;
            for (const [id, { code }] of Object.entries(file.modules)) {
              modules.add(id);
              expect(code ?? '', id).not.toMatch(/\bdocument\b|\bm\.\w/);
            }
          }
        },
      },
    ],
  });
  expect([...modules].filter((id) => /\/(engine|three|pixi\.js)\//.test(id))).toEqual([]);
  expect(modules.size).toBeGreaterThan(input.length / 2);
});
