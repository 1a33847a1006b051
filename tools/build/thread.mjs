// Runs one step of the build, whose name it gets, on a thread of its own.
import { parentPort, workerData } from 'node:worker_threads';
import { runnerImport } from 'vite';

const { module } = await runnerImport('./tools/build/runStep.ts', { configFile: false, logLevel: 'warn' });
parentPort.postMessage(await module.runStepNamed(workerData));
