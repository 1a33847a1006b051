import { QualityColor } from '#src/Const/QualityColor';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import type { GivenGene } from '#src/Its/Goods';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { openGenesTip, openItemsTip } from './detailTips';

/** An item, currency or gene as cells show it. */
export interface Thing {
  readonly name: string;
  readonly frame: string | undefined;
  /** Of the name, by its quality. */
  readonly color?: string | undefined;
  readonly skin: string;
  /** How many, from two on. */
  readonly num: string;
  /** Of a gene. */
  readonly stars?: number;
  /** Head of the class that alone may carry a gene. */
  readonly role_skin?: string;
  /** Tells what it is. */
  readonly tip?: () => unknown;
}

type GeneEntry = readonly [id: number, star: number, level: number] | GivenGene;

/** Nothing, and a line in the log, for an item without a row. */
export function itemThing([id, amount = 1]: readonly [id: number, amount?: number]): Thing[] {
  const item = m.st.GetItemData(id);
  if (!item) return leaveOut(`cfg_item ${id}`);
  const { name, rare, src: skin } = item;
  const look = { frame: rareFrameSrc[rare], color: QualityColor[rare], skin };
  return [{ name, ...look, num: countOf(amount), tip: () => openItemsTip(id) }];
}

export function geneThing([id, star, level, amount = 1, ...ofClass]: GeneEntry): Thing[] {
  const gene = m.st.GetGeneItemData(id);
  if (!gene) return leaveOut(`cfg_gene ${id}`);
  const { name, icon: skin } = gene;
  const frame = rareFrameSrc[m.st.getGeneLvItem(level)?.quality ?? 1];
  const tip = (): unknown => openGenesTip([id, star, level, ...ofClass]);
  const [classId] = ofClass;
  const role_skin = (classId && m.st.GetHeroHeadRes(classId)) || '';
  return [{ name, frame, skin, num: countOf(amount), stars: star, role_skin, tip }];
}

export const countOf = (amount: number): string => (amount > 1 ? `x${numTranfer(amount)}` : '');

function leaveOut(row: string): [] {
  m.st.reportMissing(`${row} 不存在`);
  return [];
}
