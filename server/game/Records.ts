import { Entry } from './Entry';
import type { Journal } from './Journal';
import { fill, type Lacking } from './startValues';

export type RecordId = number | string;

/** All records of one kind. They are plain data, changed by writing to them within `game.change`. */
export class Records<Content extends object> {
  private readonly entries = new Map<RecordId, Entry<Content>>();

  /** `start` is what a record holds unless told otherwise; `onChange` comes before each change of one. */
  constructor(
    private readonly start: Content,
    private readonly journal: Journal,
    private readonly onChange: (id: RecordId) => void,
  ) {}

  get(id: RecordId): Content | undefined {
    return this.entries.get(id)?.record;
  }

  /** Adds a record, or replaces the one of this id. */
  set(id: RecordId, data: Lacking<Content>): Content {
    const entry = this.entryOf(id, structuredClone(this.start));
    this.prepare(id);
    this.entries.set(id, entry);
    Object.assign(entry.record, data);
    fill(entry.content, this.start);
    return entry.record;
  }

  delete(id: RecordId): void {
    this.prepare(id);
    this.entries.delete(id);
  }

  *[Symbol.iterator](): Generator<Content> {
    for (const { record } of this.entries.values()) yield record;
  }

  /** Takes over a record from the database. */
  restore(id: RecordId, content: Content): void {
    fill(content, this.start);
    this.entries.set(id, this.entryOf(id, content));
  }

  /** The record as the database keeps it. */
  contentOf(id: RecordId): Content | undefined {
    return this.entries.get(id)?.content;
  }

  private entryOf(id: RecordId, content: Content): Entry<Content> {
    return new Entry(content, this.journal, () => this.onChange(id));
  }

  private prepare(id: RecordId): void {
    const before = this.entries.get(id);
    this.journal.ifUndone(() => {
      if (before) this.entries.set(id, before);
      else this.entries.delete(id);
    });
    this.onChange(id);
  }
}
