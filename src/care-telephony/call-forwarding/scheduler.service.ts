import { inject, Injectable } from '@angular/core';
import { injectSharedGet, UserStoreService } from '@care-core';
import { backEndAddress, CUSTOMER_BACK, keepFresh } from '@front-end-library';
import { map, Observable, switchMap, take, timeout } from 'rxjs';
import { CallForwardingType } from '../telephony.model';

enum ScheduleRuleType {
  Busy = 'CALL_FORWARDING_BUSY',
  NoAnswer = 'CALL_FORWARDING_NO_ANSWER',
  Unconditional = 'CALL_FORWARDING_UNCONDITIONAL',
  DoNotDisturb = 'DO_NOT_DISTURB',
  Undefined = 'UNDEFINED',
}

interface ScheduleRule {
  type: ScheduleRuleType;
  allWeek: boolean;
  allDay: boolean;
}

type VoipSchedule = Record<(typeof RULE_LISTS)[number], ScheduleRule[]>;

/** The times at which a number's forwardings hold. Only the telephony portal can edit them. */
@Injectable({ providedIn: 'root' })
export class SchedulerService {
  private readonly get = injectSharedGet();
  private readonly userStoreService = inject(UserStoreService);
  private readonly customerBack = inject(CUSTOMER_BACK);

  /**
   * While the portal doesn't tell, this is true: the app must not overwrite a schedule that it cannot see. It is asked
   * again when the customer is back, maybe from editing one.
   */
  hasSchedule(phoneNumber: string, type: CallForwardingType): Observable<boolean> {
    return this.getSchedule(phoneNumber).pipe(
      timeout(TIME_LIMIT),
      map((schedule) => this.getAllRules(schedule).some((rule) => rule.type === RULE_TYPES[type] && isTimed(rule))),
      keepFresh(this.customerBack, () => true),
    );
  }

  getSchedule(phoneNumber: string): Observable<VoipSchedule> {
    return this.userStoreService.selectLegacySessionContext().pipe(
      take(1),
      switchMap((context) =>
        this.get<VoipSchedule>(backEndAddress`/telephony/${context}/app/rest/voip/schedules/${phoneNumber}`),
      ),
    );
  }

  /** Throws when a list is missing. */
  getAllRules(schedule: VoipSchedule): ScheduleRule[] {
    return RULE_LISTS.flatMap((list) => [...schedule[list]]);
  }
}

const TIME_LIMIT = 5000;

const RULE_LISTS = [
  'allWeek',
  'allDay',
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
  'sunday',
] as const;

const RULE_TYPES = {
  [CallForwardingType.Busy]: ScheduleRuleType.Busy,
  [CallForwardingType.NoAnswer]: ScheduleRuleType.NoAnswer,
  [CallForwardingType.Unconditional]: ScheduleRuleType.Unconditional,
  [CallForwardingType.Unavailable]: ScheduleRuleType.Undefined,
};

const isTimed = ({ allWeek, allDay }: ScheduleRule) => !(allWeek && allDay);
