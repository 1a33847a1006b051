import { onCampaign } from '../../Common/opening/onCampaign';

const campaign = 10;
const button = 318;

/** The hunt: caves full of miners, a board to dig, and a shop for what it yields. */
export class Hunt {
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
