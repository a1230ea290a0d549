import { inject, Injectable } from '@angular/core';
import { answerKey, Change, Written } from '@front-end-library';
import { createPhoneNumberModel, toApiNumber } from '../phone-numbers/phone-number';
import {
  CallForwardingCaseModel,
  CallForwardingCaseName,
  getConfiguredCases,
  isForwarding,
} from './call-forwarding-case';
import { CallForwardingQuickAction, QuickActionModel, QuickActionOption } from './quick-action';
import { createQuickAction, describeTarget } from './quick-action-mapper';

/** What the back end tells about the forwarding of a line. */
interface Answers {
  /** How the hub's switch stands, if there is one. */
  options: QuickActionOption[];
  /** The same answer: whether there is a switch. */
  quickAccess: QuickActionOption[];
  quickAction: QuickActionModel;
  cases: CallForwardingCaseModel[];
}

/**
 * The switch on a mobile line's hub and the page of its call forwarding show the same state, each from answers of its
 * own. What was changed in one place is written here for both.
 */
@Injectable({ providedIn: 'root' })
export class WrittenForwarding {
  private readonly written = inject(Written);

  over<Kind extends keyof Answers>(kind: Kind, line: string, answer: Answers[Kind]): Answers[Kind] {
    return this.written.over(keyOf(kind, line), answer);
  }

  /** The hub's switch was used. */
  setSwitch(line: string, { checked, description, subDescription }: QuickActionOption): void {
    const mailbox = createPhoneNumberModel(createPhoneNumberModel(line).voxiloPhoneNumber).apiFormat ?? '';
    this.writeSwitch(line, { checked, description, subDescription });
    this.add('cases', line, (cases) => {
      if (isForwarding(cases) === checked) return cases;
      return checked ? restore(cases, subDescription || mailbox) : cases.map(remember);
    });
  }

  /** The page has saved its cases, or switched them. */
  setCases(line: string, cases: CallForwardingCaseModel[]): void {
    this.add('cases', line, () => cases);
    this.writeSwitch(line, describeCases(cases));
  }

  /** The page has said whether the hub has the switch. */
  setQuickAccess(line: string, isVisible: boolean, quickAction: QuickActionModel): void {
    const toggle = quickAction.links.find(({ rel }) => rel === 'toggle');
    const option = createQuickAction(quickAction, toggle?.href);
    this.add('quickAction', line, (before) => ({ ...before, isVisible }));
    this.add('quickAccess', line, (options) => {
      if (!isVisible) return [];
      return options.length || !option ? options : [option];
    });
  }

  private writeSwitch(line: string, changes: Partial<QuickActionOption>): void {
    this.add('options', line, (options) => options.map((option) => ({ ...option, ...changes })));
  }

  private add<Kind extends keyof Answers>(kind: Kind, line: string, change: Change<Answers[Kind]>): void {
    this.written.add(keyOf(kind, line), change);
  }
}

const keyOf = <Kind extends keyof Answers>(kind: Kind, line: string) =>
  answerKey<Answers[Kind]>('forwarding', kind, toApiNumber(line));

function describeCases(cases: CallForwardingCaseModel[]): Partial<QuickActionOption> {
  const [shown] = getConfiguredCases(cases);
  const type =
    shown?.name === CallForwardingCaseName.UNCONDITIONAL
      ? CallForwardingQuickAction.BASIC
      : CallForwardingQuickAction.ADVANCED;
  return { checked: isForwarding(cases), ...(shown && describeTarget({ type, value: shown.phoneNumber })) };
}

const remember = (one: CallForwardingCaseModel) => ({ ...one, isActive: false, wasActive: one.isActive });

/** Where nothing is remembered, all calls go to the target that the hub shows. */
const restore = (cases: CallForwardingCaseModel[], target: string) =>
  cases.map((one) => {
    if (cases.some(({ wasActive }) => wasActive)) return { ...one, isActive: one.wasActive };
    return one.name === CallForwardingCaseName.UNCONDITIONAL ? { ...one, isActive: true, phoneNumber: target } : one;
  });
