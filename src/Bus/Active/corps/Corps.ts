import { onCampaign } from '../../Common/opening/onCampaign';

const campaign = 7;
const button = 315;

/** Who has come how far, counted three times in a week. */
export class Corps {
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
