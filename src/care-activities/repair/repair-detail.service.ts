/*
 * Fetches the details of a repair and reshapes them for the view, marking them with their detail
 * type.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { map, Observable } from 'rxjs';
import { ActivityDetailType } from '../detail/activity-detail-type';
import { WireListPair, WirePair } from '../detail/wire-pair';

export interface RepairDetailModel {
  type: 'repair-detail';
  orderNumber?: WirePair;
  orderDate?: WirePair;
  replacementDevices: WireListPair | null;
  infoText?: string;
  /** A button's text and its address. */
  repairManagerUrl?: WirePair;
}

/**
 * The answer names its list 'value', while the view's list pair calls it 'values'.
 */
interface RepairAnswer extends Omit<RepairDetailModel, 'type' | 'replacementDevices'> {
  replacementDevices?: { label?: string; value?: string[] };
}

@Injectable({ providedIn: 'root' })
export class RepairDetailService {
  private readonly http = inject(HttpClient);

  loadRepairDetails(url: string): Observable<RepairDetailModel> {
    // { label: 'Devices', value: ['X'] } becomes { label: 'Devices', values: ['X'] }, and missing
    // devices become null. The type follows the spread, so it wins over a field of that name in
    // the answer.
    return this.http.get<RepairAnswer>(url).pipe(
      map(({ replacementDevices: devices, ...repair }) => ({
        ...repair,
        type: ActivityDetailType.REPAIR_DETAIL,
        replacementDevices: devices ? { label: devices.label, values: devices.value } : null,
      })),
    );
  }
}
