import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute, convertToParamMap, Params } from '@angular/router';
import { CareTrackingService } from '@care-core';
import { openCard } from '@front-end-library/testing';
import { BehaviorSubject, of } from 'rxjs';
import { setUpHub } from './hub/testing';

type Options = Parameters<typeof setUpHub>[0] & { path?: Params; query?: Params };

/** A page of line 9001, with the addresses that it opens and the pages that it reports. */
export function openSubpage(page: Type<unknown>, { path, query = {}, ...customer }: Options = {}) {
  const queryParamMap = new BehaviorSubject(convertToParamMap(query));
  const paramMap = of(convertToParamMap({ accountNumber: '9001', ...path }));
  const trackedPages: string[] = [];
  TestBed.overrideProvider(ActivatedRoute, { useValue: { paramMap, queryParamMap } });
  TestBed.overrideProvider(CareTrackingService, {
    useValue: { trackPage: (...names: string[]) => trackedPages.push(names.join(' ')) },
  });
  const opened = setUpHub(customer);

  return {
    ...openCard(page),
    opened,
    trackedPages,
    setQuery: (query: Params) => queryParamMap.next(convertToParamMap(query)),
  };
}
