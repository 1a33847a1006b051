import type { LayoutValue } from './LayoutFile';

type Props = Readonly<Record<string, LayoutValue>>;
type Fields = Record<string, unknown>;
type Write = (this: unknown, value: unknown) => void;

/** A property that gets a node of the same layout once all are there. */
export interface Link {
  readonly target: object;
  readonly key: string;
  readonly ref: string;
}

/** One property of a layout node: how it is written, and with what. */
interface Step {
  readonly write: Write;
  readonly value: unknown;
}

/** What is done for the properties of one part of a layout, which is built again and again. */
interface Plan {
  readonly type: object;
  readonly steps: readonly Step[];
  readonly refs: readonly (readonly [key: string, ref: string])[];
}

const plans = new WeakMap<Props, Plan>();
/** Writing by a name that is known only at run time is slow; so how a class takes a name is looked up once. */
const writers = new WeakMap<object, Map<string, Write>>();

/** Writes a layout's properties; those that name a node are added to the links. */
export function writeProps(target: object, props: Props, links: Link[]): void {
  const type = Object.getPrototypeOf(target) as object;
  let plan = plans.get(props);
  if (plan?.type !== type) {
    plan = makePlan(type, props);
    plans.set(props, plan);
  }
  for (const { write, value } of plan.steps) write.call(target, value);
  for (const [key, ref] of plan.refs) links.push({ target, key, ref });
}

function makePlan(type: object, props: Props): Plan {
  const steps: Step[] = [];
  const refs: [string, string][] = [];
  for (const [key, value] of Object.entries(props)) {
    const ref = refOf(value);
    if (ref !== null) refs.push([key, ref]);
    else steps.push({ write: isRecord(value) ? mergeInto(key) : writerOf(type, key), value });
  }
  return { type, steps, refs };
}

function writerOf(type: object, key: string): Write {
  const known = writers.get(type) ?? new Map<string, Write>();
  writers.set(type, known);
  const write = known.get(key) ?? setterOf(type, key) ?? assignTo(key);
  known.set(key, write);
  return write;
}

function setterOf(type: object, key: string): Write | null {
  for (let level: object | null = type; level; level = Object.getPrototypeOf(level)) {
    const property = Object.getOwnPropertyDescriptor(level, key);
    if (property) return property.set ?? null;
  }
  return null;
}

const assignTo = (key: string): Write =>
  function (this: unknown, value: unknown): void {
    (this as Fields)[key] = value;
  };

/** A style, say: its keys are written, the object stays. */
const mergeInto = (key: string): Write =>
  function (this: unknown, value: unknown): void {
    const fields = this as Fields;
    const present = fields[key];
    if (typeof present === 'object' && present !== null) Object.assign(present, value);
    else fields[key] = value;
  };

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function refOf(value: LayoutValue | undefined): string | null {
  return isRecord(value) && 'ref' in value && typeof value.ref === 'string' ? value.ref : null;
}
