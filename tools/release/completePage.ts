import { readFileSync, writeFileSync } from 'node:fs';
import type { Scripts } from './bundle';
import type { Versions } from './resources';

/**
 * Lets the page name its fonts, since it shows a text before any script runs, and all that the login part needs:
 * it is then fetched at once, not as each script comes to it. The scripts of the main part are named for the client.
 */
export function completePage(
  page: string,
  fonts: Versions,
  scripts: Scripts,
  files: readonly string[],
): void {
  const links = [
    `<meta name="main-part" content="${scripts.main.join(' ')}">`,
    ...scripts.login.map((script) => `<link rel="modulepreload" crossorigin href="./${script}">`),
    ...files.map((file) => `<link rel="preload" as="fetch" crossorigin href="./${file}">`),
  ];
  const html = readFileSync(page, 'utf8')
    .replaceAll(/fonts\/[\w-]+\.woff2/g, (font) => fonts.get(font) ?? font)
    .replace('</head>', `${links.join('\n')}\n</head>`);
  writeFileSync(page, html);
}
