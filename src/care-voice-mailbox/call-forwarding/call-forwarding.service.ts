import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import {
  CallForwardingCaseModel,
  CallForwardingCaseName,
  createPhoneNumberModelFromApi,
  isForwarding,
  toApiNumber,
  WrittenForwarding,
} from '@care-core';
import { backEndAddress } from '@front-end-library';
import { defer, map, Observable, of, switchMap, tap } from 'rxjs';

/** The call forwarding of a mobile line. */
@Injectable({ providedIn: 'root' })
export class CallForwardingService {
  private readonly http = inject(HttpClient);
  private readonly written = inject(WrittenForwarding);

  getCallForwardingCasesStatus(line: string): Observable<CallForwardingCaseModel[]> {
    return defer(() => this.http.get<Answer>(addressOf(line))).pipe(
      map((records) => this.written.over('cases', line, readCases(records))),
    );
  }

  updateCallForwardingCase(cases: CallForwardingCaseModel[], line: string): Observable<CallForwardingCaseModel[]> {
    return this.change(line, () => this.http.put<Answer>(addressOf(line), cases.map(writeCase)));
  }

  /** The request only toggles, so it goes out only if the line isn't as wished already. */
  putCallForwardingToggle(line: string, isWished: boolean): Observable<CallForwardingCaseModel[]> {
    const toggled = this.change(line, () => this.http.put<Answer>(`${addressOf(line)}/toggle`, null));
    return this.getCallForwardingCasesStatus(line).pipe(
      switchMap((cases) => (isForwarding(cases) === isWished ? of(cases) : toggled)),
    );
  }

  /** Changes nothing, and fails when the user may not change the forwarding. */
  putCallForwardingConfigPermission(line: string): Observable<unknown> {
    return defer(() => this.http.put(`${addressOf(line)}?checkPermissionOnly=true`, null));
  }

  private change(line: string, send: () => Observable<Answer>): Observable<CallForwardingCaseModel[]> {
    return defer(send).pipe(
      map(readCases),
      tap((cases) => this.written.setCases(line, cases)),
    );
  }
}

type Answer = CallForwardingCaseRecord[] | null;

interface CallForwardingCaseRecord {
  name: CallForwardingCaseName;
  state?: CallForwardingCaseState;
  preferredState?: CallForwardingCaseState;
  serviceCharacteristics?: CallForwardingServiceCharacteristic[];
}

interface CallForwardingServiceCharacteristic {
  name: 'fnum';
  value: string;
  countrycode: string | null;
}

enum CallForwardingCaseState {
  ACTIVATED = 'activated',
  DEACTIVATED = 'deactivated',
  TERMINATED = 'terminated',
  FEASIBILITY = 'feasibilityChecked',
}

function addressOf(line: string): string {
  return backEndAddress`/qox/rir/voxilo/v1/${toApiNumber(line)}/callforwarding-service`;
}

/** Without any case nobody knows whether calls are forwarded. */
function readCases(records: Answer): CallForwardingCaseModel[] {
  if (!records?.length) throw new Error('incomplete answer');

  return records.map(({ name, state, preferredState, serviceCharacteristics }) => ({
    name,
    isActive: state === CallForwardingCaseState.ACTIVATED,
    phoneNumber: serviceCharacteristics?.length === 1 ? serviceCharacteristics[0].value : '',
    wasActive: preferredState === CallForwardingCaseState.ACTIVATED,
  }));
}

const writeCase = ({ name, isActive, wasActive, phoneNumber }: CallForwardingCaseModel): CallForwardingCaseRecord => ({
  name,
  state: stateOf(isActive),
  preferredState: stateOf(wasActive),
  serviceCharacteristics: [
    { name: 'fnum', value: phoneNumber, countrycode: createPhoneNumberModelFromApi(phoneNumber).countryCode },
  ],
});

const stateOf = (isOn: boolean) => (isOn ? CallForwardingCaseState.ACTIVATED : CallForwardingCaseState.DEACTIVATED);
