/*
 * Shows on a card which barring applies to the roaming information SMS of a line, and leads to a
 * portal where it can be changed. The parent supplies the barring summary and the state in which
 * the card rests; the text is computed from the summary and so follows each new one. One walk
 * carries the state of the card, and the template, the portal link and the closing of an error all
 * work on it.
 */
import { Component, computed, input, output } from '@angular/core';
import { injectAgentView, OutgoingDeepLinkUseCase } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { CardState, cardWalk, injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectEncryptedLink } from '../../lines/encrypted-link';
import { injectTexts } from '../../texts/texts';
import { isBarred, MobileBarringName, MobileBarringSummary, relevantBarrings } from '../mobile-barring';

const relevantBarringNames = [
  MobileBarringName.BLOCK_ROAMING_INFO_SMS_WORLDWIDE,
  MobileBarringName.BLOCK_ROAMING_INFO_SMS_IN_NEIGHBOUR_COUNTRIES_ONLY,
];

/** Whether the line gets the tariffs by SMS abroad. The setting is changed in the portal. */
@Component({
  selector: 'care-roaming-info-settings',
  imports: [CARD_KIT, TranslatePipe],
  template: `
    <qox-card [qoxTracker]="tracker" [currentState]="walk.state()" [agentView]="agentView()">
      <qox-card-title card-title [title]="t('TITLE')" cardLocation="SUBPAGE" />
      <p card-content>{{ 'CALL_BARRING.ROAMING_INFO_SETTINGS.' + roamingInfoStateKey() | translate }}</p>
      <qox-card-button
        button-section
        qoxTracking
        trackingLabel="manage"
        [buttonText]="t('EDIT')"
        (onButtonClick)="onEditButtonClick()"
      />
      <care-card-error
        card-error
        [optionalProcessErrorMessage]="'CALL_BARRING.VAS_SETTINGS.RESULT.ERROR' | translate"
        (onClose)="onCloseValidationMessage()"
      />
    </qox-card>
  `,
})
export class RoamingInfoSettingsComponent {
  readonly mobileIntegrationId = input.required<string>();
  readonly vcn = input.required<string>();
  readonly barringSummary = input<MobileBarringSummary>();
  readonly currentCardState = input.required<CardState>();
  readonly reload = output();

  protected readonly t = injectTexts('CALL_BARRING.ROAMING_INFO_SETTINGS');
  protected readonly tracker = injectTracker('tile-roaming-hints', 'call-barring');
  protected readonly agentView = injectAgentView();
  /**
   * Required inputs have no value while the fields are being set up, and reading one then throws.
   * So the id goes in as a signal and the state as a function, to be read later.
   */
  protected readonly walk = cardWalk({ subject: this.mobileIntegrationId, rest: () => this.currentCardState() });
  private readonly openPortal = injectEncryptedLink(this.walk, OutgoingDeepLinkUseCase.WIRELESS_COMPONENT_MODIFICATION);

  /**
   * The last barred record wins and its type name completes the translation key. If none of the
   * two is barred, the key ends in RECEIVE_ALL.
   */
  protected readonly roamingInfoStateKey = computed(
    () =>
      relevantBarrings(this.barringSummary(), relevantBarringNames).filter(isBarred).at(-1)?.type.name ?? 'RECEIVE_ALL',
  );

  protected onEditButtonClick(): void {
    this.openPortal((encrypter) => encrypter.buildWendrixHttpParams(this.mobileIntegrationId(), this.vcn()));
  }

  protected onCloseValidationMessage(): void {
    // The state is checked before the walk closes, because the check is about the error being
    // left. Only a failed first load makes the parent load again; other messages are just closed.
    if (this.walk.state() === CardState.INITIAL_ERROR) this.reload.emit();
    this.walk.close();
  }
}
