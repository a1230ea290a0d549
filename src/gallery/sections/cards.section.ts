import { Component, signal } from '@angular/core';
import { CardErrorReglevelComponent, CareCardErrorComponent, StepUpBoxComponent, SwitchTitleComponent } from '@care-ui';
import { AriaCardLocation, CARD_KIT, CardAgentView, CardState, TableFilterComponent } from '@front-end-library';

@Component({
  selector: 'care-cards-section',
  imports: [
    CARD_KIT,
    CardErrorReglevelComponent,
    CareCardErrorComponent,
    StepUpBoxComponent,
    SwitchTitleComponent,
    TableFilterComponent,
  ],
  templateUrl: './cards.section.html',
})
export default class CardsSection {
  protected readonly CardState = CardState;
  protected readonly states = Object.values(CardState);

  protected readonly location = AriaCardLocation.SUBPAGE;
  protected readonly agentView = CardAgentView.SHOW_AGENT_INFO_AND_DISABLE_BUTTONS;
  protected readonly isOn = signal(true);
  protected readonly refusal = { status: 403 };
  protected readonly failureWithAdvice = {
    status: 500,
    error: { advices: [{ label: 'Störungen ansehen', url: '/{sna}/help?returnurl={rurl}' }] },
  };
}
