import { inputBinding, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { TrackingService } from '@front-end-library';
import { provideTranslateService } from '@ngx-translate/core';
import { TileAnalytics } from './tile-content';
import { TileComponent } from './tile.component';

describe('care-tile', () => {
  const trackEvent = vi.fn();

  async function createTile(
    inputs: { hasChevron?: boolean; isDisabled?: boolean; analytics?: TileAnalytics },
    isSelected = signal(false),
  ) {
    TestBed.configureTestingModule({
      providers: [provideTranslateService(), { provide: TrackingService, useValue: { trackEvent } }],
    });
    const tile = { title: '079 000 00 01', subTitle: 'Quadra mobile M', iconClass: 'icon-smartphone' };
    const fixture = TestBed.createComponent(TileComponent, {
      bindings: [
        inputBinding('tile', () => tile),
        inputBinding('isSelected', isSelected),
        ...Object.entries(inputs).map(([name, value]) => inputBinding(name, () => value)),
      ],
    });
    await fixture.whenStable();
    const button: HTMLElement = fixture.nativeElement.querySelector('.box');
    const select = (value: boolean) => {
      isSelected.set(value);
      return fixture.whenStable();
    };
    return { button, select };
  }

  afterEach(() => vi.clearAllMocks());

  it('tells the analytics what a click does: what it was given, then "open" or "close"', async () => {
    const analytics = { action: 'first', location: 'mobile-hub', category: 'product-listing', label: 'Quadra' };
    const { button, select } = await createTile({ hasChevron: true, analytics }, signal(true));

    button.click();
    await select(false);
    button.click();
    await select(true);
    button.click();

    expect(trackEvent.mock.calls).toEqual(
      ['first', 'open', 'close'].map((action) => [expect.objectContaining({ ...analytics, action })]),
    );
  });

  it.each([{}, { isDisabled: true }])('keeps its action and names what it was not told (%j)', async (inputs) => {
    const { button, select } = await createTile(inputs);

    await select(true);
    button.click();

    const unknown = 'analytics not defined';
    expect(trackEvent).toHaveBeenCalledExactlyOnceWith(
      expect.objectContaining({ action: undefined, location: unknown, category: unknown, label: unknown }),
    );
  });

  it('shows each line when the pointer rests on it', async () => {
    const { button } = await createTile({});

    const titles = [...button.querySelectorAll<HTMLElement>('[title]')].map(({ title }) => title);
    expect(titles).toEqual(['079 000 00 01', 'Quadra mobile M']);
  });

  it('speaks its texts when nobody gives it a name', async () => {
    const { button } = await createTile({});

    expect(button.querySelector('.box__spoken')?.textContent?.trim()).toMatch(/^079 000 00 01\s+Quadra mobile M$/);
  });
});
