import type { LEventMgr } from '../../TorvEngine/Event/LEventMgr';
import type { Listener } from '../utils/Listeners';
import type { NetFrame } from './INet';

/** Events of the socket itself; pushes are named by their protocol id. */
export enum SocketEventType {
  ON_OPEN = 'ON_OPEN',
  /** With the decoded frame. */
  ON_MSG = 'ON_MSG',
  ON_Err = 'ON_Err',
  ON_CLOSE = 'ON_CLOSE',
}

/** One WebSocket at a time, with listeners that outlive it. */
export abstract class WebSkNet {
  private socket: WebSocket | null = null;
  private url = '';
  private connected = false;
  private connectCb: ((isOk: boolean) => void) | undefined;

  /** The dispatcher of socket and push events. */
  abstract getEventMgr(): LEventMgr;
  protected abstract decodeHandler(message: unknown): NetFrame | undefined;

  /**
   * Replaces the socket. `connectCb` hears true when it opens and false at each of its errors; a call while
   * another socket is still connecting does nothing. A plain address needs a port.
   */
  connect(
    host: string,
    port: string | undefined,
    connectCb?: (isOk: boolean) => void,
    _handShakeCb?: unknown,
    isSSH = false,
  ): void {
    if (this.socket?.readyState === WebSocket.CONNECTING) {
      ELog.w(`正在连接：${this.url}······`);
      return;
    }
    this.dropSocket();
    const isWhole = /^wss?:\/\//.test(host);
    const isSecure = isWhole ? host.startsWith('wss:') : isSSH;
    if (!isSecure && !port) {
      ELog.e('no ssh no port');
      connectCb?.(false);
      return;
    }
    const address = isWhole ? host : `${isSecure ? 'wss' : 'ws'}://${host}`;
    this.connectCb = connectCb;
    this.url = isSecure ? address : `${address}:${port}`;
    try {
      this.socket = this.open(this.url);
    } catch (error) {
      ELog.e(`No address for a socket: ${this.url}`, error);
      connectCb?.(false);
    }
  }

  /** `ON_CLOSE` follows when the socket has closed. */
  disconnect(): void {
    this.connected = false;
    this.socket?.close();
  }

  isConnected(): boolean {
    return this.connected;
  }

  send(bytes: Uint8Array<ArrayBuffer> | undefined): void {
    if (this.socket?.readyState !== WebSocket.OPEN) ELog.e('socket is null');
    else if (!bytes) ELog.e('data is null,字节数据为空，不发送');
    else this.socket.send(bytes);
  }

  onSkEvent(type: string, cb: Listener, isOnce = false, caller?: object): void {
    if (isOnce) this.getEventMgr().once(type, cb, caller);
    else this.getEventMgr().on(type, cb, caller);
  }

  offSkEvent(type: string, cb?: Listener, caller?: object): void {
    this.getEventMgr().off(type, cb, caller);
  }

  offAllSkEvent(type: string): void {
    this.getEventMgr().offAll(type);
  }

  private open(url: string): WebSocket {
    const socket = new WebSocket(url);
    socket.binaryType = 'arraybuffer';
    socket.onopen = (event) => {
      this.connected = true;
      this.connectCb?.(true);
      this.getEventMgr().event(SocketEventType.ON_OPEN, event);
    };
    socket.onmessage = ({ data }) => {
      const frame = this.decodeHandler(data);
      if (frame) this.getEventMgr().event(SocketEventType.ON_MSG, frame);
    };
    socket.onerror = (event) => {
      this.connected = false;
      this.connectCb?.(false);
      this.getEventMgr().event(SocketEventType.ON_Err, event);
    };
    socket.onclose = (event) => {
      this.connected = false;
      this.getEventMgr().event(SocketEventType.ON_CLOSE, event);
    };
    return socket;
  }

  /** Closes the old socket without its events. */
  private dropSocket(): void {
    const { socket } = this;
    if (!socket) return;
    socket.onopen = socket.onmessage = socket.onerror = socket.onclose = null;
    socket.close();
    this.socket = null;
    this.connected = false;
  }
}
