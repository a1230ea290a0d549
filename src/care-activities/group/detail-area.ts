import { ComponentStatusModel, createLoadingStatusModel } from '@care-core';
import { combineLatest, concat, first, map, Observable, of, startWith, takeWhile, timer } from 'rxjs';
import { ActivityDetailModel } from '../detail/activities-details.service';

/** What stands under the header of the open row: the detail or, in its place, the status box. */
export interface DetailArea {
  activityDetailModel?: ActivityDetailModel;
  /** Without one the box is empty. */
  componentStatusModel?: ComponentStatusModel;
}

export const NO_DATA: ComponentStatusModel = {
  iconClass: 'icon-information-circle',
  descriptionKey: 'ACTIVITIES.STATUS.COMPONENT.NO_DATA',
  descriptionMobileKey: 'ACTIVITIES.STATUS.COMPONENT.NO_DATA',
};

const LOADER_DELAY = 400;
const LOADER_HOLD = 800;

/** A quick answer shows without a loading indicator. One that has appeared stays long enough to be read. */
export function withCalmLoader(detail: Observable<ActivityDetailModel>): Observable<DetailArea> {
  const loader = concat(
    of({ isShown: false, enforceLongLoader: false }),
    timer(LOADER_DELAY).pipe(map(() => ({ isShown: true, enforceLongLoader: true }))),
    timer(LOADER_HOLD).pipe(map(() => ({ isShown: true, enforceLongLoader: false }))),
  );
  return combineLatest([loader, detail.pipe(first(), startWith(undefined))]).pipe(
    map(([{ isShown, enforceLongLoader }, activityDetailModel]): DetailArea => {
      if (activityDetailModel && !enforceLongLoader) return { activityDetailModel };
      return isShown ? { componentStatusModel: createLoadingStatusModel() } : {};
    }),
    takeWhile(({ activityDetailModel }) => !activityDetailModel, true),
  );
}
