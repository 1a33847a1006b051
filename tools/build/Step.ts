/** One part of the build. It runs again when a file among its inputs changed or an output is missing. */
export interface Step {
  readonly name: string;
  /** Files and folders, relative to the project; the step's own code belongs to them. */
  readonly inputs: readonly string[];
  /** Files and folders that exist after a run. */
  readonly outputs: readonly string[];
  /** Set for long steps that read nothing which others write: they run beside the others. */
  readonly needsNoOther?: true;
  run(report: Report): Promise<void>;
}

/** What the steps found out about the content. */
export interface Report {
  /** A fault in the content: `where` names the file, table or row. Fails tests and releases. */
  error(where: string, what: string): void;
  /** Something that is named but does not exist. */
  missing(kind: string, name: string, namedBy: string): void;
}
