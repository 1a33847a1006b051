import { relative } from 'node:path';
import type { Plugin, Rolldown } from 'vite';

/** 3D, observed state and tables, which only the main part needs. */
const heavy = /\/(?:node_modules\/(?:three|mobx)|engine\/d3|src\/Its|build\/types\/tables\.ts)\b/;

/** Keeps the login part small, since players wait for it. */
export class LoginGuard {
  private readonly imports = new Map<string, readonly string[]>();

  /** Notes who imports what while the client is bundled. */
  readonly plugin: Plugin = {
    name: 'login-guard',
    moduleParsed: ({ id, importedIds }) => void this.imports.set(id, importedIds),
  };

  /** Fails when these scripts hold code of the main part, and names the imports that brought it. */
  check(scripts: readonly Rolldown.OutputChunk[]): void {
    const held = scripts.flatMap(({ modules }) =>
      Object.entries(modules).flatMap(([id, { renderedLength }]) => (renderedLength > 0 ? [id] : [])),
    );
    if (!held.some((id) => heavy.test(id))) return;
    const ways = held.flatMap((id) =>
      heavy.test(id)
        ? []
        : (this.imports.get(id) ?? [])
            .filter((imported) => heavy.test(imported))
            .map((imported) => `${relative('.', id)} imports ${relative('.', imported)}`),
    );
    throw new Error(`The login part would hold code of the main part:\n${ways.join('\n')}`);
  }
}
