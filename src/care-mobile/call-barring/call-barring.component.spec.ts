import { requestTo } from '@front-end-library/testing';
import { openSubpage } from '../subpage.testing';
import { CallBarringComponent } from './call-barring.component';
import { MobileBarringName } from './mobile-barring';

const answerBarrings = (customerBarringActive: boolean) =>
  requestTo('/barring-summary').flush({
    barrings: [{ type: { name: MobileBarringName.ROAMING_RESTRICTION }, customerBarringActive }],
  });

it('shows a barring as saved, also while the back end lags behind', () => {
  const page = openSubpage(CallBarringComponent);
  answerBarrings(false);
  page.press('Activate the Roaming Blocking');
  page.press('Confirm order');
  requestTo('/barrings?').flush('');
  page.press('Close confirmation');
  expect(page.text('care-roaming-settings')).toContain('ACTIVATED');

  answerBarrings(false);
  expect(page.text('care-roaming-settings')).toContain('ACTIVATED');
});
