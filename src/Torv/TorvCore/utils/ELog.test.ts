import { beforeEach, expect, it } from 'vitest';
import { LOG_LEVEL, Log, type LogConsole } from './ELog';

let lines: unknown[][];
let console: LogConsole;
let log: Log;

beforeEach(() => {
  lines = [];
  const output =
    (name: string) =>
    (...values: unknown[]) =>
      void lines.push([name, ...values]);
  console = {
    log: output('log'),
    trace: output('trace'),
    warn: output('warn'),
    error: output('error'),
    info: output('info'),
    debug: output('debug'),
  };
  log = new Log(console);
});

it('writes tag, message, colour and further values to the output of the level', () => {
  const more = { a: 1 };
  log.e('broken', more);
  log.w(404);
  log.dt('here');
  log.log('', 'plain');
  log.log('X', false, false, '', LOG_LEVEL.INFO, more);
  log.e(Object.create(null));
  log.log('X', 'nowhere', false, 'red', LOG_LEVEL.NONE);
  expect(lines).toEqual([
    ['error', '%c 【--TAG:E--】: broken', 'color:red', more],
    ['warn', '%c 【--TAG:W--】: 404', 'color:#FFA500'],
    ['trace', '%c 【--TAG:D--】: here', 'color:#000000'],
    ['log', '%c  plain', 'color:#000000'],
    ['log', ' 【--TAG:X--】: ', more],
    ['error', '%c 【--TAG:E--】: [object Object]', 'color:red'],
  ]);
});

it('takes the console over, so that its lines pass the same threshold', () => {
  console.info('a', 1);
  log.logLv = LOG_LEVEL.WARN;
  console.log('dropped');
  log.d('dropped');
  console.error('b');
  log.logLv = LOG_LEVEL.NOLOG;
  expect(log.enable).toBe(false);
  console.error('dropped');
  log.logLv = LOG_LEVEL.INFO;
  log.d('c');
  expect(lines).toEqual([
    ['log', '  ', 'a', 1],
    ['error', '  ', 'b'],
    ['log', '%c 【--TAG:D--】: c', 'color:#000000'],
  ]);
});
