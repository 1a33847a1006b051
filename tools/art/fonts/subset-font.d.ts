declare module 'subset-font' {
  interface Options {
    readonly targetFormat?: 'sfnt' | 'woff' | 'woff2';
    /** Tags of tables to leave out. */
    readonly dropTables?: readonly string[];
    /** Leaves out what sharpens letters on coarse screens. */
    readonly noHinting?: boolean;
  }
  /** The font with no more characters than those of the text. */
  export default function subsetFont(font: Buffer, text: string, options?: Options): Promise<Buffer>;
}
