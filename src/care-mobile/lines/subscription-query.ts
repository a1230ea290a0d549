/** A line, as the requests for usage and credit name it. */
export interface SubscriptionQuery {
  vcn: string;
  subscriptionId: string;
}
