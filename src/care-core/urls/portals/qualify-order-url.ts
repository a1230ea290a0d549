import { SessionContext } from '@front-end-library';
import { injectUrl, RETURN_URL } from '../inject-url';

/** The order portal, in which customers choose what their access offers. */
export const orderPortal = (context: SessionContext, isSme: boolean) =>
  `/map/${context}/qualifyOrder.html?mode=${isSme ? 'catalogSME' : 'catalogRES'}`;

/** The order portal for one access, as internet and TV open it: without a language. */
export function injectQualifyOrderUrl() {
  const url = injectUrl();
  return (selectedAccessId: string | undefined, isSme: boolean, context: SessionContext) =>
    url(orderPortal(context, isSme), { selectedAccessId, returnUrl: RETURN_URL });
}
