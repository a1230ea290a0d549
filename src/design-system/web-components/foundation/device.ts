const DESKTOP_WIDTH = 1024;

export function isDesktop(): boolean {
  return window.innerWidth >= DESKTOP_WIDTH;
}
