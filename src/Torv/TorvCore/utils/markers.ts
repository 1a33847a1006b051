/** Marks a class whose one instance is published under a global name. */
export function bindToGlobal(name: string): (type: new () => object) => void {
  return (type) => {
    if (Reflect.get(globalThis, name) === undefined) Reflect.set(globalThis, name, new type());
    else console.error(`property is exits：${name}`);
  };
}

/** Marks a function with a name under the alias key, unless it carries one. */
export function setFunctionAlias(key: string, name: string): <F extends object>(marked: F) => F {
  return (marked) => {
    const old = Reflect.get(marked, key);
    if (old === undefined) Reflect.set(marked, key, name);
    else console.warn('property already exits:key:', key, ',value:', old, ',new value:', name);
    return marked;
  };
}
