import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';
import type { Stamp } from './Job';
import type { Answer, Task } from './thread';

/** ms after which a step gets another thread, while nobody has begun some of its parts. */
const patience = 1000;

let busy = 0;

/** Runs a step on a thread, and a long one on as many as help. */
export async function runOnThreads(script: string, task: Omit<Task, 'taken'>): Promise<Stamp> {
  const taken = new Int32Array(new SharedArrayBuffer(4));
  let parts = 0;
  const started: Promise<Stamp>[] = [];
  const start = () => started.push(runOnThread(script, { ...task, taken }, (count) => (parts = count)));
  const helper = setInterval(() => {
    if ((taken[0] ?? 0) < parts && busy < availableParallelism()) start();
  }, patience);
  start();
  try {
    const stamps: Stamp[] = [];
    // others may join while one is waited for
    for (const thread of started) stamps.push(await thread);
    return stamps.reduce(join);
  } finally {
    clearInterval(helper);
  }
}

function runOnThread(script: string, task: Task, announce: (parts: number) => void): Promise<Stamp> {
  busy++;
  return new Promise<Stamp>((done, fail) => {
    const worker = new Worker(script, { workerData: task, execArgv: ['--enable-source-maps'] });
    worker.on('message', (answer: Answer) => (typeof answer === 'number' ? announce(answer) : done(answer)));
    worker.once('error', fail);
    worker.once('exit', () => fail(new Error('the thread ended early')));
  }).finally(() => busy--);
}

/** All threads say the same of the step, and each knows its own parts. */
function join(a: Stamp, b: Stamp): Stamp {
  return {
    ...a,
    errors: [...new Set([...a.errors, ...b.errors])],
    code: a.code && b.code,
    parts: { ...a.parts, ...b.parts },
  };
}
