/** A phone or tablet of Apple; its tablets call themselves "Macintosh". */
export function isAppleTouchDevice(): boolean {
  const { userAgent, maxTouchPoints } = navigator;
  return /iPhone|iPad|iPod/.test(userAgent) || (/Macintosh/.test(userAgent) && maxTouchPoints > 1);
}

export function isDesktop(): boolean {
  return !/Mobi|Android/.test(navigator.userAgent) && !isAppleTouchDevice();
}
