import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { Job, type Stamp } from './Job';
import { Shelf } from './Shelf';
import type { Run } from './Step';

const folder = mkdtempSync(join(tmpdir(), 'job-'));
const shelf = new Shelf(join(folder, 'shelf'));
afterAll(() => rmSync(folder, { recursive: true }));

const code = {
  file: '',
  version: '1',
  files: { 'a.ts': '1', 'kit.ts': '1', 'b.ts': '1' },
  imports: { 'a.ts': ['kit.ts'], 'kit.ts': ['a.ts'], 'b.ts': [] },
};

/** Runs a step on so many threads that take turns. */
async function run(step: Run, last?: Stamp, threads = 1): Promise<Stamp[]> {
  let taken = 0;
  const jobs = Array.from({ length: threads }, () =>
    new Job('step', code, last, shelf).run(
      async () => step,
      () => taken++,
      () => {},
    ),
  );
  return Promise.all(jobs);
}

test('a part is made again when its source changed, and by one thread alone; a lost file comes back', async () => {
  const made: string[] = [];
  const parts =
    (sources: Readonly<Record<string, string>>): Run =>
    (job) => {
      for (const [name, source] of Object.entries(sources))
        job.part(name, source, (part) => {
          made.push(name);
          part.write(join(folder, name), source);
          part.error(name, 'is odd');
        });
    };
  const [first] = await run(parts({ a: '1', b: '1' }));
  made.length = 0;
  const [second] = await run(parts({ a: '1', b: '2' }), first);
  expect(made).toEqual(['b']);
  expect(readFileSync(join(folder, 'b'), 'utf8')).toBe('2');
  expect(second?.parts.a?.errors).toEqual(['a: is odd']);

  rmSync(join(folder, 'a'));
  made.length = 0;
  await run(parts({ a: '1', b: '2', c: '1' }), second, 2);
  expect(made).toEqual(['c']);
  expect(readFileSync(join(folder, 'a'), 'utf8')).toBe('1');
});

test('a step that breaks off keeps what it has made, and counts as not done', async () => {
  const [last] = await run((job) => job.write(join(folder, 'whole'), ''));
  const [broken] = await run(() => {
    throw new Error('no such thing');
  }, last);
  expect(broken).toMatchObject({ code: '', files: [join(folder, 'whole')], errors: ['step: no such thing'] });
});

test('an error names the line of the content that it comes from, and one of a kit only if there is no other', async () => {
  const kit = 'at pack (/vorlane/content/tables/kit/offers.ts:9:11)';
  const errors = [[], [kit], [kit, 'at file:///vorlane/content/tables/guildBosses.ts:45:3']].map((lines) =>
    Object.assign(new Error('odd'), {
      stack: ['Error: odd', ...lines, 'at node:internal:1:2'].join('\n    '),
    }),
  );
  const stamps = await run((job) => {
    for (const [i, error] of errors.entries())
      job.part(`${i}`, 'broken', () => {
        throw error;
      });
  });
  expect(stamps[0]?.errors).toEqual([
    '0: odd',
    '1, content/tables/kit/offers.ts:9: odd',
    '2, content/tables/guildBosses.ts:45: odd',
  ]);
});

test('a step tells the versions of what it looked at', async () => {
  const file = join(folder, 'read');
  const look: Run = (job) => {
    job.read(file);
    job.watchNames(folder);
  };
  const versions = async () => (await run(look))[0]?.reads ?? {};
  const before = await versions();
  writeFileSync(file, 'new');
  const after = await versions();
  expect(Object.keys(after)).toEqual([file, `${folder}/`]);
  expect(before[file]).toBe('');
  expect(after[`${folder}/`]).not.toBe(before[`${folder}/`]);
});

test('the version of a module tells what it imports', () => {
  const versionOf = (changed: string, module: string) =>
    new Job('step', { ...code, files: { ...code.files, [changed]: '2' } }, undefined, shelf).versionOf(
      module,
    );
  expect(versionOf('kit.ts', 'a.ts')).not.toBe(versionOf('', 'a.ts'));
  expect(versionOf('kit.ts', 'b.ts')).toBe(versionOf('', 'b.ts'));
});
