/** Keeps what tips say, since they show only for a moment; what was said before is forgotten. It runs in the page. */
export function listenToTips(): void {
  const root = 'm' in globalThis && m.gLayerMgr?.root;
  if (!root) return;
  const heard: unknown = Reflect.get(globalThis, 'said');
  if (Array.isArray(heard)) {
    heard.length = 0;
    return;
  }
  const said: unknown[] = [];
  const add = root.addChild.bind(root);
  const addChild = (child: typeof root) => {
    said.push(...[child, ...child.children].map((part) => Reflect.get(part, 'text')));
    return add(child);
  };
  Object.assign(root, { addChild });
  Object.assign(globalThis, { said });
}
