import { OrderDetailModel } from './order-detail.model';

/** Which steps of an order start open. */
interface ActivitiesExpandedStatus {
  genericSteps?: boolean[];
  portinInfo?: boolean;
  revisableInfo?: boolean;
  setupOrder?: boolean;
  installationOrder?: boolean;
  /** All deliveries together. */
  deviceDelivery?: boolean;
  techSupportAppointment?: boolean;
  orderConfirmation?: boolean;
}

/** The topmost step that can be opened. A request for details counts even where it is not shown. */
export function getLastActivityStep(order: OrderDetailModel): ActivitiesExpandedStatus {
  const generic = order.genericSteps?.find(({ genericStepHeader }) => genericStepHeader.expandable);
  if (generic) return { genericSteps: order.genericSteps?.map((step) => step === generic) };
  if (order.portinInfo?.panelTitle) return { portinInfo: true };
  if (order.revisableInfo?.revisableInfoMessage) return { revisableInfo: true };
  if (order.setupOrder) return { setupOrder: true };
  if (order.installationOrder) return { installationOrder: true };
  if (order.deviceDeliveries) return { deviceDelivery: true };
  if (order.techSupportAppointment) return { techSupportAppointment: true };
  return { orderConfirmation: true };
}
