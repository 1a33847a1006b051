import { ServerTime } from '#src/Sys/ServerTime';

/** What the server last told of something: a `Held`, or something like it. */
interface Told {
  readonly value: unknown;
  load(): Promise<unknown>;
}

/** Has records that count by the day asked for anew when one begins, if they are known: red dots live on them. */
export function renewDaily(...records: readonly Told[]): void {
  ServerTime.newDay.add(() => {
    for (const told of records) if (told.value !== undefined) void told.load();
  });
}
