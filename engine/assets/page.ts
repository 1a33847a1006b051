import { ImageSource } from 'pixi.js';

/** A picture file in memory. Its pixels can be let go; when it is drawn again, they are read again. */
export interface Page {
  readonly source: ImageSource;
  /** Frees the decoded pixels and the graphics memory. */
  release(): void;
}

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

  const readAgain = async (): Promise<void> => {
    if (reading || source.destroyed) return;
    reading = true;
    try {
      bitmap = await decode();
      source.emit('update', source);
    } catch (error) {
      console.error('A picture could not be read again:', error);
    } finally {
      reading = false;
    }
  };

  // PixiJS asks for the pixels whenever it uploads, which tells that the picture is drawn
  Object.defineProperty(source, 'resource', {
    configurable: true,
    get: () => {
      if (bitmap) return bitmap;
      void readAgain();
      return blankPixel();
    },
    set: () => {},
  });

  return {
    source,
    release: () => {
      bitmap?.close();
      bitmap = null;
      source.unload();
    },
  };
}
