import { NgTemplateOutlet } from '@angular/common';
import {
  booleanAttribute,
  Component,
  computed,
  inject,
  input,
  OnChanges,
  OnInit,
  output,
  SimpleChanges,
} from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { PresentationStyle, ResponsiveService } from '@care-core';
import { VynIcon } from '@design-system';
import { TrackingEvent, TrackingService } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { TileAnalytics, TileContent } from './tile-content';

/** One product in a grid of tiles. */
@Component({
  selector: 'care-tile',
  imports: [NgTemplateOutlet, TranslatePipe, VynIcon],
  templateUrl: './tile.component.html',
  styleUrl: './tile.component.scss',
  host: { role: 'heading', 'aria-level': '3', '(click)': 'click()' },
})
export class TileComponent implements OnInit, OnChanges {
  readonly tile = input<TileContent | null>();
  readonly iconFlip = input<'none' | 'horizontal' | 'vertical' | 'both' | null>();
  readonly showState = input(false, { transform: booleanAttribute });
  /** The tile opens and closes a hub; without a chevron it leads somewhere. */
  readonly hasChevron = input(false, { transform: booleanAttribute });
  readonly hasAlert = input(false, { transform: booleanAttribute });
  readonly noAccess = input(false, { transform: booleanAttribute });
  readonly tileBackgroundWhite = input(false, { transform: booleanAttribute });
  readonly isSelected = input<boolean | null>();
  readonly isDisabled = input(false, { transform: booleanAttribute });
  /** A tap does nothing at all. Looking disabled alone doesn't stop it. */
  readonly ignoresTaps = input(false, { transform: booleanAttribute });
  /** What the last tap leads to is on its way. */
  readonly isBusy = input(false, { transform: booleanAttribute });
  readonly analytics = input<TileAnalytics | null>();
  readonly clickTile = output();

  protected readonly lines = computed(() => {
    const tile = this.tile();
    return [tile?.title, tile?.subTitle, tile?.description].filter((line) => !!line);
  });
  protected readonly looks = computed(() => ({
    'white-tile': this.tileBackgroundWhite(),
    'box--active': this.isSelected(),
    'box--alert': this.hasAlert(),
    'box--no-access': this.noAccess(),
  }));
  protected readonly iconSize = computed(() => (this.presentationStyle() === PresentationStyle.PHONE ? 3 : 4));

  private readonly presentationStyle = toSignal(inject(ResponsiveService).onPresentationStyleChange());
  private readonly trackingService = inject(TrackingService);
  /** What the next click does. */
  private trackingAction?: string;

  ngOnInit(): void {
    this.trackingAction = this.analytics()?.action;
  }

  ngOnChanges({ isSelected }: SimpleChanges<TileComponent>): void {
    if (!isSelected || isSelected.firstChange || !this.hasChevron()) return;
    this.trackingAction = isSelected.currentValue ? 'close' : 'open';
  }

  protected click(): void {
    if (this.ignoresTaps()) return;
    const { location, category, label } = this.analytics() ?? undefinedAnalytics;
    this.trackingService.trackEvent(new TrackingEvent(this.trackingAction, location, category, label));
    this.clickTile.emit();
  }
}

const undefinedAnalytics: TileAnalytics = {
  location: 'analytics not defined',
  category: 'analytics not defined',
  label: 'analytics not defined',
};
