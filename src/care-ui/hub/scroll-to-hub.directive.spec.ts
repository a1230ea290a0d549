import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Breakpoint, ScrollService } from '@care-core';
import { ScrollToHubDirective } from './scroll-to-hub.directive';

const [first, second] = [{ id: 'first "one"' }, { id: 'second' }];

@Component({
  selector: 'care-grid',
  imports: [ScrollToHubDirective],
  template: `
    <div class="hub" [attr.data-product-hub]="firstId"></div>
    <button
      careScrollToHub
      [forProduct]="product"
      [currentProduct]="selected()"
      [currentBreakpoint]="breakpoint()"
      [preventScrolling]="preventScrolling()"
    >
      Tile
    </button>
  `,
})
class GridComponent {
  readonly firstId = first.id;
  readonly product = second;
  readonly selected = signal<{ id: string } | undefined>(undefined);
  readonly breakpoint = signal<Breakpoint | undefined>(undefined);
  readonly preventScrolling = signal(false);
}

describe('careScrollToHub', () => {
  const animate = vi.fn();

  async function createGrid(set: (grid: GridComponent) => void) {
    TestBed.configureTestingModule({ providers: [{ provide: ScrollService, useValue: { animate } }] });
    const fixture = TestBed.createComponent(GridComponent);
    set(fixture.componentInstance);
    await fixture.whenStable();
    return fixture;
  }

  afterEach(() => vi.clearAllMocks());

  it.each<{ breakpoint?: Breakpoint; offset: number }>([
    { breakpoint: 'xs', offset: 0 },
    { breakpoint: 'sm', offset: 0 },
    { breakpoint: 'md', offset: 32 },
    { breakpoint: undefined, offset: 32 },
  ])('leaves $offset px above a tile that is selected from the start ($breakpoint)', async ({ breakpoint, offset }) => {
    const { nativeElement } = await createGrid((grid) => {
      grid.selected.set(second);
      grid.breakpoint.set(breakpoint);
    });

    expect(animate).toHaveBeenCalledExactlyOnceWith({
      anchor: nativeElement.querySelector('button'),
      options: { speed: 400, easing: 'easeOutCubic', offset },
    });
  });

  it.each([
    { what: 'another product is selected', selected: first },
    { what: 'a record that only looks the same is selected', selected: { ...second } },
    { what: 'nothing is selected', selected: undefined },
    { what: 'it is told so', selected: second, preventScrolling: true },
  ])('stays while $what', async ({ selected, preventScrolling = false }) => {
    await createGrid((grid) => {
      grid.selected.set(selected);
      grid.preventScrolling.set(preventScrolling);
    });

    expect(animate).not.toHaveBeenCalled();
  });

  it.each([
    { where: 'above', hubTop: 100, offset: 732 },
    { where: 'below', hubTop: 900, offset: 32 },
  ])('reckons with the hub that closes $where the tile', async ({ hubTop, offset }) => {
    const fixture = await createGrid((grid) => grid.selected.set(first));
    const element: HTMLElement = fixture.nativeElement;
    standAt(element.querySelector('.hub'), hubTop);
    standAt(element.querySelector('button'), 800);

    fixture.componentInstance.selected.set(second);
    await fixture.whenStable();

    expect(animate).toHaveBeenCalledExactlyOnceWith(
      expect.objectContaining({ options: expect.objectContaining({ offset }) }),
    );
  });
});

function standAt(element: Element | null, top: number): void {
  Object.defineProperties(element, {
    clientHeight: { value: 700 },
    getBoundingClientRect: { value: () => new DOMRect(0, top) },
  });
}
