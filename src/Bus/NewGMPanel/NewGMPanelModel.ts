import type { IT_gms } from '#tables';

/** An order that the panel offers. */
export interface GmItem {
  readonly gmsCfg: IT_gms;
}

/** The orders of the tables. */
export class NewGMPanelModel {
  gmIems: readonly GmItem[] = [];

  readGMCfg(): void {
    this.gmIems = [...(m.st.table.cfg_gms?.rows.values() ?? [])].map((gmsCfg) => ({ gmsCfg }));
  }
}
