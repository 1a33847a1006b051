import { build, type Rolldown } from 'vite';
import { defineSettings, type Settings } from '../settings';
import { LoginGuard } from './LoginGuard';

/** Names of the scripts that each part needs, the main part without those that it shares with the login part. */
export interface Scripts {
  readonly login: readonly string[];
  readonly main: readonly string[];
}

/**
 * Bundles the page and its scripts. The main part stays apart, since the login part only asks for it by `import()`.
 * Classes keep their names, which log lines print.
 */
export async function bundle(folder: string, settings: Settings): Promise<Scripts> {
  const guard = new LoginGuard();
  const result = await build({
    configFile: false,
    root: 'boot',
    base: './',
    publicDir: '../build/res',
    logLevel: 'warn',
    define: defineSettings(settings),
    plugins: [guard.plugin],
    // at its default it leaves `override accessor` in what should be JavaScript by then
    oxc: { target: 'es2022' },
    build: {
      outDir: folder,
      emptyOutDir: true,
      copyPublicDir: false,
      assetsDir: 'js',
      target: 'es2022',
      modulePreload: { polyfill: false },
      license: { fileName: 'licenses.md' },
      chunkSizeWarningLimit: 4000,
      // The in-page console of debug builds is left out; only its code has an `eval`.
      rolldownOptions: { output: { keepNames: true }, checks: { eval: false } },
    },
  });
  const [output] = Array.isArray(result) ? result : [result];
  if (!output || !('output' in output)) throw new Error('Nothing was bundled.');
  const chunks = new Map(
    output.output.flatMap((file) => (file.type === 'chunk' ? [[file.fileName, file]] : [])),
  );
  const withImports = (isWanted: (chunk: Rolldown.OutputChunk) => boolean): Set<string> => {
    const found = new Set<string>();
    const add = (file: string): void => {
      if (found.has(file)) return;
      found.add(file);
      for (const imported of chunks.get(file)?.imports ?? []) add(imported);
    };
    for (const chunk of chunks.values()) if (isWanted(chunk)) add(chunk.fileName);
    return found;
  };
  const isFrom = (source: string, { facadeModuleId }: Rolldown.OutputChunk): boolean =>
    facadeModuleId?.endsWith(source) ?? false;
  const login = withImports((chunk) => chunk.isEntry || isFrom('/src/AppLogin.ts', chunk));
  const main = withImports((chunk) => isFrom('/src/AppMain.ts', chunk));
  guard.check([...chunks.values()].filter(({ fileName }) => login.has(fileName)));
  return { login: [...login], main: [...main].filter((file) => !login.has(file)) };
}
