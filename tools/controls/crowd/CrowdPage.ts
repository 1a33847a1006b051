import { gameClock } from '#engine';
import { CrowdLayout } from '#layouts/Dev/Crowd';
import type { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { openArena } from '../arena';
import { Crowd } from './Crowd';

const fieldOfView = 36;

/** Five heroes among twenty monsters: what floats over them, and whether it can be read. */
export class CrowdPage extends CrowdLayout {
  private world: ECSWorld | undefined;
  private crowd: Crowd | undefined;

  constructor() {
    super();
    this.btn_volley.on('click', () => this.crowd?.volley(), this);
    this.btn_boss.on('click', () => this.crowd?.callBoss(), this);
  }

  protected override enteredStage(): void {
    super.enteredStage();
    void this.load();
    gameClock.loop(100, this, this.round);
  }

  protected override leftStage(): void {
    super.leftStage();
    gameClock.clear(this, this.round);
    this.crowd = undefined;
    this.world?.stop();
  }

  private async load(): Promise<void> {
    const arena = await openArena(this.land, fieldOfView);
    if (!arena) return;
    this.world = arena.world;
    this.crowd = new Crowd(arena.world, arena.middle, arena.away);
  }

  private round(): void {
    this.crowd?.fight();
  }
}
