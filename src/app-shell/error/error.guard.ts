import { inject } from '@angular/core';
import { CanActivateFn } from '@angular/router';
import { PageId } from '../native/page-id';
import { NavigationService } from '../navigation/navigation.service';
import { AppErrorService } from './app-error.service';

/** Without an error there is no error page: the home page opens. */
export const errorGuard: CanActivateFn = () => {
  if (inject(AppErrorService).getError()) return true;
  void inject(NavigationService).goToPage(PageId.PRE_WORLD);
  return false;
};
