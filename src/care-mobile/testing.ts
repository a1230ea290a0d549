import { Observable } from 'rxjs';
import { Connectivity } from './devices/sims/device-config';
import { FreeUnitAreaResponse, FreeUnitAreaType, FreeUnitResponse, FreeUnitState, UsageUnit } from './usage/usage';

/** Fills up with what the stream says, and with "failed". */
export function follow<T>(stream: Observable<T>): (T | 'failed')[] {
  const said: (T | 'failed')[] = [];
  stream.subscribe({ next: (value) => said.push(value), error: () => said.push('failed') });
  return said;
}

/** An active SIM in a phone, as the back end tells it. */
export const aSim = (iccid: string, differences: Partial<Connectivity> = {}): Connectivity => ({
  connectivityStatus: 'active',
  connectivityCfsId: `CFS-${iccid}`,
  simCard: { serialNumber: iccid, simCardType: 'SIM' },
  device: { brand: 'Phone', model: 'A' },
  ...differences,
});

/** A zone with a group for each list of units, as the back end tells it. */
export const anArea = (type: string, ...groups: FreeUnitResponse[][]): FreeUnitAreaResponse => ({
  title: `Title of ${type}`,
  type,
  freeunitGroups: groups.map((freeunits, index) => ({ remark: `Period ${index + 1}`, freeunits })),
});

/** Data of the subscription, half of it left. */
export const aUnit = (name: string, differences: Partial<FreeUnitResponse> = {}): FreeUnitResponse => ({
  title: name,
  name,
  state: FreeUnitState.OK,
  unit: UsageUnit.KILOBYTE,
  type: FreeUnitAreaType.SUBSCRIPTION,
  initialQuantity: 100,
  remainingQuantity: 50,
  unlimited: false,
  ...differences,
});
