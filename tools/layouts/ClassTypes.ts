/** A type, as far as the values of layout files can meet it. */
export type ValueType =
  | { readonly is: 'anything' | 'string' | 'number' | 'boolean' | 'null' }
  | { readonly is: 'literal'; readonly value: unknown }
  | { readonly is: 'list'; readonly of: ValueType }
  | { readonly is: 'union'; readonly of: readonly ValueType[] }
  /** A class, interface or alias by its name. */
  | { readonly is: 'named'; readonly name: string };

export interface Member {
  readonly type: ValueType;
  /** False for what a layout can't write: methods, hidden and read-only members. */
  readonly writable: boolean;
}

export interface Shape {
  readonly base: string | null;
  readonly isClass: boolean;
  readonly isGeneric: boolean;
  readonly members: readonly (readonly [name: string, member: Member])[];
}

/** What sources declare, by name. */
export interface Declarations {
  readonly shapes: readonly (readonly [name: string, shape: Shape])[];
  readonly aliases: readonly (readonly [name: string, type: ValueType])[];
}

const anything: ValueType = { is: 'anything' };

/** Classes, interfaces and type names that layouts meet. */
export class ClassTypes {
  private readonly shapes: ReadonlyMap<string, Shape>;
  private readonly members: ReadonlyMap<string, ReadonlyMap<string, Member>>;
  private readonly aliases: ReadonlyMap<string, ValueType>;

  constructor({ shapes, aliases }: Declarations) {
    this.shapes = new Map(shapes);
    this.members = new Map(shapes.map(([name, { members }]) => [name, new Map(members)]));
    this.aliases = new Map(aliases);
  }

  /** A member with that name, own or inherited; of a class that stands elsewhere any. */
  member(name: string, key: string): Member | null {
    const shape = this.shapes.get(name);
    if (!shape) return { type: anything, writable: true };
    return this.members.get(name)?.get(key) ?? (shape.base ? this.member(shape.base, key) : null);
  }

  /** Whether a class is made for what it holds, as lists are. */
  isGeneric(name: string): boolean {
    return this.shapes.get(name)?.isGeneric ?? false;
  }

  /** Whether a value of a layout file fits a type; `{ref}` fits every class. */
  accepts(type: ValueType, value: unknown): boolean {
    switch (type.is) {
      case 'anything':
        return true;
      case 'null':
        return value === null;
      case 'literal':
        return value === type.value;
      case 'union':
        return type.of.some((part) => this.accepts(part, value));
      case 'list':
        return Array.isArray(value) && value.every((item) => this.accepts(type.of, item));
      case 'named':
        return this.acceptsNamed(type.name, value);
      default:
        return typeof value === type.is;
    }
  }

  private acceptsNamed(name: string, value: unknown): boolean {
    const alias = this.aliases.get(name);
    if (alias) return this.accepts(alias, value);
    const shape = this.shapes.get(name);
    if (!shape) return true;
    if (typeof value !== 'object' || value === null) return false;
    if (shape.isClass && 'ref' in value) return true;
    return Object.entries(value).every(([key, part]) => {
      const member = this.member(name, key);
      return member !== null && this.accepts(member.type, part);
    });
  }
}
