import { TestBed } from '@angular/core/testing';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { DashboardTitleService } from './dashboard-title.service';
import { DocumentTitle } from './document-title';

describe('DashboardTitleService', () => {
  let titles: DashboardTitleService;
  const shown = () => {
    TestBed.tick();
    return document.title;
  };

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideTranslateService()] });
    const translate = TestBed.inject(TranslateService);
    translate.setTranslation('en', { USAGE: 'Actual usage' });
    translate.setTranslation('de', { USAGE: 'Verbrauch' });
    translate.use('en');
    titles = TestBed.inject(DashboardTitleService);
  });

  it('names the page in the language of the app, and after it the next one as its header does', () => {
    TestBed.inject(DocumentTitle).ofHeader.set('Home');
    const title = titles.setTitle('USAGE');
    const readings = [title.subscribe(), title.subscribe()];
    expect(shown()).toBe('My Tarvelo - Actual usage');
    TestBed.inject(TranslateService).use('de');
    expect(shown()).toBe('My Tarvelo - Verbrauch');

    readings[0].unsubscribe();
    expect(shown()).toBe('My Tarvelo - Verbrauch');
    readings[1].unsubscribe();
    expect(shown()).toBe('My Tarvelo - Home');
  });

  it.each([
    ['line', () => titles.setTitleWithPhoneNumber('USAGE', '41790000001'), '079 000 00 01 > Actual usage'],
    ['kind', () => titles.setTitleWithPhoneNumber('USAGE', '41790000001', 'SIM'), '079 000 00 01 > SIM (Actual usage)'],
    ['place', () => titles.setTitleWithLocation('USAGE', 'Bergdorf'), 'Bergdorf > Actual usage'],
  ])('names the %s', (_, setTitle, title) => {
    const read = vi.fn();
    setTitle().subscribe(read);
    expect(read).toHaveBeenCalledExactlyOnceWith(title);
    expect(shown()).toBe(`My Tarvelo - ${title}`);
  });
});
