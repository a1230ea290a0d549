/*
 * Builds plain text for the log and sends nothing itself. One function describes a finished choice
 * with the figures behind it, the other a loading failure, and both identify the customer in the
 * same form.
 */
import { AccessTechnology } from '../../line/access-technology';
import { Speed } from '../../line/speed';
import { InternetSpeedRecommendation, nameOf } from './recommendation-choice';
import { SpeedSurvey } from './speed-survey.service';

/** The line that tells the operator what a visit recommended, and why. What is missing reads "undefined". */
export function buildSpeedLine(
  accountNumber: string,
  aboName: string | undefined,
  survey: SpeedSurvey,
  recommendation: InternetSpeedRecommendation,
): string {
  const { internetSpeeds: speeds, availableCapability, internetBooster } = survey;
  // The English entry is used whatever the customer's language, so the log stays in one language.
  const expansion = availableCapability?.expansions?.en;
  // Conditional pieces become false or undefined when they don't apply and are filtered out before
  // joining. The others always appear, even when their value is undefined.
  const pieces = [
    `abo: ${aboName} ${pair(speeds.aboDownSpeed, speeds.aboUpSpeed)}`,
    `accessSpeed: ${pair(speeds.mainLineDownSpeed, speeds.mainLineUpSpeed)}`,
    `effectiveSpeed: ${pair(speeds.effectiveDownSpeed, speeds.effectiveUpSpeed)}`,
    `maximalPossibleSpeed: ${pair(speeds.maxPossibleDownSpeed, speeds.maxPossibleUpSpeed)}`,
    `currentTechnology: ${AccessTechnology[survey.mainAccessTechnology]}`,
    `availableTechnology: ${availableCapability?.technology}`,
    `poorSpeedRecommendation: ${recommendation === InternetSpeedRecommendation.POOR_SPEED}`,
    `bondingEligibility: ${internetBooster?.showTeaser}`,
    internetBooster?.showTeaser && `maxSpeedWithBonding: ${internetBooster.maxSpeedWithBooster}`,
    expansion && `networkExtension: [{header: ${expansion.header}}, {description: ${expansion.description}}]`,
    `recommendation: ${nameOf(recommendation)}`,
    recommendation === InternetSpeedRecommendation.NONE && 'networkExtensionButtonDisplayed: false',
  ];
  const text = pieces.filter(Boolean).join(', ');
  return `Internet Speed component for customer ${account(accountNumber, survey.vcn)} -- ${text}`;
}

/**
 * Takes the vcn separately because a failed load has no survey to read it from.
 */
export function buildSpeedErrorLine(accountNumber: string, vcn: string | undefined, error: Error): string {
  return `Internet Speed loading error for customer ${account(accountNumber, vcn)} -- ${error.message}`;
}

const account = (accountNumber: string, vcn?: string) => `(accountNumber: ${accountNumber}, vcn: ${vcn})`;

/**
 * Download comes first: 100 and 10 give "100/10", and unknown speeds give "undefined/undefined".
 */
const pair = (down?: Speed, up?: Speed) => `${down?.speedInMbit}/${up?.speedInMbit}`;
