/** A disruption, a planned maintenance or a recommendation: the back end gives all three in one form. */
export interface Outage {
  id?: string;
  /** An `OutageType`, or any other text. */
  type?: string;
  title?: string;
  description?: string;
  services?: string[];
  additionalInfos: AdditionalInfo[];
  actions: OutageAction[];
  workaround?: Workaround;
  notificationAllowed?: boolean;
  notificationRegistration?: NotificationRegistration;
  /** The rule that made a recommendation. */
  subType?: string;
}

export enum OutageType {
  INCIDENT = 'INCIDENT',
  /** A planned maintenance. */
  CHANGE = 'CHANGE',
}

/** The rule that finds a line slower than it should be. */
export const POOR_SPEED_RECOMMENDATION = 'qip_poor_speed_rule';

export interface AdditionalInfo {
  label?: string;
  value?: string;
  type?: string;
}

interface OutageAction {
  label?: string;
  /** An address. */
  value?: string;
  type?: string;
}

interface Workaround {
  title?: string;
  description?: string;
  urls: WorkaroundUrl[];
}

interface WorkaroundUrl {
  name?: string;
  target?: string;
}

interface NotificationRegistration {
  channel?: string;
  value?: string;
}

export interface OutagesDto {
  outages?: (Partial<Omit<Outage, 'workaround'>> & { workaround?: Partial<Workaround> | null })[];
}

export function mapOutages(answer: OutagesDto): Outage[] {
  return (answer.outages ?? []).map(({ additionalInfos, actions, workaround, ...outage }) => ({
    ...outage,
    additionalInfos: additionalInfos ?? [],
    actions: actions ?? [],
    workaround: workaround ? { ...workaround, urls: workaround.urls ?? [] } : undefined,
  }));
}
