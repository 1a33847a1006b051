import { Box } from '#engine';
import { startModules } from '../startModules';
import { purse } from './Purse';
import { WorkshopView } from './WorkshopView';

/** A view of the game between the pages of controls, with the popups that it opens. */
export class WorkshopPage extends Box {
  constructor() {
    super();
    Object.assign(this, { left: 0, right: 0, top: 0, bottom: 0, hit: 'through' });
  }

  protected override enteredStage(): void {
    super.enteredStage();
    void this.open();
  }

  protected override leftStage(): void {
    super.leftStage();
    m.uiMgr.hideUI(WorkshopView);
  }

  private async open(): Promise<void> {
    await startModules(this);
    Object.assign(m, { YMain: purse });
    await m.uiMgr.showUI(WorkshopView);
  }
}
