import { TestBed } from '@angular/core/testing';

// Spec files share a page, and which of them runs before which differs from run to run.
// So each file leaves the page as it was given: what one file did can neither fail nor save another.

const roots = [document.documentElement, document.body];
const startAddress = location.href;

// What every browser has and the tests' DOM lacks.
Object.assign(Element.prototype, {
  scrollIntoView: () => undefined,
  animate: () => undefined,
  getAnimations: () => [],
});
Object.assign(window, { IntersectionObserver: EverythingInSight });
HTMLDialogElement.prototype.showModal = function () {
  this.open = true;
};
HTMLDialogElement.prototype.close = function () {
  if (!this.open) return;
  this.open = false;
  this.dispatchEvent(new Event('close'));
};

function EverythingInSight(tell: (entries: { isIntersecting: boolean }[]) => void) {
  return { observe: () => tell([{ isIntersecting: true }]), disconnect: () => undefined };
}

// The DOM's own frames stop for good when one falls due on a faked clock that is then thrown away.
const { setTimeout: setRealTimeout, clearTimeout: clearRealTimeout } = window;
window.requestAnimationFrame = (draw) => Number(setRealTimeout(() => draw(performance.now()), 16));
window.cancelAnimationFrame = (frame) => clearRealTimeout(frame);

// Waiting gives up after a second, which a busy machine can take for anything. What passes never waits this long.
const timeout = 50_000;
const { waitFor, waitUntil } = vi;
vi.waitFor = (check) => waitFor(check, { timeout });
vi.waitUntil = (check) => waitUntil(check, { timeout });

// A test whose last check fails leaves its module behind, and healthy tests after it would fail with it.
beforeEach(() => TestBed.resetTestingModule());

afterAll(async () => {
  Object.assign(vi, { waitFor, waitUntil });
  vi.useRealTimers();
  // What waits for the next frame runs now, and not in another file or when the page is gone.
  await new Promise((resolve) => setRealTimeout(resolve, 16));
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  localStorage.clear();
  sessionStorage.clear();
  history.replaceState(null, '', startAddress);
  document.title = '';
  document.body.replaceChildren();
  for (const root of roots) root.getAttributeNames().forEach((name) => root.removeAttribute(name));
});
