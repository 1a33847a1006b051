import type { IT_attribute, IT_hero, IT_mode } from '#tables';
import { DataUtil } from '../../Torv/TorvCore/utils/DataUtil';
import { ConfigTables, type Id } from './ConfigTables';

const headIconRoot = 'uiRes/headicon/';
const bodyPicRoot = 'hero_pics/';
const classIconRoot = 'uiRes/common1/';

/** Ids from here on are classes of monsters. */
const firstMonsterClass = 1000;

/** Classes, models, monsters, hero levels, attributes, skills, and what heroes grow by. */
export class HeroLookups extends ConfigTables {
  readonly modelResRoot = 'd3Res/d3Models/';
  private readonly heroById = this.byId('cfg_hero');
  private readonly modelById = this.byId('cfg_mode');
  private readonly shownAttributes = this.all('cfg_attributedisplay');
  /** Classes that the player can have. */
  private t_AllRole?: ReadonlyMap<string, IT_hero>;

  readonly GetAllHeroMosterData = this.all('cfg_hero');
  readonly getMoster = this.byId('cfg_monster');
  readonly getMonsterLevel = this.byId('cfg_monsterexp');
  readonly getMosterName = this.field('cfg_monster', 'monstername');

  readonly GetRoleRankData = this.byId('cfg_herolvl');
  /** Most experience that the pool holds at a level. */
  readonly GetRoleRankLimit = this.field('cfg_herolvl', 'limit_exp');
  readonly GetRoleRankExp = this.field('cfg_herolvl', 'exp');
  readonly GetRoleRankMilitRank = this.field('cfg_herolvl', 'rank');
  readonly getArmyRankItem = this.byId('cfg_heroMilitaryrank');
  readonly getAllArmyRank = this.all('cfg_heroMilitaryrank');
  readonly getTitlePath = this.field('cfg_title', 'title_path');
  readonly getRoleUnlockItem = this.byId('cfg_roleunlock');
  readonly getHeroCreateItem = this.byId('cfg_heroCreate');
  readonly getStrengThenItem = this.byId('cfg_strengthen');

  readonly getRoleAttr = this.byId('cfg_attributedisplay');
  readonly getRoleSumAttr = this.byId('cfg_attribute');
  readonly getAttrValType = this.field('cfg_attribute', 'display_rule');
  readonly getAttribute = this.all('cfg_attribute');

  readonly getSkillItem = this.byId('cfg_skillV2');
  readonly getSkillSkin = this.field('cfg_skillV2', 'icon');
  readonly getBuffItem = this.byId('cfg_stateV2');
  readonly getStateFight = this.byId('cfg_stateNofight');
  readonly getTacticsItem = this.byId('cfg_tactics');
  readonly getAllTactics = this.all('cfg_tactics');
  readonly getAllNatures = this.all('cfg_talent');
  readonly getTalentLvs = this.all('cfg_talentGrade');
  readonly getTalentStones = this.all('cfg_talentStone');
  readonly getAllRideItem = this.all('cfg_ride');
  readonly getRideItem = this.byId('cfg_ride');
  readonly getRideMasterItem = this.byId('cfg_rideLv');
  readonly getRideRefitItem = this.byId('cfg_rideRefit');

  GetHeroData(id?: Id): IT_hero | undefined {
    const hero = this.heroById(id);
    if (!hero) this.reportMissing(`获取职业表id:${id}数据为空`);
    return hero;
  }

  GetAllHeroData(): ReadonlyMap<string, IT_hero> {
    this.t_AllRole ??= new Map(
      [...this.GetAllHeroMosterData()].filter(([, hero]) => hero.id < firstMonsterClass),
    );
    return this.t_AllRole;
  }

  GetAllHeroId(): string[] {
    return [...this.GetAllHeroMosterData().keys()];
  }

  /** Classes have no order; always nothing. */
  GetRoleFirstOrder(id?: Id): undefined {
    this.GetHeroData(id);
  }

  getProfessionName(id?: Id): string {
    return this.heroById(id)?.name ?? '';
  }

  /** Icon of the class; else the given one, else that of the tank. */
  getHeroClassIcon(icon?: string, id?: Id): string {
    return classIconRoot + (this.heroById(id)?.occupation_icon || icon || 'cj_icon_tanke.png');
  }

  GetHeroResData(modelId?: Id): IT_mode | undefined {
    const model = this.modelById(modelId);
    if (!model) this.reportMissing(`没有该模型数据${modelId}`);
    return model;
  }

  getModelRes(modelId?: Id): string | undefined {
    return path(this.modelResRoot, this.GetHeroResData(modelId)?.url);
  }

  getModelBodyPic(modelId?: Id): string | undefined {
    return path(bodyPicRoot, this.GetHeroResData(modelId)?.bodyTextureUrl);
  }

  GetHeroHeadRes(id?: Id): string | undefined {
    const hero = this.GetHeroData(id);
    return hero && path(headIconRoot, this.GetHeroResData(hero.model_id)?.headicon);
  }

  GetHeroModelRes(id?: Id): string | undefined {
    const hero = this.GetHeroData(id);
    return hero && this.getModelRes(hero.model_id);
  }

  getHeroBodyPic(id?: Id): string | undefined {
    const hero = this.GetHeroData(id);
    return hero && this.getModelBodyPic(hero.model_id);
  }

  /** The model of the class that the monster borrows its looks from. */
  getModelItemByMonsterId(id?: Id): IT_mode | undefined {
    const monster = this.getMoster(id);
    const hero = monster && this.GetHeroData(monster.profession);
    return hero && this.modelById(hero.model_id);
  }

  getMonsterHeadIcon(id?: Id): string {
    return path(headIconRoot, this.getModelItemByMonsterId(id)?.headicon) ?? '';
  }

  getMonsterModelRes(id?: Id): string | undefined {
    return path(this.modelResRoot, this.getModelItemByMonsterId(id)?.url);
  }

  getMonsterBodyPic(id?: Id): string | undefined {
    return path(bodyPicRoot, this.getModelItemByMonsterId(id)?.bodyTextureUrl);
  }

  /** Badge of a military rank. */
  getRankRes(rank: number): string {
    return `uiRes/advanced/junjie_${DataUtil.addZero(rank, 2)}.png`;
  }

  /** The attributes that a group of the hero details shows. */
  getRoleAttrByClass(group: number): IT_attribute[] {
    const attributes = this.getAttribute();
    return [...this.shownAttributes().values()]
      .filter((display) => display.group === group)
      .flatMap((display) => attributes.get(String(display.id)) ?? []);
  }
}

function path(root: string, file: string | undefined): string | undefined {
  return file ? root + file : undefined;
}
