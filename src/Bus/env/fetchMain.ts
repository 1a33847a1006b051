import { loader } from '#engine';

/**
 * Fetches the scripts of the main part into the browser's cache, from where it then takes them. Of a script that is
 * asked for by `import()` nobody knows whether it is still on its way over a slow line, or never comes.
 */
export async function fetchMain(onFetched: () => void, onFailure: (error: unknown) => void): Promise<void> {
  const names = document.querySelector<HTMLMetaElement>('meta[name="main-part"]')?.content;
  if (!names) {
    onFetched();
    return;
  }
  const scripts = names.split(' ').map((name) => new URL(name, document.baseURI).href);
  const { failed } = await loader.load(scripts);
  for (const script of scripts) loader.drop(script);
  if (failed.length === 0) onFetched();
  else onFailure(new Error(`Not loaded: ${failed}`));
}
