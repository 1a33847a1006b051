/** Reads what the build needs to know from a font file (".otf"). */
export class Sfnt {
  /** Tables by tag, in the order of the file. */
  readonly tables = new Map<string, Buffer>();
  private numbers: ReadonlyMap<string, number> | null = null;

  constructor(readonly file: Buffer) {
    const count = file.readUInt16BE(4);
    for (let entry = 12; entry < 12 + count * 16; entry += 16) {
      const offset = file.readUInt32BE(entry + 8);
      const table = file.subarray(offset, offset + file.readUInt32BE(entry + 12));
      this.tables.set(file.toString('latin1', entry, entry + 4), table);
    }
  }

  has(character: string): boolean {
    return this.glyphs.has(character);
  }

  /** Width that a character takes in a line, as a share of the font size. */
  advance(character: string): number {
    const count = this.table('hhea').readUInt16BE(34);
    const glyph = Math.min(this.glyphs.get(character) ?? 0, count - 1);
    return this.table('hmtx').readUInt16BE(glyph * 4) / this.table('head').readUInt16BE(18);
  }

  /** Number of each character's outline. */
  private get glyphs(): ReadonlyMap<string, number> {
    this.numbers ??= readCharacters(this.table('cmap'));
    return this.numbers;
  }

  private table(tag: string): Buffer {
    const table = this.tables.get(tag);
    if (!table) throw new Error(`The font has no table "${tag}".`);
    return table;
  }
}

/** Takes the subtable that lists characters in groups (format 12), which every whole CJK font has. */
function readCharacters(cmap: Buffer): Map<string, number> {
  const glyphs = new Map<string, number>();
  for (let i = 0; i < cmap.readUInt16BE(2); i++) {
    const table = cmap.subarray(cmap.readUInt32BE(8 + i * 8));
    if (table.readUInt16BE(0) !== 12) continue;
    for (let group = 16; group < 16 + table.readUInt32BE(12) * 12; group += 12) {
      const first = table.readUInt32BE(group);
      const last = table.readUInt32BE(group + 4);
      const glyph = table.readUInt32BE(group + 8);
      for (let code = first; code <= last; code++)
        glyphs.set(String.fromCodePoint(code), glyph + code - first);
    }
    return glyphs;
  }
  throw new Error('The font lists its characters in no form that can be read.');
}
