import { HttpErrorResponse } from '@angular/common/http';
import { ComponentStatusModel, createErrorStatusModel, createLoadingStatusModel } from '@care-core';
import { isRefusal } from '@front-end-library';
import { concat, map, Observable, of, timer } from 'rxjs';
import { ActivityDetailModel } from '../detail/activities-details.service';

/** What stands under the header of the open row: the detail or, in its place, the status box. */
export interface DetailArea {
  activityDetailModel?: ActivityDetailModel;
  /** Without one the box is empty. */
  componentStatusModel?: ComponentStatusModel;
}

const NO_DATA: ComponentStatusModel = {
  iconClass: 'icon-information-circle',
  descriptionKey: 'ACTIVITIES.STATUS.COMPONENT.NO_DATA',
  descriptionMobileKey: 'ACTIVITIES.STATUS.COMPONENT.NO_DATA',
};
const LOADING = createLoadingStatusModel();
const FAILURE = createErrorStatusModel();

/** In milliseconds. */
const LOADER_DELAY = 400;
const LOADER_HOLD = 800;

export enum Loader {
  NONE,
  /** It has just appeared, and stays long enough to be read. */
  HELD,
  SHOWN,
}

/** From the opening of a row on. */
export const followLoader = (): Observable<Loader> =>
  concat(
    of(Loader.NONE),
    timer(LOADER_DELAY).pipe(map(() => Loader.HELD)),
    timer(LOADER_HOLD).pipe(map(() => Loader.SHOWN)),
  );

interface DetailLoad {
  id: string | undefined;
  loader: Loader;
  isLoaded: boolean;
  detail: ActivityDetailModel | undefined;
  error: HttpErrorResponse | undefined;
}

/** A quick answer shows without a loader, and a detail that shows is only replaced by a newer one. */
export function getDetailArea({ loader, isLoaded, detail, error }: DetailLoad, before?: DetailArea): DetailArea {
  if (error) return { componentStatusModel: isRefusal(error) ? NO_DATA : FAILURE };
  if (isLoaded && !detail) return { componentStatusModel: NO_DATA };
  if (detail && (loader !== Loader.HELD || before?.activityDetailModel)) return { activityDetailModel: detail };
  return loader === Loader.NONE ? {} : { componentStatusModel: LOADING };
}
