/*
 * Parses TypeScript sources without type checking them and reduces their declarations to plain
 * data about members and their types. One reader gathers the results of all folders, so names
 * share a single space and the order of reading decides between most duplicates. Syntax that the
 * conversion doesn't cover becomes "anything" and doesn't stop the run, whereas a file that fails
 * to parse does.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type ESTree, parseSync } from 'vite';
import type { Declarations, Member, Shape, ValueType } from './ClassTypes';

const anything: ValueType = { is: 'anything' };

/** The classes, interfaces and type names that the files of some folders declare. */
export function readClasses(...folders: readonly string[]): Declarations {
  const reader = new Reader();
  for (const folder of folders) {
    for (const file of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
      // 3D classes share names with those that layouts know
      if (!file.startsWith('d3') && /(?<!\.test)\.ts$/.test(file)) reader.read(join(folder, file));
    }
  }
  // Given as lists of pairs because JSON would turn a Map into an empty object.
  return { shapes: [...reader.shapes], aliases: [...reader.aliases] };
}

class Reader {
  readonly shapes = new Map<string, Shape>();
  readonly aliases = new Map<string, ValueType>();

  read(file: string): void {
    const { program, errors } = parseSync(file, readFileSync(file, 'utf8'));
    if (errors.length > 0) throw new Error(`${file}: ${errors[0]?.message}`);
    for (const statement of program.body) {
      // Only named exports are unwrapped. A list such as `export { A }` has no declaration, hence
      // the optional checks below.
      const declared = statement.type === 'ExportNamedDeclaration' ? statement.declaration : statement;
      if (declared?.type === 'ClassDeclaration') this.readClass(declared);
      if (declared?.type === 'TSInterfaceDeclaration') this.readInterface(declared);
      if (declared?.type === 'TSTypeAliasDeclaration') {
        this.aliases.set(declared.id.name, toValueType(declared.typeAnnotation));
      }
    }
  }

  /**
   * Gathers the instance members by name; static ones and those with computed or `#private` keys
   * are left out. Methods stay in with their return type, but can't be written.
   */
  private readClass(node: ESTree.Class): void {
    if (!node.id) return;
    const members = new Map<string, Member>();
    for (const item of node.body.body) {
      if (item.type === 'StaticBlock' || item.type === 'TSIndexSignature' || item.static) continue;
      const name = nameOf(item.key);
      if (!name) continue;
      const open = item.accessibility === null || item.accessibility === 'public';
      if ('kind' in item) {
        // A setter or field that came first is kept. In the other order the setter replaces the
        // getter's entry, so a pair of accessors is writable whichever stands first.
        if (item.kind === 'get' && members.has(name)) continue;
        // A setter has its type on its parameter, a getter or method on its result.
        const parameter = item.kind === 'set' ? item.value.params[0] : undefined;
        const annotation =
          parameter && 'typeAnnotation' in parameter ? parameter.typeAnnotation : item.value.returnType;
        const type = toValueType(annotation?.typeAnnotation);
        // With no setter, `get width(): number` is not writable, but `get style(): TextStyle` is,
        // as its type is a named one.
        members.set(name, { type, writable: open && (item.kind === 'set' || isStyle(item.kind, type)) });
      } else {
        const type = item.typeAnnotation
          ? toValueType(item.typeAnnotation.typeAnnotation)
          : typeOfStart(item.value);
        members.set(name, { type, writable: open && (!item.readonly || isStyle('get', type)) });
      }
    }
    // A base that is an expression, such as a call or `a.B`, counts as none.
    const base = node.superClass?.type === 'Identifier' ? node.superClass.name : null;
    this.add(node.id.name, {
      base,
      isClass: true,
      isGeneric: node.typeParameters != null,
      members: [...members],
    });
  }

  /**
   * Takes properties only, not method signatures, and follows just the first of several extended
   * interfaces.
   */
  private readInterface(node: ESTree.TSInterfaceDeclaration): void {
    const members = new Map<string, Member>();
    for (const item of node.body.body) {
      const name = item.type === 'TSPropertySignature' ? nameOf(item.key) : null;
      if (name && item.type === 'TSPropertySignature') {
        members.set(name, {
          type: toValueType(item.typeAnnotation?.typeAnnotation),
          writable: !item.readonly,
        });
      }
    }
    const base = node.extends[0]?.expression;
    this.add(node.id.name, {
      base: base?.type === 'Identifier' ? base.name : null,
      isClass: false,
      isGeneric: false,
      members: [...members],
    });
  }

  /** Where an interface inside the engine has the name of a control, the control counts. */
  private add(name: string, shape: Shape): void {
    // A class replaces an interface read earlier, and an interface read later doesn't replace a
    // class. Between two of the same sort, the last one read wins.
    if (shape.isClass || !this.shapes.get(name)?.isClass) this.shapes.set(name, shape);
  }
}

/** Styles are read-only themselves, but their keys can be written. */
function isStyle(kind: string, type: ValueType): boolean {
  return kind === 'get' && type.is === 'named';
}

/**
 * Null stands for a name that can't be told from the key alone; callers skip such members.
 */
function nameOf(key: ESTree.PropertyKey): string | null {
  if (key.type === 'Identifier') return key.name;
  return key.type === 'Literal' ? String(key.value) : null;
}

/** Type of a field that only has a start value. */
function typeOfStart(value: ESTree.Expression | null): ValueType {
  // `= 0` gives number and `= ''` gives string. `= null`, `= -1` (an operator applied to a
  // literal) and `= new Map()` tell too little and give anything.
  if (value?.type !== 'Literal' || value.value === null) return anything;
  const type = typeof value.value;
  return type === 'string' || type === 'number' || type === 'boolean' ? { is: type } : anything;
}

/**
 * Works inwards by recursion: `(string | null)[]` becomes a list of a union of string and null. A
 * missing annotation ends in the default case.
 */
function toValueType(node: ESTree.TSType | null | undefined): ValueType {
  switch (node?.type) {
    case 'TSStringKeyword':
      return { is: 'string' };
    case 'TSNumberKeyword':
      return { is: 'number' };
    case 'TSBooleanKeyword':
      return { is: 'boolean' };
    case 'TSNullKeyword':
      return { is: 'null' };
    case 'TSLiteralType':
      return node.literal.type === 'Literal' ? { is: 'literal', value: node.literal.value } : anything;
    case 'TSUnionType':
      return { is: 'union', of: node.types.map(toValueType) };
    case 'TSArrayType':
      return { is: 'list', of: toValueType(node.elementType) };
    // Drops the operator, so `readonly string[]` is the same as `string[]`.
    case 'TSTypeOperator':
      return toValueType(node.typeAnnotation);
    case 'TSTypeReference':
      return toNamed(node);
    default:
      return anything;
  }
}

/** Types that have no members of their own. */
const derived = ['Readonly', 'Partial', 'Pick', 'Omit'];

function toNamed(node: ESTree.TSTypeReference): ValueType {
  const name = node.typeName.type === 'Identifier' ? node.typeName.name : '';
  const inner = node.typeArguments?.params[0];
  // Unwraps until another name is left: `Readonly<Partial<Style>>` gives Style. For `Pick` and
  // `Omit` the chosen keys are ignored, so all members of the first argument count.
  if (derived.includes(name)) return toValueType(inner);
  return name ? { is: 'named', name } : anything;
}
