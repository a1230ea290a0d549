import { Component, computed, inject, input } from '@angular/core';
import { ActivatedRoute, Router } from '@angular/router';
import { CarePhoneNumberFormattedPipe, ItemModel, LinkTaps, ProductType, UrlService } from '@care-core';
import { describeTap, StateIconComponent, TileComponent, TileContent } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';
import { MobilesComponentService } from '../lines/mobiles-component.service';

/** The tile of one mobile line, or of all lines of one kind. */
@Component({
  selector: 'care-mobile-tile',
  imports: [CarePhoneNumberFormattedPipe, StateIconComponent, TileComponent, TranslatePipe],
  template: `
    <care-tile
      [tile]="tile()"
      [isSelected]="isSelected()"
      [hasChevron]="mobilesComponentService.shouldShowChevron(mobile())"
      [showState]="mobilesComponentService.shouldShowState(mobile())"
      [hasAlert]="mobilesComponentService.tileHasAWarningState(mobile())"
      [analytics]="analytics()"
      (clickTile)="selectItem()"
    >
      <span tileScreenReader>
        @if (isStacked()) {
          {{ 'STACKED.TILE.ARIA.MOBILE' | translate }}
        }
        {{ tile().title | translate }}
        {{ mobile().description | carePhoneNumberFormatted }}
        @if (mobile().subDescription) {
          ({{ mobile().subDescription }} {{ 'MULTIDEVICE.LABEL.DESCRIPTION' | translate }})
        }
      </span>
      <care-state-icon
        stateTemplate
        [product]="mobile()"
        [totalWarnings]="mobilesComponentService.totalWarnings(mobile())"
        [isStacked]="isStacked()"
      />
    </care-tile>
  `,
})
export class MobileTileComponent {
  readonly mobile = input.required<ItemModel>();
  readonly selectedMobile = input<ItemModel>();

  protected readonly mobilesComponentService = inject(MobilesComponentService);
  private readonly phoneNumberFormattedPipe = inject(CarePhoneNumberFormattedPipe);
  private readonly urlService = inject(UrlService);
  private readonly linkTaps = inject(LinkTaps);
  private readonly router = inject(Router);
  private readonly route = inject(ActivatedRoute);

  protected readonly isSelected = computed(() => this.mobile().id === this.selectedMobile()?.id);
  protected readonly isStacked = computed(() => this.mobilesComponentService.isStacked(this.mobile()));

  protected readonly tile = computed((): TileContent => {
    const { id, name, description, iconClass } = this.mobile();
    return { productId: id, title: this.phoneNumberFormattedPipe.transform(name), subTitle: description, iconClass };
  });

  protected readonly analytics = computed(() => describeTap(this.mobile(), this.selectedMobile()));

  protected selectItem(): void {
    const { link } = this.mobile();
    this.linkTaps.next();
    if (link) this.urlService.navigateToUrl(link);
    else void this.router.navigate(...this.hubAddress());
  }

  /** A selected tile closes its hub, which is open on this very page. */
  private hubAddress(): Parameters<Router['navigate']> {
    const { id, productType } = this.mobile();
    if (productType === ProductType.MOBILE_VOICE_STACKED) return [['/mobile-hub/stacked-mobile-voice']];
    if (this.isSelected()) return [[], { relativeTo: this.route }];
    return [['/mobile-hub'], { queryParams: { hub: id } }];
  }
}
