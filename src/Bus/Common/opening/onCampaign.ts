import { hear } from '#src/Torv/TorvCore/Net/hear';

interface Campaign {
  /** Also runs when the server repeats that it is open. */
  open(): void;
  close(): void;
}

/** Has a feature open and close with the timed campaign that it belongs to. */
export function onCampaign(id: number, { open, close }: Campaign): void {
  hear(10480004, ({ campaign_id, is_open }) => {
    if (campaign_id !== id) return;
    if (is_open === 1) open();
    if (is_open === 0) close();
  });
}
