import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Database, open, type RootDatabase } from 'lmdb';
import { Copies, readWhole } from './Copies';
import { Journal } from './Journal';
import { type RecordId, Records } from './Records';
import { holds, misfit } from './startValues';

/** The first id of a new world. */
const firstId = 10_001;

/** Ids that are reserved at once. */
const idBlock = 1000;

/**
 * All records of the server, of every kind, in memory and in one database. Whatever one `change` does is saved as a
 * whole, and lies on the disk when it is reported: not even a power cut takes it back.
 */
export class Store {
  private readonly databases: RootDatabase;
  private readonly journal = new Journal();
  private readonly kinds = new Set<string>();
  /** What saves each record that the change under way has touched, by kind and id. */
  private readonly unsaved = new Map<string, () => void>();
  private readonly ids: Database<number, string>;
  private readonly copies: Copies;
  private nextId: number;
  /** Ids below this one may have been given, whatever happened since. */
  private reservedIds: number;

  /** Refuses a folder that another server uses, and one whose database is damaged. */
  constructor(private readonly folder: string) {
    const world = join(folder, 'world');
    this.copies = new Copies(world, folder);
    this.databases = open({ path: world, maxDbs: 100 });
    this.ids = this.databases.openDB({ name: 'ids', encoding: 'json' });
    const isNew = !this.ids.doesExist('next');
    if (this.isShared()) {
      this.copies.drop();
      this.databases.close();
      throw new Error(`Another server already runs on the folder "${folder}".`);
    }
    // a number that can't be read was lower than the time
    this.nextId = isNew ? firstId : (this.read(this.ids, 'ids', 'next', Number.isSafeInteger) ?? Date.now());
    this.reservedIds = this.nextId;
  }

  /**
   * Runs a change of records: either all of it is saved and then reported, or it throws and nothing of it stays. A
   * change within another one takes back only its own part when it throws. `beforeSaving` ends the outermost one.
   */
  change<Result>(action: () => Result, beforeSaving?: () => void): Result {
    if (this.journal.isOpen) return this.journal.run(action);
    try {
      return this.journal.run(() => {
        const result = action();
        if (this.unsaved.size > 0) beforeSaving?.();
        this.save();
        return result;
      });
    } finally {
      this.unsaved.clear();
    }
  }

  /** Runs once the change under way is saved. */
  afterwards(report: () => void): void {
    this.journal.afterwards(report);
  }

  /** Runs when the change under way is taken back. */
  ifUndone(undo: () => void): void {
    this.journal.ifUndone(undo);
  }

  /** Tells whether the change under way has written to the record. */
  isChanged(kind: string, id: RecordId): boolean {
    return this.unsaved.has(keyOf(kind, id));
  }

  /** An id that nothing else ever had or gets. */
  newId(): number {
    if (this.nextId === this.reservedIds) {
      const next = this.reservedIds + idBlock;
      this.ids.putSync('next', next);
      this.reservedIds = next;
    }
    return this.nextId++;
  }

  /** Opens all records of one kind, once. `start` is what they hold unless told otherwise. */
  open<Content extends object>(kind: string, start: Content): Records<Content> {
    if (this.kinds.has(kind)) throw new Error(`There are two kinds of records named "${kind}".`);
    this.kinds.add(kind);
    const database: Database<Content, RecordId> = this.databases.openDB({ name: kind, encoding: 'json' });
    const records = new Records(start, this.journal, (id) => {
      this.unsaved.set(keyOf(kind, id), () => {
        const content = records.contentOf(id);
        if (content) database.putSync(id, content);
        else database.removeSync(id);
      });
    });
    this.refuseOthers(database, kind, start);
    const isSound = (value: unknown): value is Content => !misfit(value, start);
    for (const id of [...database.getKeys()]) {
      const content = this.read(database, kind, id, isSound) ?? this.bringBack(database, kind, id, isSound);
      if (content) records.restore(id, content);
    }
    return records;
  }

  /** The server has started with all its kinds: the copy of this start takes the place of the last one. */
  keepCopy(): void {
    this.copies.keep();
  }

  async close(): Promise<void> {
    this.copies.drop();
    await this.databases.close();
  }

  private save(): void {
    if (this.unsaved.size === 0) return;
    this.databases.transactionSync(() => {
      for (const save of this.unsaved.values()) save();
    });
  }

  /**
   * Refuses records that can be read but have another shape: another version has saved them, and to this one they would
   * look damaged. Only those that had its shape there when the server last started are.
   */
  private refuseOthers<Id extends RecordId>(
    database: Database<unknown, Id>,
    kind: string,
    start: object,
  ): void {
    const unfit = [...database.getKeys()].flatMap((id) => {
      const record = readWhole(database, id);
      const path = record === undefined ? undefined : misfit(record, start);
      return path ? [{ id, path }] : [];
    });
    if (unfit.length === 0) return;
    const last = this.copies.read(
      kind,
      unfit.map(({ id }) => id),
    );
    const others = unfit.filter(({ path }, i) => misfit(last[i], start) || !holds(last[i], path));
    const [first] = others;
    if (!first) return;
    throw new Error(
      `${others.length} records of ${kind} have another shape than this version of the server saves, such as "${first.id}" in "${first.path.join('.')}". All stay as they are: start the version that saved them, or have this one keep the new shape under a new name.`,
    );
  }

  /** Reads a value; a damaged one goes into a file of its own, and the server does without it. */
  private read<Value, Id extends RecordId>(
    database: Database<Value, Id>,
    kind: string,
    id: Id,
    isSound: (value: unknown) => boolean,
  ): Value | undefined {
    try {
      const value = database.get(id);
      if (!isSound(value)) throw new TypeError('It holds something else.');
      return value;
    } catch (error) {
      const folder = join(this.folder, 'damaged');
      const file = join(folder, `${kind}-${encodeURIComponent(id)}`);
      mkdirSync(folder, { recursive: true });
      writeFileSync(file, database.getBinary(id) ?? '');
      database.removeSync(id);
      console.error(`The record "${id}" of ${kind} is damaged and was moved to ${file}:`, error);
      return undefined;
    }
  }

  /** A damaged record goes on as it was when the server last started; one that wasn't there yet begins anew. */
  private bringBack<Content, Id extends RecordId>(
    database: Database<Content, Id>,
    kind: string,
    id: Id,
    isSound: (value: unknown) => value is Content,
  ): Content | undefined {
    const [content] = this.copies.read(kind, [id]);
    if (!isSound(content)) return undefined;
    database.putSync(id, content);
    console.error(`The record "${id}" of ${kind} goes on as it was when the server last started.`);
    return content;
  }

  /** Whoever has the database open stands on a line of this list, below its heading. */
  private isShared(): boolean {
    this.databases.readerCheck();
    return this.databases.readerList().trim().split('\n').length > 2;
  }
}

function keyOf(kind: string, id: RecordId): string {
  return `${kind} ${id}`;
}
