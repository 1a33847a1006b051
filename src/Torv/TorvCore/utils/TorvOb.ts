import { autorun, configure, reaction } from 'mobx';

export { action, actionBound, observable, observableRef, runInAction, toJS } from 'mobx';

configure({ enforceActions: 'always' });

type Stop = () => void;
type ViewClass = abstract new (...args: never[]) => object;

/** What an observing view re-runs, and what stops it. */
class Binding {
  /** Marked methods by name, so that an override of a marked method counts once. */
  readonly renders = new Map<string | symbol, () => void>();
  readonly reactors = new Map<string | symbol, () => Stop>();
  isObserving = false;
  stops: Stop[] = [];
}

const bindings = new WeakMap<object, Binding>();

function bindingOf(view: object): Binding {
  let binding = bindings.get(view);
  if (!binding) {
    binding = new Binding();
    bindings.set(view, binding);
  }
  return binding;
}

/** Marks a method of an observing view that runs again whenever observed state that it read changes. */
export function render<V extends object>(
  _: (this: V) => void,
  context: ClassMethodDecoratorContext<V, (this: V) => void>,
): void {
  context.addInitializer(function () {
    bindingOf(this).renders.set(context.name, () => context.access.get(this).call(this));
  });
}

/** Marks a method of an observing view that starts a reaction and returns what stops it. */
export function reactor<V extends object>(
  _: (this: V) => Stop,
  context: ClassMethodDecoratorContext<V, (this: V) => Stop>,
): void {
  context.addInitializer(function () {
    bindingOf(this).reactors.set(context.name, () => context.access.get(this).call(this));
  });
}

/** Runs the effect with the value of the expression now and whenever that changes; returns what stops it. */
export function react<T>(expression: () => T, effect: (value: T) => void): Stop {
  const name = `react:${expression.name}_effect:${effect.name}`;
  return reaction(expression, effect, { fireImmediately: true, name });
}

/** Marks a view class whose marked methods run from the end of its load method to that of its destroy method. */
export function observer(load = 'onInit', destroy = 'onDestroyUI'): <C extends ViewClass>(type: C) => C {
  return (type) =>
    new Proxy(type, {
      construct(target, args, newTarget) {
        const view: object = Reflect.construct(target, args, newTarget);
        observe(view, load, destroy);
        return view;
      },
    });
}

function observe(view: object, load: string, destroy: string): void {
  const binding = bindingOf(view);
  if (binding.isObserving) return;
  binding.isObserving = true;
  follow(view, load, () => {
    const owner = Reflect.get(view, 'name') ?? '';
    for (const [name, run] of binding.renders) {
      binding.stops.push(autorun(run, { name: `${owner}.${String(name)}` }));
    }
    for (const start of binding.reactors.values()) binding.stops.push(start());
  });
  follow(view, destroy, () => {
    for (const stop of binding.stops.splice(0)) stop();
  });
}

/** Lets an instance do more after one of its methods. */
function follow(view: object, name: string, then: () => void): void {
  const method: unknown = Reflect.get(view, name);
  Reflect.set(view, name, (...args: unknown[]) => {
    if (typeof method === 'function') Reflect.apply(method, view, args);
    then();
  });
}
