import { AnimModelCtrl } from '#src/Bus/D3/AnimModelCtrl';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { ModelShowComp } from '../Comps/ModelShowComp';
import { RoleInfoComp } from '../Comps/RoleInfoComp';

/** What somebody wears, as his record says it. What is left out stays as it is; 0 and "" take off. */
export interface Look {
  /** Piece of equipment that hangs on the body: a wing, or whatever has a model. */
  readonly wingId?: number;
  /** How his genes glow: class × 10000 + filled slots. */
  readonly geneUnlockId?: string;
  /** Piece of equipment that follows him. */
  readonly petId?: number;
  /** Row of the mount. */
  readonly mountId?: number;
  /** Picture over the name. */
  readonly title?: string;
}

/** Keys of what bare models wear. */
const worn = new WeakMap<AnimModelCtrl, Map<string, readonly string[]>>();

/**
 * Dresses a figure of the world: leader, hero, another player, in the city and in fights. Also a bare model, as
 * previews show it: that one has neither pet nor mount. `showsOff` adds what only the moment of unlocking has.
 */
export function dress(figure: IEntity | AnimModelCtrl, look: Look, showsOff = false): void {
  if (figure instanceof AnimModelCtrl) dressModel(figure, look, showsOff);
  else dressFigure(figure, look);
}

function dressFigure(figure: IEntity, { petId, mountId, title, ...body }: Look): void {
  const hero = RoleInfoComp.getHeroInfo(figure);
  if (hero) RoleInfoComp.updateWorn(hero, body);
  if (petId !== undefined) RoleInfoComp.updatePet(figure, petId);
  if (mountId !== undefined) RoleInfoComp.updateRide(figure, mountId);
  if (title !== undefined) RoleInfoComp.updateTitle(figure, title);
}

function dressModel(model: AnimModelCtrl, { wingId, geneUnlockId }: Look, showsOff: boolean): void {
  if (wingId !== undefined) {
    const wing = wingId ? ModelShowComp.getEquipExtModelCfg(wingId) : undefined;
    change(model, 'wing', wing ? [wing] : [], (cfg) => model.addExtModel(cfg));
  }
  if (geneUnlockId === undefined) return;
  const effects = geneUnlockId ? ModelShowComp.getGeneUnlockEfCfgs(geneUnlockId, showsOff) : [];
  change(model, 'glow', effects, (cfg) => model.playModelEf(cfg));
}

/** Puts one kind of things in place of what the model had of it. */
function change<T extends object>(
  model: AnimModelCtrl,
  kind: string,
  things: readonly T[],
  add: (thing: T & { cacheKey: string }) => void,
): void {
  const all = worn.get(model) ?? new Map<string, readonly string[]>();
  worn.set(model, all);
  for (const key of all.get(kind) ?? []) model.removeExtD3(key);
  const keys = things.map((_, i) => `${kind}${i}`);
  all.set(kind, keys);
  for (const [i, thing] of things.entries()) add({ ...thing, cacheKey: keys[i] ?? kind });
}
