import { onCampaign } from '../../Common/opening/onCampaign';

const campaign = 8;
const button = 316;

/** Chests of which one may be opened, for whoever has spent enough gold. */
export class Appraisal {
  listen(): void {
    onCampaign(campaign, {
      open: () => m.main_m.unLockBtnById(button),
      close: () => m.main_m.lockBtnById(button),
    });
  }

  show(): void {}

  hasDot(): boolean {
    return false;
  }
}
