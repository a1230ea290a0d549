import { Component, computed, inject, input, ViewEncapsulation } from '@angular/core';
import { MenuRowComponent, NavigationService } from '@app-shell';
import { CarePhoneNumberFormattedPipe, ItemModel, UrlService } from '@care-core';
import { CurrentUsage, FreeUnit, FreeUnitArea, FreeUnitAreaType, MobilesComponentService } from '@care-mobile';
import { VynIcon } from '@design-system';
import { TranslatePipe } from '@ngx-translate/core';
import { PieChartComponent } from './pie-chart.component';

interface LimitedFreeunit extends FreeUnit {
  /** Markup, the amount in a `span`. */
  parsedText: string;
  areaType: string;
  percentage: number;
}

/** The main number, with a ring for each unit of its plan that can run out. One with a link is known by that alone. */
@Component({
  selector: 'kiv-mobile-mini-hub',
  imports: [CarePhoneNumberFormattedPipe, MenuRowComponent, PieChartComponent, TranslatePipe, VynIcon],
  template: `
    @let item = itemModel();
    <h2 class="sheet__title">{{ 'PREWORLD.MOBILE_MINI_HUB.HEADER' | translate }}</h2>
    <button
      kivMenuRow
      type="button"
      [icon]="item.iconClass"
      [label]="item.name | carePhoneNumberFormatted"
      [subtitle]="item.description"
      (click)="selectItem(item)"
    ></button>
    @for (unit of limitedFreeunits(); track $index) {
      <button class="row" type="button" (click)="goToRoamingHub(unit)">
        <kiv-pie-chart color="#0cb4b2" [percentage]="unit.percentage" />
        <span class="row__text">
          <span class="row__title">{{ unit.name }}</span>
          <span class="row__second" [innerHTML]="unit.parsedText"></span>
        </span>
        <vyn-icon class="chevron" size="2" iconName="icon-chevron-small-right" colorClass="int-gray--active" />
      </button>
    }
    @if (!item.link) {
      <button class="row row--action" type="button" (click)="addAdditionalPackage(item.bundleIntegrationId)">
        <vyn-icon size="2" iconName="icon-plus-box" colorClass="int-blue" />
        <span class="row__text row__title">{{ 'PREWORLD.MOBILE_MINI_HUB.DATA_PACKAGES_AND_OPTIONS' | translate }}</span>
      </button>
    }
  `,
  styles: `
    kiv-mobile-mini-hub {
      kiv-pie-chart {
        margin-inline: -3px;
      }

      .row__second span {
        color: var(--left-text);
        font-weight: 700;
      }
    }
  `,
  // The amounts come as markup.
  encapsulation: ViewEncapsulation.None,
})
export class MobileMiniHubComponent {
  readonly itemModel = input.required<ItemModel>();
  readonly usageModel = input<CurrentUsage | null>();

  private readonly navigationService = inject(NavigationService);
  private readonly urlService = inject(UrlService);
  private readonly mobilesComponentService = inject(MobilesComponentService);

  protected readonly limitedFreeunits = computed(() =>
    findLimitedFreeunits(this.usageModel()?.freeUnitSubscriptions ?? []),
  );

  protected selectItem({ id, link }: ItemModel): void {
    if (link) this.urlService.navigateToUrl(link);
    else void this.navigationService.goTo('mobile-hub', { queryParams: { stackedHub: id, hub: id } });
  }

  protected goToRoamingHub({ areaType }: LimitedFreeunit): void {
    const page = ['dashboard/mobile/current-usage', this.itemModel().bundleIntegrationId];
    void this.navigationService.goTo(page, { queryParams: { type: areaType } });
  }

  protected addAdditionalPackage(bundleIntegrationId: string): void {
    const page = this.mobilesComponentService.isPrepaid(this.itemModel()) ? 'prepaid-packages' : 'options';
    void this.navigationService.goTo(['dashboard/mobile', page, bundleIntegrationId]);
  }
}

function findLimitedFreeunits(areas: FreeUnitArea[]): LimitedFreeunit[] {
  return areas.flatMap((area) =>
    area.freeunitGroups
      .flatMap(({ freeunits }) => freeunits)
      .filter(({ unlimited, type }) => !unlimited && type === FreeUnitAreaType.SUBSCRIPTION)
      .map((unit) => ({
        ...unit,
        parsedText: unit.text?.replaceAll('colorize', 'span') ?? '',
        areaType: area.type,
        percentage: calculatePercentage(Number(unit.initialQuantity), Number(unit.remainingQuantity)),
      })),
  );
}

const calculatePercentage = (initial: number, remaining: number) => Math.floor((remaining / initial) * 100);
