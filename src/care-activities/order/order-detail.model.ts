import { IconName } from '@design-system';
import { WireListPair, WirePair } from '../detail/wire-pair';
import { ActivityDocument } from '../document/activity-document';

/** An order as a list of steps. Texts and amounts are the back end's, as it sends them. */
export interface OrderDetailModel {
  type: 'order-detail';
  orderConfirmation: OrderConfirmation;
  deviceDeliveries?: DeviceDelivery[];
  activityActions?: ActivityActions;
  setupOrder?: SetupOrder;
  installationOrder?: InstallationOrder;
  revisableInfo?: RevisableInfo;
  portinInfo?: PortinInfo;
  techSupportAppointment?: TechSupportAppointment;
  genericSteps?: GenericStep[];
}

export interface OrderStepHeader {
  title?: string;
  expectedDate?: WirePair;
  icon?: IconName;
  iconColor?: string;
  expandable: boolean;
}

export interface OrderConfirmation {
  orderConfirmationHeader: OrderStepHeader;
  orderConfirmationBody: (WirePair | undefined)[];
  orderConfirmationDocuments: ActivityDocument[] | null;
  orderConfirmationSummary?: OrderSummary;
  /** Markup. */
  infoMessages?: string[];
  serviceRequestComments: WireListPair | null;
  changeLink: WirePair | null;
}

export interface OrderSummary {
  summaryOnetime: OrderSummaryGroup;
  summaryMonthly: OrderSummaryGroup;
  /** Both with their minus sign. */
  discountOneTime: string | null;
  discountMonthly: string | null;
  hint?: string;
}

export interface OrderSummaryGroup {
  /** A text key, and the total. */
  title: { label: string; value?: string };
  itemGroup: OrderItemGroup;
}

export interface OrderItemGroup {
  image: string | null;
  /** Names and prices. */
  items: WirePair[];
}

export interface DeviceDelivery {
  deviceDeliveryHeader: OrderStepHeader;
  deviceDeliveryBody?: DeliveredDevice[];
  deviceDeliveryAddress: WirePair;
  trackingLink?: WirePair;
  deliveryTrackingNumber?: WirePair;
  selfPickup?: SelfPickup;
  /** Markup. */
  infoMessage?: string;
  /** Offers to be told the shipping date, which is not known yet. */
  notificationModeMessage?: string;
  notificationModeEndpointUrl?: string;
}

export interface DeliveredDevice {
  deviceName?: string;
  shippingDate?: string;
  quantity?: number | string;
}

interface SelfPickup {
  deliveryType?: WirePair;
  acknowledgeDate?: WirePair;
  pickupAddress?: WirePair;
}

export interface SetupOrder {
  setupOrderHeader: OrderStepHeader;
  setupOrderBody?: string[];
}

export interface InstallationOrder {
  installationHeader: OrderStepHeader;
  installationBody: InstallationBody;
}

interface InstallationBody {
  installationMessage: string[];
  installationPerformedBy?: WirePair;
}

export interface TechSupportAppointment {
  techSupportAppointmentHeader: OrderStepHeader;
  dateCreated?: WirePair;
  appointmentDate?: WirePair;
  appointmentTime?: WirePair;
  hint?: WirePair;
  additionalText?: string;
}

/** Details that the customer must give before the order can go on. A null anywhere withdraws the request. */
export interface RevisableInfo {
  revisableInfoMessage?: string | null;
  reviseOrderProcessButton?: WirePair | null;
  propertyManagementName?: WirePair | null;
  propertyManagementPhoneNumber?: WirePair | null;
}

/** The power of attorney for taking a number over from another provider. A null anywhere withdraws the request. */
export interface PortinInfo {
  panelTitle?: string | null;
  title?: string | null;
  infoMessage?: string | null;
  poaFormUrl?: WirePair | null;
  provider?: WirePair | null;
  phoneNumber?: WirePair | null;
}

/** A step that the back end describes entirely by itself. */
export interface GenericStep {
  genericStepHeader: OrderStepHeader;
  genericLabelValues: GenericEntry[] | null;
}

export type GenericEntry = WirePair | WireListPair | undefined;

export interface ActivityActions {
  feedbackLink?: string;
  surveyLink?: string;
  callbackTopic?: string;
  callbackSubtopic?: string;
  changeLink?: WirePair;
}
