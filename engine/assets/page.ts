import { ImageSource } from 'pixi.js';
import { realClock } from '../time/clocks';
import { nextFrame } from '../time/later';
import { isLost } from './notLoaded';

/** A picture file in graphics memory. Its pixels are let go once they are there; when they are needed again, they are read again. */
export interface Page {
  readonly source: ImageSource;
  /** Frees the decoded pixels and the graphics memory. */
  release(): void;
}

/** ms from one try to read a picture again to the next, while the line is down. */
const retryPause = 10_000;

let blank: HTMLCanvasElement | null = null;

function blankPixel(): HTMLCanvasElement {
  if (!blank) {
    blank = document.createElement('canvas');
    blank.width = 1;
    blank.height = 1;
  }
  return blank;
}

export async function loadPage(fetchFile: () => Promise<Blob>): Promise<Page> {
  const decode = async (): Promise<ImageBitmap> => createImageBitmap(await fetchFile());
  let bitmap: ImageBitmap | null = await decode();
  let reading = false;
  const { width, height } = bitmap;
  const source = new ImageSource({ resource: bitmap, width, height });
  // nobody but the graphics memory has the pixels then
  source.autoGarbageCollect = false;

  const letGo = (): void => {
    bitmap?.close();
    bitmap = null;
  };

  const readAgain = async (): Promise<void> => {
    if (reading || source.destroyed) return;
    reading = true;
    try {
      bitmap = await decode();
      source.emit('update', source);
    } catch (error) {
      console.error('A picture could not be read again:', error);
      if (!isLost(error)) realClock.once(retryPause, source, readAgain);
    } finally {
      reading = false;
    }
  };

  // PixiJS asks for the pixels whenever it uploads, which tells that the picture is drawn
  Object.defineProperty(source, 'resource', {
    configurable: true,
    get: () => {
      if (bitmap) {
        nextFrame(source, letGo);
        return bitmap;
      }
      void readAgain();
      return blankPixel();
    },
    set: () => {},
  });

  return {
    source,
    release: () => {
      letGo();
      source.unload();
    },
  };
}
