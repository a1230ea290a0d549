import { TestBed } from '@angular/core/testing';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { DashboardTitleService } from './dashboard-title.service';

describe('DashboardTitleService', () => {
  let titles: DashboardTitleService;

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideTranslateService()] });
    const translate = TestBed.inject(TranslateService);
    translate.setTranslation('en', { USAGE: 'Actual usage' });
    translate.use('en');
    titles = TestBed.inject(DashboardTitleService);
  });

  it('sets the title once, however often the page reads it', () => {
    const title$ = titles.setTitle('USAGE');
    const shown = vi.fn();
    title$.subscribe(shown);
    expect(document.title).toBe('My Tarvelo - Actual usage');

    titles.resetTitle();
    title$.subscribe(shown);
    expect(document.title).toBe('My Tarvelo – Overview');
    expect(shown.mock.calls).toEqual([['Actual usage'], ['Actual usage']]);
  });

  it.each([
    [undefined, '079 000 00 01 > Actual usage'],
    ['Mobile', '079 000 00 01 > Mobile (Actual usage)'],
  ])('names the line, with the prefix %s', (prefix, title) => {
    const shown = vi.fn();
    titles.setTitleWithPhoneNumber('USAGE', '41790000001', prefix).subscribe(shown);
    expect(shown).toHaveBeenCalledExactlyOnceWith(title);
    expect(document.title).toBe(`My Tarvelo - ${title}`);
  });

  it('names the place', () => {
    titles.setTitleWithLocation('USAGE', 'Bergdorf');
    expect(document.title).toBe('My Tarvelo - Bergdorf > Actual usage');
  });
});
