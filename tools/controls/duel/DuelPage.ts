import { gameClock } from '#engine';
import { DuelLayout } from '#layouts/Dev/Duel';
import { MOUSE_STAGE } from '#src/Bus/Battle/EcsCtrl/Steering';
import { FightDataUtil } from '#src/Bus/Battle/fightData/FightDataUtil';
import { SkillEffectPlayer } from '#src/Bus/Battle/skillEffects/SkillEffectPlayer';
import { BattleStunt } from '#src/Bus/Battle/stunts/BattleStunt';
import { Effect3DSprite } from '#src/Bus/D3/Effect3DSprite';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import type { IT_hero, IT_skillV2 } from '#tables';
import { type Arena, openArena } from './arena';
import { Duel } from './Duel';

const fieldOfView = 32;
/** Units by which the fighters stand right of the middle, which the list covers. */
const beside = 1.2;

interface Exhibit {
  readonly hero: IT_hero;
  readonly skill: IT_skillV2;
}

/** Every skill that is seen, cast by whoever has it, and the stunts. A finger turns the camera. */
export class DuelPage extends DuelLayout {
  private arena: Arena | undefined;
  private duel: Duel | undefined;
  private exhibits: readonly Exhibit[] = [];

  constructor() {
    super();
    const stunt = BattleStunt.ins;
    this.btn_dark.on('click', () => stunt.blackScreen(2000, this.duel?.caster), this);
    this.btn_blur.on('click', () => stunt.motionBlur(1000, this.duel?.caster), this);
    this.btn_shake.on('click', () => stunt.screenVibrate(600, 0.6, 60), this);
    this.btn_slow.on('click', () => stunt.timeScale(300), this);
    for (const kind of ['down', 'up', 'out'] as const) {
      this.land.on(kind, (event) => m.gEventMgr.event(MOUSE_STAGE, event), this);
    }
    this.list_skill.selectHandler = (index) => void this.show(index);
  }

  protected override enteredStage(): void {
    super.enteredStage();
    void this.load();
    gameClock.loop(100, this, this.round);
  }

  protected override leftStage(): void {
    super.leftStage();
    gameClock.clear(this, this.round);
    BattleStunt.ins.closeRotateAround();
    SkillEffectPlayer.clearEfs();
    this.duel = undefined;
    this.arena?.world.stop();
  }

  private async load(): Promise<void> {
    const arena = await openArena(this.land, fieldOfView);
    if (!arena) return;
    await m.yd3Mgr.preloadStartRes();
    const { world, scene, middle, away } = arena;
    this.arena = arena;
    SkillEffectPlayer.setScene(scene);
    middle.x -= away.z * beside;
    middle.z += away.x * beside;
    this.duel = new Duel(world, middle, away);
    const heroes = [...m.st.table.cfg_hero.rows.values()];
    this.exhibits = heroes.flatMap((hero) =>
      hero.skill_initi.flatMap((id) => {
        const skill = m.st.getSkillItem(id);
        return skill?.skillEf ? { hero, skill } : [];
      }),
    );
    this.list_skill.fill(this.exhibits.map(({ hero, skill }) => ({ name: skill.name, who: hero.name })));
    this.list_skill.selectedIndex = 0;
  }

  private async show(index: number): Promise<void> {
    const exhibit = this.exhibits[index];
    if (!exhibit) return;
    const files = new Set(FightDataUtil.getSkillRessById(exhibit.skill.id));
    await Promise.all(
      [...files].map((url) => gPromise((done) => m.yd3Mgr.readyPool(url, Effect3DSprite, done))),
    );
    if (index !== this.list_skill.selectedIndex) return;
    this.duel?.show(exhibit.hero, exhibit.skill);
    BattleStunt.ins.openRotateAround(this.duel?.caster);
  }

  private round(): void {
    this.duel?.round();
  }
}
