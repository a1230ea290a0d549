import { TestBed } from '@angular/core/testing';
import { provideStore } from '@ngrx/store';
import { now } from '../testing';
import { ViewStateStoreService } from './view-state-store.service';
import { provideViewStateStore } from './view-state.store';

describe('ViewStateStoreService', () => {
  it('covers the screen only when it is forced to', () => {
    TestBed.configureTestingModule({ providers: [provideStore(), provideViewStateStore()] });
    const viewStateStoreService = TestBed.inject(ViewStateStoreService);

    viewStateStoreService.showFullscreenLoader(true);
    expect(now(viewStateStoreService.selectIsFullscreenLoaderShown())).toBe(true);
    viewStateStoreService.showFullscreenLoader();
    expect(now(viewStateStoreService.selectIsFullscreenLoaderShown())).toBe(false);
  });
});
