import { visibleArea } from '../foundation/visible-area';
import type { FlyoutDirection } from './menu-flyout-store';

/** How far the panel slides, and what it keeps free at the edges of what is in sight. */
export const OFFSET = 16;
const ARROW_WIDTH = 14;

const horizontalOpposite: Record<FlyoutDirection, FlyoutDirection> = {
  'top-right': 'top-left',
  'top-left': 'top-right',
  'bottom-right': 'bottom-left',
  'bottom-left': 'bottom-right',
};

const verticalOpposite: Record<FlyoutDirection, FlyoutDirection> = {
  'top-right': 'bottom-right',
  'top-left': 'bottom-left',
  'bottom-right': 'top-right',
  'bottom-left': 'top-left',
};

interface Parts {
  flyout: HTMLElement;
  panel: HTMLElement;
  toggle: HTMLElement;
  arrows: HTMLElement[];
}

export function isAbove(direction: FlyoutDirection): boolean {
  return direction.startsWith('top');
}

/** Puts the panel at its toggle, turned where the window has no room for it, and tells the direction it came to. */
export function placePanel(parts: Parts, wanted: FlyoutDirection): FlyoutDirection {
  const direction = fitVertically(parts, fitHorizontally(parts, wanted));
  const toggle = parts.toggle.getBoundingClientRect();
  const left = toggle.left - parts.panel.getBoundingClientRect().left + (toggle.width - ARROW_WIDTH) / 2;
  parts.arrows.forEach(({ style }) => (style.left = `${left}px`));
  return direction;
}

function fitHorizontally({ flyout, panel, toggle }: Parts, wanted: FlyoutDirection): FlyoutDirection {
  const { left } = flyout.getBoundingClientRect();
  const { width } = panel.getBoundingClientRect();
  const fitting = [wanted, horizontalOpposite[wanted]].find(
    (direction) => width < (direction.endsWith('left') ? left : window.innerWidth - left),
  );
  if (fitting) {
    panel.style.left = `${contentPosition(panel, toggle, fitting).left}px`;
    return fitting;
  }
  panel.style.width = `${window.innerWidth - 2 * OFFSET}px`;
  panel.style.left = `${OFFSET - toggle.getBoundingClientRect().left}px`;
  return wanted;
}

function fitVertically({ flyout, panel, toggle }: Parts, wanted: FlyoutDirection): FlyoutDirection {
  const area = visibleArea(flyout);
  const moveTo = (direction: FlyoutDirection) =>
    (panel.style.top = `${contentPosition(panel, toggle, direction).top}px`);
  for (const direction of [wanted, verticalOpposite[wanted]]) {
    moveTo(direction);
    const { top, bottom } = panel.getBoundingClientRect();
    if (isAbove(direction) ? top - OFFSET > area.top : bottom + OFFSET < area.bottom) return direction;
  }
  moveTo(wanted);
  return wanted;
}

/** Relative to the flyout, measured from the first element in the toggle. */
function contentPosition(panel: HTMLElement, toggle: HTMLElement, direction: FlyoutDirection) {
  const anchor = toggle.firstElementChild?.getBoundingClientRect();
  if (!anchor) return { left: 0, top: 0 };

  const { width, height } = panel.getBoundingClientRect();
  const start = anchor.width / 2 - OFFSET - ARROW_WIDTH;
  return {
    left: direction.endsWith('left') ? anchor.width - width - start : start,
    top: isAbove(direction) ? -height : anchor.height,
  };
}
