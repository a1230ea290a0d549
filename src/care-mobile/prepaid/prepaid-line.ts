import { computed, effect, inject, Signal } from '@angular/core';
import { Router } from '@angular/router';
import { ItemModel } from '@care-core';
import { subpageMobileLineOrStart } from '@care-ui';
import { MobilesComponentService } from '../lines/mobiles-component.service';

/** The line that a prepaid page is about. Once it has become a subscription, the page about that takes the place. */
export function subpagePrepaidLine(
  titleKey: string,
  getSubscriptionPage: (bundleIntegrationId: string) => string,
): Signal<ItemModel | undefined> {
  const [router, mobilesComponentService] = [inject(Router), inject(MobilesComponentService)];
  const line = subpageMobileLineOrStart(titleKey);
  const prepaidLine = computed(() => (mobilesComponentService.isPrepaid(line()) ? line() : undefined));

  effect(() => {
    const found = line();
    if (!found || prepaidLine()) return;
    void router.navigateByUrl(getSubscriptionPage(found.bundleIntegrationId), { replaceUrl: true });
  });

  return prepaidLine;
}
