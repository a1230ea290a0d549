import { TestBed } from '@angular/core/testing';
import { openCard } from '@front-end-library/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { DrawerComponent } from './drawer.component';

describe('drawer', () => {
  it.each([
    [false, false, '', true],
    [true, false, 'PARTIAL_LOADING_ERROR', true],
    [false, true, 'LOADING_ERROR', false],
    [true, true, 'PARTIAL_LOADING_ERROR', false],
  ])('with a part missing (%s) and all missing (%s)', (partial, total, notice, hasBox) => {
    TestBed.configureTestingModule({ providers: [provideTranslateService()] });
    const { find, text } = openCard(DrawerComponent, {
      hasPartialContentLoadingError: partial,
      hasContentLoadingError: total,
    });
    expect(text('.container').split('.').at(-1)).toBe(notice);
    expect(!!find('.drawer__box')).toBe(hasBox);
  });
});
