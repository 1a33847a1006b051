import type { IT_attribute, IT_hero, IT_mode } from '#tables';
import { DataUtil } from '../../Torv/TorvCore/utils/DataUtil';
import type { ConfigTables, Id } from './ConfigTables';

const headIconRoot = 'uiRes/headicon/';
const bodyPicRoot = 'hero_pics/';
const classIconRoot = 'uiRes/common1/';

/** Ids from here on are classes of monsters. */
const firstMonsterClass = 1000;

export type HeroLookups = ReturnType<typeof heroLookups>;

/** Classes, models, monsters, hero levels, attributes, skills, and what heroes grow by. */
export function heroLookups(tables: ConfigTables) {
  const heroById = tables.byId('cfg_hero');
  const modelById = tables.byId('cfg_mode');
  const shownAttributes = tables.all('cfg_attributedisplay');
  /** Classes that the player can have. */
  let t_AllRole: undefined | ReadonlyMap<string, IT_hero>;
  const heros = {
    modelResRoot: 'd3Res/d3Models/',

    GetAllHeroMosterData: tables.all('cfg_hero'),
    getMoster: tables.byId('cfg_monster'),
    getMonsterLevel: tables.byId('cfg_monsterexp'),
    getMosterName: tables.field('cfg_monster', 'monstername'),

    GetRoleRankData: tables.byId('cfg_herolvl'),
    /** Most experience that the pool holds at a level. */
    GetRoleRankLimit: tables.field('cfg_herolvl', 'limit_exp'),
    GetRoleRankExp: tables.field('cfg_herolvl', 'exp'),
    GetRoleRankMilitRank: tables.field('cfg_herolvl', 'rank'),
    getArmyRankItem: tables.byId('cfg_heroMilitaryrank'),
    getAllArmyRank: tables.all('cfg_heroMilitaryrank'),
    getTitlePath: tables.field('cfg_title', 'title_path'),
    getRoleUnlockItem: tables.byId('cfg_roleunlock'),
    getHeroCreateItem: tables.byId('cfg_heroCreate'),
    getStrengThenItem: tables.byId('cfg_strengthen'),

    getRoleAttr: tables.byId('cfg_attributedisplay'),
    getRoleSumAttr: tables.byId('cfg_attribute'),
    getAttrValType: tables.field('cfg_attribute', 'display_rule'),
    getAttribute: tables.all('cfg_attribute'),

    getSkillItem: tables.byId('cfg_skillV2'),
    getSkillSkin: tables.field('cfg_skillV2', 'icon'),
    getBuffItem: tables.byId('cfg_stateV2'),
    getStateFight: tables.byId('cfg_stateNofight'),
    getTacticsItem: tables.byId('cfg_tactics'),
    getAllTactics: tables.all('cfg_tactics'),
    getAllNatures: tables.all('cfg_talent'),
    getTalentLvs: tables.all('cfg_talentGrade'),
    getTalentStones: tables.all('cfg_talentStone'),
    getAllRideItem: tables.all('cfg_ride'),
    getRideItem: tables.byId('cfg_ride'),
    getRideMasterItem: tables.byId('cfg_rideLv'),
    getRideRefitItem: tables.byId('cfg_rideRefit'),

    GetHeroData(id?: Id): IT_hero | undefined {
      const hero = heroById(id);
      if (!hero) tables.reportMissing(`获取职业表id:${id}数据为空`);
      return hero;
    },

    GetAllHeroData(): ReadonlyMap<string, IT_hero> {
      t_AllRole ??= new Map(
        [...heros.GetAllHeroMosterData()].filter(([, hero]) => hero.id < firstMonsterClass),
      );
      return t_AllRole;
    },

    GetAllHeroId(): string[] {
      return [...heros.GetAllHeroMosterData().keys()];
    },

    /** Classes have no order; always nothing. */
    GetRoleFirstOrder(id?: Id): undefined {
      heros.GetHeroData(id);
    },

    getProfessionName(id?: Id): string {
      return heroById(id)?.name ?? '';
    },

    /** Icon of the class; else the given one, else that of the tank. */
    getHeroClassIcon(icon?: string, id?: Id): string {
      return classIconRoot + (heroById(id)?.occupation_icon || icon || 'cj_icon_tanke.png');
    },

    GetHeroResData(modelId?: Id): IT_mode | undefined {
      const model = modelById(modelId);
      if (!model) tables.reportMissing(`没有该模型数据${modelId}`);
      return model;
    },

    getModelRes(modelId?: Id): string | undefined {
      return path(heros.modelResRoot, heros.GetHeroResData(modelId)?.url);
    },

    getModelBodyPic(modelId?: Id): string | undefined {
      return path(bodyPicRoot, heros.GetHeroResData(modelId)?.bodyTextureUrl);
    },

    GetHeroHeadRes(id?: Id): string | undefined {
      const hero = heros.GetHeroData(id);
      return hero && path(headIconRoot, heros.GetHeroResData(hero.model_id)?.headicon);
    },

    GetHeroModelRes(id?: Id): string | undefined {
      const hero = heros.GetHeroData(id);
      return hero && heros.getModelRes(hero.model_id);
    },

    getHeroBodyPic(id?: Id): string | undefined {
      const hero = heros.GetHeroData(id);
      return hero && heros.getModelBodyPic(hero.model_id);
    },

    /** The model of the class that the monster borrows its looks from. */
    getModelItemByMonsterId(id?: Id): IT_mode | undefined {
      const monster = heros.getMoster(id);
      const hero = monster && heros.GetHeroData(monster.profession);
      return hero && modelById(hero.model_id);
    },

    getMonsterHeadIcon(id?: Id): string {
      return path(headIconRoot, heros.getModelItemByMonsterId(id)?.headicon) ?? '';
    },

    getMonsterModelRes(id?: Id): string | undefined {
      return path(heros.modelResRoot, heros.getModelItemByMonsterId(id)?.url);
    },

    getMonsterBodyPic(id?: Id): string | undefined {
      return path(bodyPicRoot, heros.getModelItemByMonsterId(id)?.bodyTextureUrl);
    },

    /** Badge of a military rank. */
    getRankRes(rank: number): string {
      return `uiRes/advanced/junjie_${DataUtil.addZero(rank, 2)}.png`;
    },

    /** The attributes that a group of the hero details shows. */
    getRoleAttrByClass(group: number): IT_attribute[] {
      const attributes = heros.getAttribute();
      return [...shownAttributes().values()]
        .filter((display) => display.group === group)
        .flatMap((display) => attributes.get(String(display.id)) ?? []);
    },
  };
  return heros;
}

function path(root: string, file: string | undefined): string | undefined {
  return file ? root + file : undefined;
}
