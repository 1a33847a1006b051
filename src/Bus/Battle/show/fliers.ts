import { AnimModelCtrl } from '#src/Bus/D3/AnimModelCtrl';
import { AnimType } from '#src/Bus/D3/modelNames';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { ModelShowComp } from '../ECS/Comps/ModelShowComp';
import type { ISkillStatusItem } from '../ECS/Comps/SkillState';
import { EAFCompType } from '../ECS/Const/CompType';

/** Who fights now, and may have drones. */
let masters: readonly IEntity[] = [];
/** The keys by which drones hang on their masters, by their rows of `cfg_mode`. */
const flying = new Map<IEntity, ReadonlyMap<number, string>>();
let areShown = true;

/** Has drones fly beside all whose skills they show, until the fight is over. */
export function callFliers(world: ECSWorld, fighters: readonly IEntity[]): void {
  masters = fighters;
  if (areShown) for (const master of masters) call(world, master);
}

export function dismissFliers(): void {
  land();
  masters = [];
}

/** The player may want to see the fighters alone; what drones do counts all the same. */
export function showFliers(isShown: boolean): void {
  land();
  areShown = isShown;
  const { world } = m.ecsCtrl;
  if (world) callFliers(world, masters);
}

export function areFliersShown(): boolean {
  return areShown;
}

/** The drone that shows a part of its master's skills, if it is to be seen. */
export function flierOf(master: IEntity, id: number): AnimModelCtrl | undefined {
  const key = flying.get(master)?.get(id);
  const flier = key === undefined ? undefined : master.node?.extD3CacheMap.get(key);
  return flier instanceof AnimModelCtrl ? flier : undefined;
}

/** Has a drone play a clip, and hover again. */
export function act(flier: AnimModelCtrl, clip: string, speed: number): void {
  flier.playAnim(clip, (how) => how === 'ended' && flier.playAnim(AnimType.idle), speed);
}

function call(world: ECSWorld, master: IEntity): void {
  const ids = master[EAFCompType.Fighter]?.skillState.skillStateItems.flatMap(fliersOf) ?? [];
  if (ids.length > 0) flying.set(master, new Map(ids.map((id) => [id, hang(world, master, id)])));
}

const fliersOf = ({ skillEf }: ISkillStatusItem): number[] => skillEf.flatMap(({ flier }) => flier ?? []);

/** Beside fighters drones are small: nobody may vanish behind them. */
const scale = 0.45;

function hang(world: ECSWorld, master: IEntity, id: number): string {
  const { url = '', xyz } = m.st.GetHeroResData(id) ?? {};
  const modelUrl = m.st.modelResRoot + url;
  return ModelShowComp.addExtModelShow(world, master, {
    nodeName: '',
    modelUrl,
    xyz,
    actsAlone: true,
    scale,
  });
}

function land(): void {
  for (const [master, keys] of flying) ModelShowComp.removeExtModelShow(master, [...keys.values()]);
  flying.clear();
}
