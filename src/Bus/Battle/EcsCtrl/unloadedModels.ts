import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { EAFCompType } from '../ECS/Const/CompType';

/** Files of models that somebody needs and nobody has loaded, each once. */
export function unloadedModels(entities: readonly IEntity[]): string[] {
  const paths = entities.flatMap((entity) => entity[EAFCompType.ModelShowComp]?.modelRes || []);
  return [...new Set(paths)].filter((path) => !m.resMgr.getRes(path));
}
