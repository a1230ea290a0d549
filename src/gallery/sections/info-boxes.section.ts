import { Component, inject, signal } from '@angular/core';
import { InfoBoxType, ViewStateStoreService } from '@care-core';
import { InfoBoxComponent } from '@care-ui';

const { BOOSTER_TEASER, INTERNET_RECOMMENDATION, XGSPON_SIDEGRADE_HINT, TEMP_SPEEDUP_CORONA_HINT } = InfoBoxType;
const hints: InfoBoxType[] = [BOOSTER_TEASER, INTERNET_RECOMMENDATION, XGSPON_SIDEGRADE_HINT, TEMP_SPEEDUP_CORONA_HINT];

@Component({
  selector: 'care-info-boxes-section',
  imports: [InfoBoxComponent],
  template: `
    @for (type of warnings; track type) {
      <care-info-box isFixedWidth integrationId="MB100-1" deviceId="8941000000010000012" [infoType]="type" />
    }
    @for (type of hints(); track type) {
      <care-info-box
        isFixedWidth
        closeable
        infoBoxMessage="Ihr Anschluss kann mehr: Surfen Sie mit dem Internet-Booster schneller."
        buttonText="Booster bestellen"
        moreInformationLink="https://www.tarvelo.example/booster"
        [infoType]="type"
        [showMainButton]="type !== withoutMainButton"
        (onClose)="hide(type, $event)"
      />
    }
    <div class="examples">
      <p role="status">{{ lastChoice() }}</p>
      <div class="buttons">
        <button type="button" class="button" (click)="notify('SUCCESS', 'STATUS.ACTIVE', 3000)">Confirm for 3 s</button>
        <button type="button" class="button" (click)="notify('ERROR', 'COMPONENT_STATUS_VISUALIZER.ERROR')">
          Alert
        </button>
      </div>
    </div>
  `,
  styles: 'care-info-box { margin-bottom: var(--space-2); }',
})
export default class InfoBoxesSection {
  private readonly viewState = inject(ViewStateStoreService);

  protected readonly warnings = Object.values(InfoBoxType).filter((type) => !hints.includes(type));
  protected readonly hints = signal(hints);
  protected readonly withoutMainButton = TEMP_SPEEDUP_CORONA_HINT;
  protected readonly lastChoice = signal('');

  protected hide(type: InfoBoxType, isForGood: boolean): void {
    this.hints.update((shown) => shown.filter((other) => other !== type));
    this.lastChoice.set(`${type}: hidden ${isForGood ? 'for good' : 'for now'}`);
  }

  protected notify(notificationType: string, messageKey: string, millisToShow?: number): void {
    this.viewState.showNotificationHeader({ notificationType, messageKey, messageParameters: null, millisToShow });
  }
}
