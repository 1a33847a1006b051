import type { IT_guide } from '#tables';

/** What a step points at, as the first of its arguments. */
export const GuideTarget = { PATH: '0', CELL: '1', RECTANGLE: '2' } as const;

/** One thing that the guide asks for. */
export interface GuideStep {
  /** What is said beside the target. */
  readonly desc?: string;
  /** "finger", "locate" or "text" */
  readonly cmd: string;
  /** [kind of target, view, path, circle, cell, "x,y,w,h"] */
  readonly args?: readonly (string | number)[];
  /** ms before the step begins. */
  readonly delay?: number;
  /** ms from finding the target to pointing at it. */
  readonly fDelay?: number;
}

export interface IG_Task {
  readonly name: string;
  readonly steps: readonly GuideStep[];
  /** ms until the player may skip the rest. */
  readonly shipDelay: number;
}

/** A guide of the table; steps end before the first that can't be read. */
export function taskOf(id: number): IG_Task | undefined {
  const row = m.st.table.cfg_guide.rows.get(String(id));
  return (
    row && { name: row.name, steps: row.steps ?? numberedSteps(id, row), shipDelay: row.ship_delay * 1000 }
  );
}

function numberedSteps(id: number, row: IT_guide): GuideStep[] {
  const steps: GuideStep[] = [];
  for (let n = 1; ; n++) {
    const text: unknown = Reflect.get(row, `step_${n}`);
    if (typeof text !== 'string' || !text) return steps;
    const step = read(text);
    if (!step) {
      ELog.e(`引导步骤数据有错:id:${id},step:${n}`);
      return steps;
    }
    steps.push(step);
  }
}

function read(text: string): GuideStep | undefined {
  try {
    const step: unknown = JSON.parse(text);
    return isStep(step) ? step : undefined;
  } catch {
    return undefined;
  }
}

const isStep = (value: unknown): value is GuideStep =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
