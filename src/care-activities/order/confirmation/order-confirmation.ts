/*
 * Builds the confirmation step from the answer: header, list of facts, documents, cost summary and
 * comments. getOrderConfirmation calls one helper for each part, and the header comes first, so an
 * answer without title or date fails before the others run. The cost summary is made only if the
 * answer holds a position; it splits the costs into a one-time and a monthly column.
 */
import { WireListPair, WirePair } from '../../detail/wire-pair';
import { getOrderDocuments } from '../../document/activity-document';
import { OrderAnswer, WireConfirmation, WirePosition } from '../order-answer';
import { OrderConfirmation, OrderItemGroup, OrderStepHeader, OrderSummary } from '../order-detail.model';
import { getEstimatedDate, getStepHeader, getTitle } from '../step-header';

/** The step that every order has. */
export function getOrderConfirmation(answer: OrderAnswer): OrderConfirmation {
  const { orderConfirmation: confirmation, documentList, activityActions } = answer;
  const position = confirmation.wirelessOrderConfirmation?.wirelessOrderConfirmationPosition;
  return {
    orderConfirmationHeader: getOrderHeader(confirmation),
    orderConfirmationBody: getOrderBody(confirmation),
    orderConfirmationDocuments: getOrderDocuments(documentList),
    orderConfirmationSummary: position && getOrderSummary(position),
    infoMessages: confirmation.infoMessages,
    serviceRequestComments: getComments(confirmation),
    changeLink: activityActions?.changeLink ?? null,
  };
}

function getOrderHeader({ title, panelState, receivedDate }: WireConfirmation): OrderStepHeader {
  // The types promise both members, but the answer is not checked when it arrives, so this is the
  // check at run time. The error ends the whole assembly, not just this step.
  if (typeof title !== 'string' || typeof receivedDate?.value !== 'string') {
    throw new Error('The order has no title or no date');
  }
  const date = { label: receivedDate.label, value: getEstimatedDate(receivedDate) };
  return getStepHeader({ title: getTitle(title), panelState }, date);
}

function getOrderBody(confirmation: WireConfirmation): (WirePair | undefined)[] {
  const { wirelessOrderConfirmation: wireless, buyBackInformation: buyBack } = confirmation;
  // Always fourteen places in this order. A pair without label or value becomes undefined instead
  // of being dropped, so a later fact never moves up into the place of an earlier one.
  return [
    confirmation.reference,
    confirmation.receivedDate,
    confirmation.serviceDueDate,
    confirmation.phoneNumber,
    confirmation.bundleFlavour,
    wireless?.commitmentPeriod,
    wireless?.simCardNumber,
    confirmation.activeOptions,
    confirmation.activeOptionsPrize,
    confirmation.removedBundleProduct,
    buyBack?.status,
    buyBack?.device,
    buyBack?.quoteAmount,
    buyBack?.comment,
  ].map((pair) => (pair?.label && pair.value ? { label: pair.label, value: pair.value } : undefined));
}

function getOrderSummary(position: WirePosition): OrderSummary {
  const { aboName, aboRecurringPrice, discountOneTime, aboRecurringDiscount } = position;
  const subscription = aboName ? [{ label: aboName, value: aboRecurringPrice }] : [];
  // The comparison is strict, so an item without the flag is in neither column. With an item at
  // 20.00 marked false and one at 5.00 marked true, the first goes to the one-time column and the
  // second to the monthly one, after the subscription.
  const itemsPaid = (recurring: boolean) =>
    position.orderItems
      .filter(({ recurringPrice }) => recurringPrice === recurring)
      .map(({ marketingName, price }) => ({ label: marketingName, value: price }));

  return {
    summaryOnetime: {
      title: { label: 'ACTIVITIES.DETAIL.ONE_TIME_AMOUNT', value: position.totalOneTime },
      itemGroup: withDevice(position, position.devicePriceOneTime, itemsPaid(false)),
    },
    summaryMonthly: {
      title: { label: 'ACTIVITIES.DETAIL.MONTHLY_AMOUNT', value: position.totalRecurring },
      itemGroup: withDevice(position, position.devicePriceRecurring, [...subscription, ...itemsPaid(true)]),
    },
    discountOneTime: discountOneTime ? `-${discountOneTime}` : null,
    discountMonthly: aboRecurringDiscount ? `-${aboRecurringDiscount}` : null,
    hint: position.hint,
  };
}

/** The device leads each column in which it costs something. */
function withDevice(position: WirePosition, price: string | undefined, items: WirePair[]): OrderItemGroup {
  // Prices are strings, so only a missing or empty one counts as none; the column then gets
  // neither picture nor device row.
  if (!price) return { image: null, items };

  const { deviceName, picture } = position;
  // Without a name the device has no row, but its picture stays.
  return { image: picture ?? null, items: deviceName ? [{ label: deviceName, value: price }, ...items] : items };
}

function getComments({ serviceRequestComments: comments }: WireConfirmation): WireListPair | null {
  if (!comments) return null;

  // Filtering before joining avoids a stray blank when one half is missing: 'Note' and 'call
  // first' give 'Note call first', and 'call first' alone stays as it is.
  const values = comments.values.map(({ commentType, comment }) => [commentType, comment].filter(Boolean).join(' '));
  return { label: comments.label, values };
}
