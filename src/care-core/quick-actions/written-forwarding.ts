import { inject, Injectable } from '@angular/core';
import { toApiNumber } from '../phone-numbers/phone-number';
import { Written } from '../store/written';
import {
  CallForwardingCaseModel,
  CallForwardingCaseName,
  getConfiguredCases,
  isForwarding,
} from './call-forwarding-case';
import { CallForwardingQuickAction, QuickActionModel, QuickActionOption } from './quick-action';
import { createQuickAction, describeTarget } from './quick-action-mapper';

/**
 * The switch on a mobile line's hub and the page of its call forwarding show the same state, each from answers of its
 * own. What was changed in one place is written here for both.
 */
@Injectable({ providedIn: 'root' })
export class WrittenForwarding {
  private readonly written = inject(Written);

  /** Of the hub. Whether it has the switch is one thing, how that stands another. */
  overOptions(line: string, options: QuickActionOption[]): QuickActionOption[] {
    return this.written.over(subjectOf(line, 'switch'), this.written.over(subjectOf(line, 'quick access'), options));
  }

  overQuickAction(line: string, quickAction: QuickActionModel): QuickActionModel {
    return this.written.over(subjectOf(line, 'quick action'), quickAction);
  }

  overCases(line: string, cases: CallForwardingCaseModel[]): CallForwardingCaseModel[] {
    return this.written.over(subjectOf(line, 'cases'), cases);
  }

  /** The hub's switch was used. */
  setSwitch(line: string, option: QuickActionOption): void {
    const { checked, description, subDescription } = option;
    this.writeSwitch(line, { checked, description, subDescription });
    this.written.add(subjectOf(line, 'cases'), (cases: CallForwardingCaseModel[]) =>
      isForwarding(cases) === checked ? cases : cases.map(checked ? restore : remember),
    );
  }

  /** The page has saved its cases, or switched them. */
  setCases(line: string, cases: CallForwardingCaseModel[]): void {
    this.written.add(subjectOf(line, 'cases'), () => cases);
    this.writeSwitch(line, describeCases(cases));
  }

  /** The page has said whether the hub has the switch. */
  setQuickAccess(line: string, isVisible: boolean, quickAction: QuickActionModel): void {
    const toggle = quickAction.links.find(({ rel }) => rel === 'toggle');
    const option = createQuickAction(quickAction, toggle?.href);
    this.written.add(subjectOf(line, 'quick action'), (before: QuickActionModel) => ({ ...before, isVisible }));
    this.written.add(subjectOf(line, 'quick access'), (options: QuickActionOption[]) => {
      if (!isVisible) return [];
      return options.length || !option ? options : [option];
    });
  }

  private writeSwitch(line: string, changes: Partial<QuickActionOption>): void {
    this.written.add(subjectOf(line, 'switch'), (options: QuickActionOption[]) =>
      options.map((option) => ({ ...option, ...changes })),
    );
  }
}

/** Each is asked for as an answer of its own, or stands for one thing in it. */
const subjectOf = (line: string, what: 'switch' | 'quick access' | 'quick action' | 'cases') =>
  `forwarding of ${toApiNumber(line)}: ${what}`;

function describeCases(cases: CallForwardingCaseModel[]): Partial<QuickActionOption> {
  const [shown] = getConfiguredCases(cases);
  const type =
    shown?.name === CallForwardingCaseName.UNCONDITIONAL
      ? CallForwardingQuickAction.BASIC
      : CallForwardingQuickAction.ADVANCED;
  return { checked: isForwarding(cases), ...(shown && describeTarget({ type, value: shown.phoneNumber })) };
}

const remember = (one: CallForwardingCaseModel) => ({ ...one, isActive: false, wasActive: one.isActive });

const restore = (one: CallForwardingCaseModel) => ({ ...one, isActive: one.wasActive });
