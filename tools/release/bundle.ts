import { build } from 'vite';
import { defineSettings, type Settings } from '../settings';
import { LoginGuard } from './LoginGuard';

/**
 * Bundles the page and its scripts. The main part stays apart, since the login part only asks for it by `import()`.
 * Classes keep their names, which log lines print. The result names the scripts of the login part.
 */
export async function bundle(folder: string, settings: Settings): Promise<readonly string[]> {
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
  const login = new Set<string>();
  const add = (file: string): void => {
    if (login.has(file)) return;
    login.add(file);
    for (const imported of chunks.get(file)?.imports ?? []) add(imported);
  };
  for (const { fileName, isEntry, facadeModuleId } of chunks.values()) {
    if (isEntry || facadeModuleId?.endsWith('/src/AppLogin.ts')) add(fileName);
  }
  guard.check([...chunks.values()].filter(({ fileName }) => login.has(fileName)));
  return [...login];
}
