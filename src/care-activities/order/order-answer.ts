/*
 * Describes the JSON of an order before it is assembled. Only the confirmation is required; each
 * other member may be missing, and its step is then left out. Where a step passes through almost
 * unchanged, its type is derived from the model, so that both stay in line. These types check
 * nothing at run time: getOrderHeader tests title and date itself.
 */
import { LabelValuePairType } from '@care-core';
import { WirePair } from '../detail/wire-pair';
import { WireDocument } from '../document/activity-document';
import {
  ActivityActions,
  DeliveredDevice,
  DeviceDelivery,
  PortinInfo,
  RevisableInfo,
  TechSupportAppointment,
} from './order-detail.model';

/** An order as the back end sends it. Each member that is there gives its step. */
export interface OrderAnswer {
  orderConfirmation: WireConfirmation;
  documentList?: { documents?: WireDocument[] };
  deviceDeliveries?: WireDelivery[];
  setup?: WireSetup;
  installation?: WireInstallation;
  techSupportAppointment?: WireAppointment;
  revisableInfo?: WireRevisableInfo;
  portinInfo?: PortinInfo;
  genericSteps?: WireGenericStep[];
  activityActions?: ActivityActions;
}

/**
 * The part from which getStepHeader makes a header, together with a date that each step names
 * differently.
 */
export interface WireStep {
  title?: string;
  panelState?: string;
}

export interface WireConfirmation extends WireStep {
  title: string;
  /** The date, perhaps followed by a blank and the time. */
  receivedDate: { label?: string; value: string };
  infoMessages?: string[];
  /**
   * Type and text of each comment are joined into one line by getComments.
   */
  serviceRequestComments?: { label?: string; values: { commentType?: string; comment?: string }[] };
  reference?: WirePair;
  serviceDueDate?: WirePair;
  phoneNumber?: WirePair;
  bundleFlavour?: WirePair;
  activeOptions?: WirePair;
  activeOptionsPrize?: WirePair;
  removedBundleProduct?: WirePair;
  wirelessOrderConfirmation?: {
    commitmentPeriod?: WirePair;
    simCardNumber?: WirePair;
    wirelessOrderConfirmationPosition?: WirePosition;
  };
  buyBackInformation?: { status?: WirePair; device?: WirePair; quoteAmount?: WirePair; comment?: WirePair };
}

export interface WirePosition {
  /**
   * The flag decides the column: true for monthly, false for one-time.
   */
  orderItems: { marketingName?: string; price?: string; recurringPrice?: boolean }[];
  aboName?: string;
  aboRecurringPrice?: string;
  deviceName?: string;
  /**
   * A device can have both prices, for instance a down payment and a monthly rate, and then leads
   * both columns.
   */
  devicePriceOneTime?: string;
  devicePriceRecurring?: string;
  picture?: string;
  totalOneTime?: string;
  totalRecurring?: string;
  discountOneTime?: string;
  aboRecurringDiscount?: string;
  hint?: string;
}

/**
 * The three omitted members are built by getDeviceDelivery; all others are copied by name, so a
 * member added to DeviceDelivery is expected from the back end under that same name.
 */
export interface WireDelivery
  extends WireStep, Omit<DeviceDelivery, 'deviceDeliveryHeader' | 'deviceDeliveryBody' | 'deviceDeliveryAddress'> {
  shippingDate?: WirePair;
  deliveredDevices?: DeliveredDevice[];
  deliveryAddress?: WirePair;
}

export interface WireSetup extends WireStep {
  activationDate?: WirePair;
  setupMessages?: string[];
}

export interface WireInstallation extends WireStep {
  installationMessage?: string;
  installationDetail?: { appointmentDate?: WirePair; installationPerformedBy?: WirePair };
}

export type WireAppointment = WireStep & Omit<TechSupportAppointment, 'techSupportAppointmentHeader'>;

/**
 * Only the link has another name here; getRevisableInfo turns it into reviseOrderProcessButton.
 */
export interface WireRevisableInfo extends Omit<RevisableInfo, 'reviseOrderProcessButton'> {
  reviseOrderProcessUrl?: WirePair | null;
}

export interface WireGenericStep extends WireStep {
  receivedDate?: WirePair;
  /**
   * Missing means true.
   */
  expandable?: boolean;
  genericLabelValues?: WireGenericEntry[];
}

export interface WireGenericEntry {
  label?: string;
  /**
   * Left open on purpose: getGenericEntry sorts out strings and arrays and drops the rest.
   */
  value?: unknown;
  type?: LabelValuePairType;
}
