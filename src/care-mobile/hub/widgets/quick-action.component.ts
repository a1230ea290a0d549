/*
 * Loads the quick actions of a phone number, offers the first of them as a switch and sends the
 * opposite state when it is used. Loading and ordering go through the same walk, which also
 * supplies the verdict for the hub.
 */
import { Component, computed, inject, input, output } from '@angular/core';
import {
  CarePhoneNumberFormattedPipe,
  ItemModel,
  ProductType,
  QuickActionOption,
  QuickActionService,
} from '@care-core';
import { CARD_KIT, injectIsPhoneView, SwitchComponent } from '@care-ui';
import { cardWalk } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../../texts/texts';
import { MobileHubWidget, WidgetDisplayableEvent } from '../widget-report';
import { reportToHub, verdictOn } from './report-to-hub';

/** Switches the call forwarding of a line on and off. */
@Component({
  selector: 'care-quick-action',
  imports: [CARD_KIT, CarePhoneNumberFormattedPipe, SwitchComponent, TranslatePipe],
  templateUrl: './quick-action.component.html',
  styleUrl: './quick-action.component.scss',
})
export class QuickActionComponent {
  readonly mobileItem = input.required<ItemModel>();
  readonly trackingProductCategory = input.required<string>();
  readonly isDisplayable = output<WidgetDisplayableEvent>();

  private readonly quickActionService = inject(QuickActionService);
  private readonly line = () => this.mobileItem().name;

  protected readonly t = injectTexts();
  protected readonly isPhone = injectIsPhoneView();
  protected readonly walk = cardWalk({
    subject: this.line,
    load: (phoneNumber) => this.quickActionService.getQuickActions(phoneNumber),
  });
  /**
   * Undefined before the load and also for an empty list, since `at(0)` finds nothing there.
   */
  protected readonly quickAction = computed(() => this.walk.content()?.at(0));

  constructor() {
    reportToHub(this.isDisplayable, {
      name: MobileHubWidget.QUICKACTIONS_WIDGET,
      line: this.line,
      // Data lines are left out even if the back end returns actions for them.
      verdict: () =>
        verdictOn(this.walk, ({ length }) => length > 0 && this.mobileItem().productType !== ProductType.MOBILE_DATA),
    });
  }

  /**
   * On a phone the name tells what the tap will do, not the present state: a switch that is on
   * gives `toggle-off`. On larger screens it is `off` in either case.
   */
  protected trackingActionOf({ checked }: QuickActionOption): string {
    if (!this.isPhone()) return 'off';
    return checked ? 'toggle-off' : 'toggle-on';
  }

  /**
   * `checked` is read as the state before the change, for the title and the request alike. With
   * `checked` true the title speaks of deactivating and false is sent; the two must keep matching.
   */
  protected switchHasChanged({ checked, href }: QuickActionOption): void {
    this.walk.order({
      title: this.t(checked ? 'VOXILO.CALL_FORWARDING.ORDER.DEACTIVATE' : 'VOXILO.CALL_FORWARDING.ORDER.ACTIVATE'),
      send: () => this.quickActionService.putQuickActions(href, this.line(), !checked),
      update: (_, options) => options,
    });
  }
}
