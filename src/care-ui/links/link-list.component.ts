import { ChangeDetectorRef, Component, DestroyRef, inject, input } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { isAsync, LinkModel, UrlService } from '@care-core';
import { TrackingDirective, WindowRef } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { first } from 'rxjs';

/** Text links that lead out of the app. One whose address doesn't come fades and stays so. */
@Component({
  selector: 'care-link-list',
  imports: [TrackingDirective, TranslatePipe],
  template: `
    <ul class="list">
      @for (entry of linkList(); track $index) {
        @if (entry.hasError) {
          <li class="link-list-element-error">
            <span role="link" aria-disabled="true">{{ entry.labelKey | translate }}</span>
          </li>
        } @else {
          <li>
            <a
              class="link"
              href=""
              [id]="'link-' + entry.labelKey"
              qoxTracking
              [trackingLocation]="entry.trackingLocation || 'tile-link-list'"
              [trackingProductCategory]="entry.trackingProductCategory"
              [trackingLabel]="entry.trackingLabel"
              (click)="$event.preventDefault(); onLinkClicked(entry)"
              >{{ entry.labelKey | translate }}</a
            >
          </li>
        }
      }
    </ul>
  `,
  styles: `
    li > * {
      display: block;
      padding-block: 10px;
    }

    .link-list-element-error {
      opacity: 0.4;
    }
  `,
})
export class LinkListComponent {
  readonly linkList = input<readonly LinkModel[] | null>();

  private readonly windowRef = inject(WindowRef);
  private readonly urlService = inject(UrlService);
  private readonly view = inject(ChangeDetectorRef);
  private readonly destroyRef = inject(DestroyRef);

  protected onLinkClicked(entry: LinkModel): void {
    const { url, openInNewTab } = entry;
    if (typeof url === 'string') {
      this.navigateToUrl(url, openInNewTab);
    } else if (isAsync(entry)) {
      entry.url.pipe(first(), takeUntilDestroyed(this.destroyRef)).subscribe({
        next: (address) => this.navigateToUrl(address, openInNewTab),
        error: () => {
          entry.hasError = true;
          this.view.markForCheck();
        },
      });
    } else if (typeof url === 'function') {
      url();
    }
  }

  private navigateToUrl(url: string, openInNewTab = false): void {
    if (openInNewTab) this.windowRef.nativeWindow.open(url, '_blank');
    else this.urlService.navigateToUrl(url);
  }
}
