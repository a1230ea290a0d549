/*
 * Surveys the line, chooses a recommendation, and offers a button that leads to the matching
 * destination. The choice signal is the centre: its pipeline reports each accepted choice to the
 * parent, the log and the analytics, and the card, its state and its tracking are derived from it.
 * A click gets the survey back, because the links are built from the same data that led to the
 * choice.
 */
import { Component, computed, inject, input, output, Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import {
  CustomerStoreService,
  injectLateLink,
  injectPortal,
  injectVcn,
  InternetUrlFactoryService,
  OutgoingDeepLinkUseCase,
  ParametersEncrypterService,
  sideAnswer,
  TechSupportUrlFactoryService,
} from '@care-core';
import { CARD_KIT } from '@care-ui';
import {
  CardState,
  injectTracker,
  LoggingHttpService,
  LogLevel,
  TrackingEvent,
  TrackingService,
  WindowRef,
} from '@front-end-library';
import { catchError, concatWith, defer, EMPTY, filter, map, NEVER, tap } from 'rxjs';
import { AccessTechnology, remapTechnologies } from '../../line/access-technology';
import { injectTexts } from '../../texts/texts';
import { BoosterRecommendationComponent } from './booster-recommendation.component';
import { NetworkExpansionInformationComponent } from './network-expansion-information.component';
import { RECOMMENDATION_CARDS } from './recommendation-cards';
import { chooseRecommendation, InternetSpeedRecommendation, nameOf } from './recommendation-choice';
import { buildSpeedErrorLine, buildSpeedLine } from './speed-log';
import { SpeedProblemRecommendationComponent } from './speed-problem-recommendation.component';
import { SpeedSidegradeRecommendationComponent } from './speed-sidegrade-recommendation.component';
import { SpeedSurvey, SpeedSurveyService } from './speed-survey.service';
import { SubscriptionUpgradeRecommendationComponent } from './subscription-upgrade-recommendation.component';

/**
 * Survey and recommendation travel together, so a click can't combine the advice from one survey
 * with the ids of another.
 */
interface Choice {
  survey: SpeedSurvey;
  recommendation: InternetSpeedRecommendation;
}

/** The one thing that would make this line faster, and the way there. */
@Component({
  selector: 'care-speed-recommendations',
  imports: [
    BoosterRecommendationComponent,
    CARD_KIT,
    NetworkExpansionInformationComponent,
    SpeedProblemRecommendationComponent,
    SpeedSidegradeRecommendationComponent,
    SubscriptionUpgradeRecommendationComponent,
  ],
  templateUrl: './speed-recommendations.component.html',
  styles: 'qox-card.warning { --qox-card-accent: var(--warning); }',
})
export class SpeedRecommendationsComponent {
  readonly accountNumber = input.required<string>();
  /** Only for the log. */
  readonly aboName = input<string>();
  /** NONE can also mean that its data could not be had; another one may follow when the customer is back. */
  readonly recommendationComputed = output<InternetSpeedRecommendation>();

  private readonly surveys = inject(SpeedSurveyService);
  private readonly logging = inject(LoggingHttpService);
  private readonly tracking = inject(TrackingService);
  private readonly internetUrls = inject(InternetUrlFactoryService);
  private readonly techSupportUrls = inject(TechSupportUrlFactoryService);
  private readonly encrypter = inject(ParametersEncrypterService);
  private readonly windowRef = inject(WindowRef);
  private readonly openPortal = injectPortal();
  private readonly openLateLink = injectLateLink();
  private readonly vcn = injectVcn();
  /**
   * False until the customer store has answered.
   */
  private readonly isSmeCustomer = toSignal(inject(CustomerStoreService).isSmeCustomer(), { initialValue: false });

  /**
   * A survey with gaps is accepted only while there is no choice, so it can't replace one already
   * made, whereas a complete survey can. After the survey ends, defer reads the choice at that
   * moment: one with gaps lets the stream complete, a complete one continues with NEVER and keeps
   * it open. Without defer, the choice would be read before the survey had run. The type is
   * written out because the initializer refers to the field itself, which the compiler can't
   * infer.
   */
  private readonly choice: Signal<Choice | undefined> = sideAnswer(this.accountNumber, (accountNumber) =>
    this.surveys.survey(accountNumber).pipe(
      filter(({ hasGaps }) => !hasGaps || !this.choice()),
      map((survey) => ({ survey, recommendation: chooseRecommendation(survey) })),
      tap(({ survey, recommendation }) => this.report(survey, recommendation)),
      // It stands for this visit, unless it rests on a failed answer.
      concatWith(defer(() => (this.choice()?.survey.hasGaps ? EMPTY : NEVER))),
      catchError((error: Error) => {
        // A failure after a choice changes nothing: the card stays, and neither the parent nor the
        // log hears of it.
        if (this.choice()) return EMPTY;
        // The parent gets a value even though choice stays undefined; without it, a page that
        // waits for a recommendation would go on waiting.
        this.recommendationComputed.emit(InternetSpeedRecommendation.NONE);
        this.logSpeedInfo(buildSpeedErrorLine(accountNumber, this.vcn(), error));
        return EMPTY;
      }),
    ),
  );

  protected readonly t = injectTexts('INTERNET_SPEED_SUBPAGE.RECOMMENDATION');
  /**
   * After a failure without a choice this remains INITIAL_LOADING, while the parent has been given
   * NONE.
   */
  protected readonly currentState = computed(() => (this.choice() ? CardState.DEFAULT : CardState.INITIAL_LOADING));
  /**
   * Joins the choice with its entry in RECOMMENDATION_CARDS. It is undefined both before a choice
   * and for NONE, which has no card.
   */
  protected readonly card = computed(() => {
    const choice = this.choice();
    const card = choice && cardOf(choice.recommendation);
    return card && { ...choice, ...card };
  });
  /**
   * Compares names, not enum values, and is false as long as there is no card.
   */
  protected readonly isWarning = computed(() => ['POOR_SPEED', 'WRONG_TECHNOLOGY'].includes(this.card()?.name ?? ''));
  /**
   * Passed as a function because the location is known only once a choice has been made.
   */
  protected readonly tracker = injectTracker(() => this.card()?.trackingLocation, CATEGORY);

  /**
   * NONE has no branch, as it has no card to click on. The two expansion cases share one address,
   * and the two speed problems both lead to technical support.
   */
  protected click(recommendation: InternetSpeedRecommendation, survey: SpeedSurvey): void {
    switch (recommendation) {
      case InternetSpeedRecommendation.SUBSCRIPTION_UPGRADE:
        return this.handleGoToFlavorSelector(survey);
      case InternetSpeedRecommendation.NETWORK_EXPANSION:
      case InternetSpeedRecommendation.CHECKER_NETWORK_EXPANSION_FORM:
        return this.windowRef.secureOpen(this.t('NETWORK_EXPANSION.URL'), '_self');
      case InternetSpeedRecommendation.INTERNET_BOOSTER:
        return this.windowRef.secureOpen(survey.internetBooster?.orderLink ?? '', '_self');
      case InternetSpeedRecommendation.SIDEGRADE:
        return this.handleGoToWendrixForSidegrade(survey);
      case InternetSpeedRecommendation.POOR_SPEED:
      case InternetSpeedRecommendation.WRONG_TECHNOLOGY:
        return this.handleGoToTechnicalSupport();
    }
  }

  /**
   * The address is built inside the callback, which supplies the context and reads isSmeCustomer
   * at that time rather than at creation.
   */
  private handleGoToFlavorSelector({ accessId }: SpeedSurvey): void {
    this.openPortal((context) => this.internetUrls.createAboUrl(accessId, this.isSmeCustomer(), context));
  }

  /**
   * Hands the line over to the sidegrade order as encrypted parameters. The technologies are
   * numeric here, so they are turned into their names first and then remapped for the receiver.
   */
  private handleGoToWendrixForSidegrade(survey: SpeedSurvey): void {
    const line = {
      vcn: survey.vcn,
      assetIntegrationId: survey.assetIntegrationId,
      currentTechnology: remapTechnologies(AccessTechnology[survey.mainAccessTechnology]),
      targetTechnology: remapTechnologies(AccessTechnology[survey.availableAccessTechnology]),
      accessId: survey.accessId,
      uniqueAddressId: survey.zorinId,
    };
    const parameters = this.encrypter.buildInternetSpeedSidegradeHttpParams(line, survey.availableCapability);
    const address = this.encrypter.encryptParameters(OutgoingDeepLinkUseCase.INTERNET_SPEED_SIDEGRADE, parameters);
    // The encrypted address arrives as a stream, hence the late link. An empty result is filtered
    // out, so it is never passed on as an address.
    this.openLateLink(address.pipe(filter(Boolean)));
  }

  private handleGoToTechnicalSupport(): void {
    this.openPortal((context) =>
      this.techSupportUrls.getTechnicalSupportUrlWithSymptomId('internet', BAD_SPEED, context),
    );
  }

  /**
   * Runs inside the choice's pipeline, before the signal holds the new value, so it must use its
   * arguments and not this.choice(). It runs again when a complete survey follows one with gaps.
   */
  private report(survey: SpeedSurvey, recommendation: InternetSpeedRecommendation): void {
    this.recommendationComputed.emit(recommendation);
    this.logSpeedInfo(buildSpeedLine(this.accountNumber(), this.aboName(), survey, recommendation));

    // NONE is still emitted and logged, but without a card there is no view to track.
    const card = cardOf(recommendation);
    if (card) this.tracking.trackEvent(new TrackingEvent('view', card.trackingLocation, CATEGORY, card.trackingLabel));
  }

  /** The customer sees nothing of it, nor of its failure. */
  private logSpeedInfo(message: string): void {
    // A failed request ends quietly here; without the catch, RxJS would report it as an unhandled
    // error.
    this.logging
      .log({ level: LogLevel.INFO, message })
      .pipe(catchError(() => EMPTY))
      .subscribe();
  }
}

const CATEGORY = 'internet-speed';
const BAD_SPEED = 'domainmodel.service.internet.BadSpeed';

/**
 * Ruling out NONE narrows the name to the keys of RECOMMENDATION_CARDS. A new enum member without
 * an entry there therefore fails to compile instead of giving an empty card.
 */
function cardOf(recommendation: InternetSpeedRecommendation) {
  const name = nameOf(recommendation);
  return name === 'NONE' ? undefined : { name, ...RECOMMENDATION_CARDS[name] };
}
