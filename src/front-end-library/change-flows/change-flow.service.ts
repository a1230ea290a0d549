import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { map, Observable } from 'rxjs';
import { unlessDone } from '../access/refusal';
import { answerKey, Written } from '../access/written';
import { backEndAddress } from '../platform/back-end-address';

export type ChangeFlowKind =
  'abo-change' | 'option-change' | 'tv-flux' | 'temporary-disconnection' | 'simple-pay-termination';

/** Something of a contract that can be switched on or off. */
export interface Choice {
  code: string;
  title?: string;
  price?: number | null;
  /** Its state now. */
  active: boolean;
}

export const changeFlowAddress = (kind: ChangeFlowKind, assetIntegrationId: string, vcn: string) =>
  backEndAddress`/qox/rir/contracts/v1/change-flows/${kind}/${assetIntegrationId}?vcn=${vcn}`;

@Injectable({ providedIn: 'root' })
export class ChangeFlowService {
  private readonly http = inject(HttpClient);
  private readonly written = inject(Written);

  getChoices(address: string): Observable<Choice[]> {
    return this.http.get<{ choices?: Partial<Choice>[] } | null>(address).pipe(
      map((answer) => {
        if (!answer?.choices?.every(isChoice)) throw new Error('The answer does not say what can be changed');
        return this.written.over(choicesAt(address), answer.choices);
      }),
    );
  }

  /** `code` and `active` say what is ordered. It may take the place of the others. */
  order(address: string, { code, active }: Choice, replacesOthers: boolean): Observable<unknown> {
    const change = (choices: Choice[]) =>
      choices.map((choice) => {
        if (choice.code === code) return { ...choice, active };
        return replacesOthers ? { ...choice, active: false } : choice;
      });
    const isOrdered = (choices: Choice[]) => choices.some((choice) => choice.code === code && choice.active === active);
    return this.http.post(address, { code, active }).pipe(
      unlessDone(() => this.getChoices(address), isOrdered),
      this.written.onceSaved(choicesAt(address), change),
    );
  }
}

const choicesAt = (address: string) => answerKey<Choice[]>(address);

const isChoice = (choice: Partial<Choice>): choice is Choice => !!choice.code && typeof choice.active === 'boolean';
