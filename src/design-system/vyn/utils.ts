export { clamp } from '../web-components/foundation/clamp';
export { scrollIntoView } from '../web-components/foundation/list-box';

export function onDocumentReady(callback: () => void): void {
  if (document.readyState === 'complete') {
    setTimeout(callback);
    return;
  }
  const ready = () => {
    document.removeEventListener('DOMContentLoaded', ready);
    window.removeEventListener('load', ready);
    callback();
  };
  document.addEventListener('DOMContentLoaded', ready);
  window.addEventListener('load', ready);
}

/** Calls back with each matching element that is marked `data-init="auto"`, itself or where `markerHolder` points. */
export function searchAndInitialize<Found extends Element = HTMLElement>(
  selector: string,
  callback: (element: Found) => unknown,
  markerHolder: (element: Found) => Element | null = (element) => element,
): void {
  if (!callback) throw new Error('The callback cannot be undefined');
  for (const element of document.querySelectorAll<Found>(selector)) {
    if (markerHolder(element)?.getAttribute('data-init') === 'auto') callback(element);
  }
}

export function preventDefault(event: Event): void {
  event.preventDefault();
}

export function remove(element?: Element | null): void {
  element?.remove();
}

export function find<Entry>(list: ArrayLike<Entry>, test: (entry: Entry) => unknown): Entry | undefined {
  return Array.from(list).find((entry) => test(entry) === true);
}

/** The major version of these legacy browsers, 0 for any other. */
export function internetExplorerOrEdgeVersion(userAgent = navigator.userAgent): number {
  const match = /.(?:MSIE |Edge\/)(\d+)/.exec(userAgent) ?? /.Trident\/.*?rv:(\d+)/.exec(userAgent);
  return Number(match?.[1] ?? 0);
}
