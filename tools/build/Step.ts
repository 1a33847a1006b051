import type { Job } from './Job';

/** One part of the build. It runs again when a file changed that its code imports or reads. */
export interface Step {
  readonly name: string;
  /** Module whose default export does the work. */
  readonly code: string;
  /** Steps whose files it needs. */
  readonly after?: readonly string[];
}

/** The work of a step. */
export type Run = (job: Job) => void | Promise<void>;

/** What the steps found out about the content. */
export interface Report {
  /** A fault in the content: `where` names the file, table or row. Fails tests and releases. */
  error(where: string, what: string): void;
  /** Something that is named but does not exist. */
  missing(kind: string, name: string, namedBy: string): void;
}
