/*
 * Turns the back end's answer about one order into the model that is shown step by step. The work
 * starts in assembleOrder, which builds the required confirmation and hands each optional member
 * that is there to a function of its own. Where a step has a header, title, panel state and date
 * go through getStepHeader, and the remaining members become the body. Nothing is kept between
 * calls: the result depends on the answer alone.
 */
import { ActivityDetailType } from '../detail/activity-detail-type';
import { WirePair } from '../detail/wire-pair';
import { getOrderConfirmation } from './confirmation/order-confirmation';
import {
  OrderAnswer,
  WireAppointment,
  WireDelivery,
  WireGenericEntry,
  WireGenericStep,
  WireInstallation,
  WireRevisableInfo,
  WireSetup,
} from './order-answer';
import {
  DeviceDelivery,
  GenericEntry,
  GenericStep,
  InstallationOrder,
  OrderDetailModel,
  PortinInfo,
  RevisableInfo,
  SetupOrder,
  TechSupportAppointment,
} from './order-detail.model';
import { getStepHeader, getTitle } from './step-header';

/** Throws when the confirmation is incomplete; any other gap only leaves its step or field out. */
export function assembleOrder(answer: OrderAnswer): OrderDetailModel {
  const { deviceDeliveries, setup, installation, revisableInfo, portinInfo, techSupportAppointment } = answer;
  // An empty list of deliveries becomes undefined, because getLastActivityStep only asks whether
  // the list is there: an empty array would count as a step to open. The members joined with &&
  // stay undefined when the answer lacks them.
  return {
    type: ActivityDetailType.ORDER_DETAIL,
    orderConfirmation: getOrderConfirmation(answer),
    deviceDeliveries: deviceDeliveries?.length ? deviceDeliveries.map(getDeviceDelivery) : undefined,
    activityActions: answer.activityActions,
    setupOrder: setup && getSetupOrder(setup),
    installationOrder: installation && getInstallationOrder(installation),
    revisableInfo: revisableInfo && getRevisableInfo(revisableInfo),
    portinInfo: portinInfo && getPortinInfo(portinInfo),
    techSupportAppointment: techSupportAppointment && getTechSupportAppointment(techSupportAppointment),
    genericSteps: answer.genericSteps?.map(getGenericStep),
  };
}

function getDeviceDelivery(delivery: WireDelivery): DeviceDelivery {
  // What the header, body and address are built from is taken out here; rest carries all other
  // members over under their own names, such as the tracking link or the notice endpoint.
  const { title, panelState, shippingDate, deliveredDevices, deliveryAddress, ...rest } = delivery;
  return {
    ...rest,
    deviceDeliveryHeader: getStepHeader({ title: getTitle(title), panelState }, shippingDate),
    deviceDeliveryBody: deliveredDevices?.filter((device) => device?.deviceName),
    deviceDeliveryAddress: getDeviceDeliveryAddress(deliveryAddress),
  };
}

/**
 * Gives a pair in every case, so readers need no check for undefined. The colon is added here:
 * label 'Address' becomes 'Address:', while a missing or empty value blanks the label too.
 */
function getDeviceDeliveryAddress(address?: WirePair): WirePair {
  return address?.value ? { label: `${address.label ?? ''}:`, value: address.value } : { label: '', value: '' };
}

function getSetupOrder(setup: WireSetup): SetupOrder {
  return { setupOrderHeader: getStepHeader(setup, setup.activationDate), setupOrderBody: setup.setupMessages };
}

function getInstallationOrder(installation: WireInstallation): InstallationOrder {
  // The message becomes a list of one, [''] when there is none, so the body has its list even if
  // the installation brings only a title.
  const { title, panelState, installationMessage, installationDetail } = installation;
  return {
    installationHeader: getStepHeader({ title: getTitle(title), panelState }, installationDetail?.appointmentDate),
    installationBody: {
      installationMessage: [installationMessage ?? ''],
      installationPerformedBy: installationDetail?.installationPerformedBy,
    },
  };
}

/** Member by member, here and below: a null in one that nobody reads must not withdraw the request. */
function getRevisableInfo(info: WireRevisableInfo): RevisableInfo {
  return {
    revisableInfoMessage: info.revisableInfoMessage,
    reviseOrderProcessButton: info.reviseOrderProcessUrl,
    propertyManagementName: info.propertyManagementName,
    propertyManagementPhoneNumber: info.propertyManagementPhoneNumber,
  };
}

function getPortinInfo({ panelTitle, title, infoMessage, poaFormUrl, provider, phoneNumber }: PortinInfo): PortinInfo {
  return { panelTitle, title, infoMessage, poaFormUrl, provider, phoneNumber };
}

/**
 * The appointment date is used twice: in the header, and, as part of rest, still as a member of
 * the step itself.
 */
function getTechSupportAppointment({ title, panelState, ...rest }: WireAppointment): TechSupportAppointment {
  return { ...rest, techSupportAppointmentHeader: getStepHeader({ title, panelState }, rest.appointmentDate) };
}

function getGenericStep(step: WireGenericStep): GenericStep {
  // The spread must come first, so that the back end's own flag replaces the one from
  // getStepHeader. Only a missing flag means true; an explicit false stays and makes
  // getLastActivityStep pass over this step.
  return {
    genericStepHeader: { ...getStepHeader(step, step.receivedDate), expandable: step.expandable ?? true },
    genericLabelValues: step.genericLabelValues?.map(getGenericEntry) ?? null,
  };
}

function getGenericEntry({ label, value, type }: WireGenericEntry): GenericEntry {
  // A string makes a single pair and an array a list. Anything else, such as a number or null,
  // gives undefined, which keeps its place among the entries.
  if (typeof value === 'string') return { label, value, type };
  return Array.isArray(value) ? { label, values: value } : undefined;
}
