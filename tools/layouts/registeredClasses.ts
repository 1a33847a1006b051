import { existsSync, readFileSync } from 'node:fs';

/** A class that layouts name by its path. */
export interface RegisteredClass {
  readonly name: string;
  /** Module that exports it, as other code imports it. */
  readonly module: string;
}

/** The client's list of classes for layouts. */
export const registryFile = 'src/GameConfig.ts';

const entry = /'(\w[\w/]*\/\w+)'\s*[:,]\s*(\w+)/g;
const imports = /import (?:type )?\{([^}]*)\} from '\.\/([^']+)'/g;

/** Registered classes by path ("Bus/Common/BBCodeComp"), read from the client's source. */
export function registeredClasses(): ReadonlyMap<string, RegisteredClass> {
  const source = existsSync(registryFile) ? readFileSync(registryFile, 'utf8') : '';
  const modules = new Map<string, string>();
  for (const [, names = '', path] of source.matchAll(imports)) {
    for (const name of names.split(',')) modules.set(name.trim(), `#src/${path}`);
  }
  const classes = new Map<string, RegisteredClass>();
  for (const [, path = '', name = ''] of source.matchAll(entry)) {
    const module = modules.get(name);
    if (module) classes.set(path, { name, module });
  }
  return classes;
}
