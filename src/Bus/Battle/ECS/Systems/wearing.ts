import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { AnimComp } from '../Comps/AnimComp';
import { ModelShowComp } from '../Comps/ModelShowComp';
import { playerOf, RoleInfoComp } from '../Comps/RoleInfoComp';
import type { ExternalD3ShowComp } from '../Comps/WornComps';
import { EAFCompType } from '../Const/CompType';
import type { LECSNode } from '../LECSNode';

const { ExternalD3ShowComp: Ext, MountShowComp: Mount, PetShowComp: Pet, Animation } = EAFCompType;

/** Puts on a model what was asked for, and takes off what is no longer worn. `seconds` since the last frame. */
export function wear(entity: IEntity, node: LECSNode, seconds: number): void {
  const ext = entity[Ext];
  if (ext) wearExtras(ext, node);
  if (entity[Mount]) ride(entity, node);
  if (entity[Pet]) leadPet(entity, node, seconds);
}

/** Leaves a model as it came; whoever had it asks for his things again with the next one. */
export function undress(entity: IEntity, node: LECSNode): void {
  const { [Mount]: mount, [Pet]: pet } = entity;
  ModelShowComp.removeAllBindEfShow(entity);
  ModelShowComp.removeAllExtModelShow(entity);
  if (mount) Object.assign(mount, { needRide: false, needUnRide: true });
  if (pet) Object.assign(pet, { needFollow: false, needUnFollow: true });
  wear(entity, node, 0);
  const hero = RoleInfoComp.getHeroInfo(entity);
  if (hero) Object.assign(hero, { needUpdateGeneUnlockEfShow: true, needUpdateWingModelShow: true });
  const player = playerOf(entity);
  if (player) Object.assign(player, { needUpdateMount: true, needUpdatePet: true });
}

function wearExtras(ext: ExternalD3ShowComp, node: LECSNode): void {
  for (const { cacheKey } of ext.needRemoveBindEfCfgs.splice(0)) node.removeExtD3(cacheKey ?? '');
  for (const [key, cfg] of ext.needAddBindEfMap) {
    ext.addedBindEfCfgMap.set(key, cfg);
    node.playModelEf(cfg);
  }
  ext.needAddBindEfMap.clear();
  for (const { cacheKey } of ext.needRemoveExtModelCfgs.splice(0)) node.removeExtD3(cacheKey ?? '');
  for (const [key, cfg] of ext.needAddExtModelMap) {
    ext.addedExtModelCfgMap.set(key, cfg);
    node.addExtModel(cfg);
  }
  ext.needAddExtModelMap.clear();
}

function ride(entity: IEntity, node: LECSNode): void {
  const mount = entity[Mount];
  if (mount?.needUnRide) {
    mount.needUnRide = false;
    mount.isRided = false;
    node.unRideMount();
    playAgain(entity);
  }
  if (!mount?.needRide) return;
  mount.needRide = false;
  node.setMount(mount.mountModelRes, () => {
    mount.isRided = true;
    playAgain(entity);
  });
}

/** On foot and on a mount the same clip looks different. */
function playAgain(entity: IEntity): void {
  const anim = entity[Animation];
  if (anim) AnimComp.setAnimType(anim, anim.animName, anim.isUnCross, anim.endToIdle);
}

function leadPet(entity: IEntity, node: LECSNode, seconds: number): void {
  const pet = entity[Pet];
  if (pet?.needUnFollow) {
    pet.needUnFollow = false;
    pet.isFollowed = false;
    node.unSetPetFollow();
  }
  if (pet?.needFollow) {
    pet.needFollow = false;
    node.setPetFollow(pet.petModelRes, pet.followOffset);
    pet.isFollowed = true;
  }
  if (pet?.isFollowed) node.updatePetFollow(seconds);
}
