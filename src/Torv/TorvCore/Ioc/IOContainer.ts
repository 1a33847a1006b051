type Type<T extends object = object> = new () => T;

/** Makes objects of the classes that are registered in it. */
export class IOContainer {
  readonly providerMap = new Map<Type, Type>();

  setProvider<T extends object>(type: Type<T>, provider: Type<T>): void {
    this.providerMap.set(type, provider);
  }

  /** A new object of the class that stands for the type. */
  getInstance<T extends object>(type: Type<T>): T {
    const provider = this.providerMap.get(type);
    const instance = provider && new provider();
    if (!(instance instanceof type)) throw new Error(`Nothing is registered for ${type.name}`);
    return instance;
  }
}

/** Takes the classes whose mark names no container. */
export const rootContainer = new IOContainer();

/** Marks a class as its own provider, under an alias if there is none yet. */
export function Injectable(container = rootContainer, alias?: string): (type: Type) => void {
  return (type) => {
    const known: unknown = Reflect.get(type, 'alias');
    if (alias && known) console.warn('注入类型的alias 不为空', known);
    else if (alias) Reflect.set(type, 'alias', alias);
    container.setProvider(type, type);
  };
}

/** Fills a field with one object that all instances of the class share. */
export function Inject<T extends object>(
  type: Type<T>,
  container = rootContainer,
): (_: undefined, context: ClassFieldDecoratorContext<object, T>) => () => T {
  const shared = container.getInstance(type);
  return () => () => shared;
}
