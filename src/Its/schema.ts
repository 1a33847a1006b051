import {
  finite,
  type GenericSchema,
  type InferOutput,
  integer,
  number,
  type ObjectEntries,
  picklist,
  pipe,
  rawCheck,
  strictObject,
  string,
  union,
} from 'valibot';

export {
  array as list,
  optional,
  picklist,
  strictObject as record,
  strictTuple as entry,
  union,
} from 'valibot';

/** Declares a configuration table by the kind of each cell; a cell that is not `optional` stands in every row. */
export function table<const Cells extends ObjectEntries>(cells: Cells) {
  return strictObject(cells);
}

/** A row as the client reads it. All callers share it, so nobody may change it. */
export type Row<Table extends GenericSchema> = Fixed<InferOutput<Table>>;
type Fixed<T> = T extends object ? { readonly [Key in keyof T]: Fixed<T[Key]> } : T;

export const text = string();
export const num = pipe(number(), finite());
export const int = pipe(number(), integer());
/** 1 is yes; 0 and an empty cell are no. */
export const flag = picklist([0, 1]);
/** A number, or a text that `evalFormula` turns into one. */
export const formula = union([num, text]);
/** The row's own id; nobody writes it, the build fills it in. */
export const id = int;

/** The rows at hand; the content build sets it before it checks references. */
export const rowsAtHand = { has: (_table: string, _id: number): boolean => true };

/** The id of a row of another table; 0 is none. */
export function ref(table: `cfg_${string}`) {
  return pipe(
    int,
    rawCheck(({ dataset, addIssue }) => {
      const id = dataset.typed ? dataset.value : 0;
      if (id !== 0 && !rowsAtHand.has(table, id)) addIssue({ message: `${table} ${id}` });
    }),
  );
}
