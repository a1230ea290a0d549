import { inputBinding } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { StateIconComponent } from './state-icon.component';

describe('care-state-icon', () => {
  it.each([
    { isStacked: false, totalWarnings: 1, says: 'PRODUCTLISTING.STATUS.BLOCKED.ARIA' },
    { isStacked: true, totalWarnings: 1, says: 'PRODUCTLISTING.MOBILES.ONE_OF_THEM_BLOCKED.ARIA' },
    { isStacked: true, totalWarnings: 3, says: '3 PRODUCTLISTING.MOBILES.WARNINGS.ARIA' },
  ])('says $says (stack: $isStacked, warnings: $totalWarnings)', async ({ isStacked, totalWarnings, says }) => {
    TestBed.configureTestingModule({ providers: [provideTranslateService()] });
    const fixture = TestBed.createComponent(StateIconComponent, {
      bindings: [
        inputBinding('product', () => ({ status: 'Blocked', statusIcon: 'icon-lock' })),
        inputBinding('isStacked', () => isStacked),
        inputBinding('totalWarnings', () => totalWarnings),
      ],
    });
    await fixture.whenStable();

    const icon = fixture.nativeElement.querySelector('vyn-icon');
    const hint = icon?.srHint ?? fixture.nativeElement.querySelector('.sr-only').textContent;
    expect([hint, icon?.iconName]).toEqual([says, icon ? 'icon-lock' : undefined]);
  });
});
