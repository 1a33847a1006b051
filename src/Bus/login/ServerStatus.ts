/** Colour of a server's lamp; the value is the frame of the lamp's picture. */
export enum EServerStatus {
  Red,
  Yellow,
  Green,
  Gray,
}

/** What players read for each status code. */
export const ServerStatusStrs: Readonly<Record<number, string>> = {
  0: '维护',
  1: '开启',
  2: '繁忙',
  3: '火爆',
  4: '爆满',
  5: '待开启',
  6: '关闭',
  9: '删除',
};

/** Colours of the state's text, by lamp. */
export const statusColors: readonly string[] = ['#ff6a5c', '#ffc332', '#62e643', '#8fa3b5'];

/** The lamps of the servers that can be entered. */
const openLamps: Readonly<Record<number, EServerStatus>> = {
  1: EServerStatus.Green,
  2: EServerStatus.Yellow,
  3: EServerStatus.Red,
  4: EServerStatus.Red,
};

/** Reads the status codes of game servers. */
export class ServerStatus {
  static getEStatus(code: number): EServerStatus {
    return openLamps[code] ?? EServerStatus.Gray;
  }

  static isOpen(status: number): boolean {
    return status in openLamps;
  }
}
