import { FormulaUtil } from '#src/Torv/TorvCore/utils/FormulaUtil';
import type { IFighterBaseData } from '../ECS/Comps/FighterData';

const references = /#[A-Z]@\w+#/g;

/** The value of "#A@name#", an attribute of the caster, or of "#D@name#", one of the target. */
export function getAttForStr(text: string, caster: IFighterBaseData, target: IFighterBaseData): number {
  const reference = text.replaceAll('#', '');
  const [side, key] = reference.split('@');
  if (key === undefined) return fail(`获取属性出错:${reference}`);
  if (side !== 'A' && side !== 'D') return fail(`目标标志符号错误:${reference}`);
  const value: unknown = Reflect.get(side === 'A' ? caster : target, key);
  if (typeof value !== 'number' || Number.isNaN(value)) return fail(`不存在这个属性:${key},${reference}`);
  return value;
}

/** The value of a number or of a text in which attributes stand for their values; an empty cell is 0. */
export function getFormulaValue(
  caster: IFighterBaseData,
  target: IFighterBaseData,
  formula: number | string | undefined,
): number {
  if (typeof formula !== 'string') return formula ?? 0;
  const text = formula.replace(references, (reference) => String(getAttForStr(reference, caster, target)));
  return FormulaUtil.evalFormula(text);
}

function fail(message: string): 0 {
  ELog.e(message);
  return 0;
}
