import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';

/** A class that layouts name by its path. */
export interface RegisteredClass {
  readonly name: string;
  /** Module that exports it, as other code imports it. */
  readonly module: string;
}

const root = 'src';

const entry = /'(\w[\w/]*\/\w+)'\s*[:,]\s*(\w+)/g;
const imports = /import (?:type )?\{([^}]*)\} from '\.\/([^']+)'/g;

/** Files in which the client's features name their classes for layouts. */
export function registryFiles(): string[] {
  const files = readdirSync(`${root}/Bus`, { recursive: true, encoding: 'utf8' });
  return files
    .map((file) => posix.join('Bus', file.replaceAll('\\', '/')))
    .filter((file) => posix.basename(file) === 'feature.ts')
    .map((file) => posix.join(root, file));
}

/** Registered classes by path ("Bus/Common/BBCodeComp"), read from the client's source. */
export function registeredClasses(): ReadonlyMap<string, RegisteredClass> {
  const classes = new Map<string, RegisteredClass>();
  for (const file of registryFiles()) {
    const source = readFileSync(file, 'utf8');
    const folder = posix.relative(root, posix.dirname(file));
    const modules = new Map<string, string>();
    for (const [, names = '', path = ''] of source.matchAll(imports)) {
      for (const name of names.split(',')) modules.set(name.trim(), `#src/${posix.join(folder, path)}`);
    }
    for (const [, path = '', name = ''] of source.matchAll(entry)) {
      const module = modules.get(name);
      if (module) classes.set(path, { name, module });
    }
  }
  return classes;
}
