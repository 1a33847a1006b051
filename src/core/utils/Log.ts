/** A logger apart from `ELog`, with a switch of its own: silent unless `eDebug` is on. */
export class Log {
  static readonly TAG = 'UI Log:';
  /** Levels, the most severe first. */
  static readonly ERROR = 1;
  static readonly WARN = 2;
  static readonly INFO = 3;
  static readonly DEBUG = 4;
  static eDebug = false;

  static e(message: unknown, ...values: unknown[]): void {
    Log.printLog(Log.ERROR, message, ...values);
  }

  static w(message: unknown, ...values: unknown[]): void {
    Log.printLog(Log.WARN, message, ...values);
  }

  static i(message: unknown, ...values: unknown[]): void {
    Log.printLog(Log.INFO, message, ...values);
  }

  static d(message: unknown, ...values: unknown[]): void {
    Log.printLog(Log.DEBUG, message, ...values);
  }

  static printLog(level: number, message: unknown, ...values: unknown[]): void {
    if (!Log.eDebug) return;
    const line = [Log.TAG, message, ...values];
    if (level === Log.ERROR) {
      console.error(...line);
      console.trace(...line);
    } else if (level === Log.WARN) {
      console.warn(...line);
    } else if (level === Log.INFO) {
      console.log(...line);
    } else if (level === Log.DEBUG) {
      console.log(Log.TAG, `%c${message}`, 'color: green; font-size: 14px', ...values);
    }
  }
}
