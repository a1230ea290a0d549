import { Component, Element, Host, Method, Prop, State, Watch, h } from '@stencil/core';
import { Callback, toCallback } from '../foundation/callback';
import { afterResize } from '../foundation/resize';
import { watchSlotContent } from '../foundation/slots';
import { hideStep, showStep } from './step-motion';
import { StepWindow, windowAround } from './step-window';
import type { VynProgressFullStep } from './vyn-progress-full-step';

type Step = HTMLElement & VynProgressFullStep;

/** Numbered steps in a row, counted from 1. Where the row is too narrow it shows a window of them. */
@Component({ tag: 'vyn-progress-full', styleUrl: 'vyn-progress-full.scss', shadow: true })
export class VynProgressFull {
  @Element() el!: HTMLElement;

  @Prop() step = 1;
  /** Follows the number of steps while not all are in view */
  @Prop() stepsLabel = '';
  @Prop() animated = true;
  @Prop() stepChangeCallback?: Callback<[activeStep: number, previousActiveStep?: number]>;

  @State() activeStep = -1;
  @State() stepsCount = 0;
  @State() inView: StepWindow = { minVisible: 0, maxVisible: 0 };

  private steps: Step[] = [];
  private previousActiveStep?: number;
  private stopWatching?: (() => void)[];

  @Method()
  async setActiveStep(step: number, animated?: boolean): Promise<void> {
    this.activate(step, animated);
  }

  @Method()
  async nextStep(): Promise<void> {
    if (this.activeStep < this.stepsCount) this.activate(this.activeStep + 1);
  }

  @Method()
  async previousStep(): Promise<void> {
    if (this.activeStep > 1) this.activate(this.activeStep - 1);
  }

  @Method()
  async getActiveStep(): Promise<number> {
    return this.activeStep;
  }

  @Watch('step')
  @Watch('stepsLabel')
  followStep() {
    if (this.stepsCount === 0) this.activeStep = this.step;
    this.activate(this.step);
  }

  componentWillLoad() {
    this.activeStep = this.step;
  }

  componentDidLoad() {
    this.watch();
  }

  connectedCallback() {
    if (this.stopWatching) this.watch();
  }

  disconnectedCallback() {
    this.stopWatching?.forEach((stop) => stop());
  }

  private watch() {
    this.stopWatching = [
      watchSlotContent(this.el, () => this.collectSteps()),
      afterResize(() => this.activate(this.activeStep, false)),
    ];
    this.collectSteps();
  }

  private collectSteps() {
    const steps = [...this.el.querySelectorAll<HTMLElement>('vyn-progress-full-step')] as Step[];
    if (steps.length === this.stepsCount && steps.every((step, index) => step === this.steps[index])) return;
    this.steps = steps;
    this.stepsCount = steps.length;
    steps.forEach((step, index) => (step.stepClickCallback = () => this.activate(index + 1)));
    this.activate(this.activeStep, false);
  }

  private activate(step: number, animated = this.animated) {
    if (this.stepsCount === 0) return;
    this.activeStep = step >= 1 ? Math.min(Math.trunc(step), this.stepsCount) : 1;
    this.showWindow(windowAround(this.activeStep, this.stepsCount, this.el.offsetWidth), animated);

    const previous = this.previousActiveStep;
    this.previousActiveStep = this.activeStep;
    if (this.activeStep !== previous) toCallback(this.stepChangeCallback)(this.activeStep, previous);
  }

  private showWindow({ minVisible, maxVisible }: StepWindow, animated: boolean) {
    this.inView = { minVisible, maxVisible };
    const width = 100 / (maxVisible - minVisible + 1);
    this.steps.forEach((step, index) => {
      const number = index + 1;
      step.setAttribute('status', this.statusOf(number));
      step.setAttribute('value', String(number));
      step.setAttribute('position', this.positionOf(number));
      if (number < minVisible) hideStep(step, width, 'left', animated);
      else if (number > maxVisible) hideStep(step, width, 'right', animated);
      else showStep(step, width, animated);
    });
  }

  private statusOf(step: number): Step['status'] {
    if (step === this.activeStep) return 'active';
    return step < this.activeStep ? 'completed' : 'none';
  }

  private positionOf(step: number): Step['position'] {
    if (step === 1) return 'first';
    if (step === this.stepsCount) return 'last';
    if (step === this.inView.minVisible) return 'middle-left';
    return step === this.inView.maxVisible ? 'middle-right' : 'middle';
  }

  private moveWindow(by: -1 | 1) {
    const { minVisible, maxVisible } = this.inView;
    if (this.canMove(by)) this.showWindow({ minVisible: minVisible + by, maxVisible: maxVisible + by }, this.animated);
  }

  /** Never further than to the step after the active one */
  private canMove(by: -1 | 1): boolean {
    const { minVisible, maxVisible } = this.inView;
    return by < 0 ? minVisible > 1 : maxVisible < this.stepsCount && this.activeStep >= maxVisible;
  }

  render() {
    const hasMoreLeft = this.inView.minVisible > 1;
    const hasMoreRight = this.inView.maxVisible < this.stepsCount;
    const showsAll = !hasMoreLeft && !hasMoreRight;
    return (
      <Host class={{ 'hide-steps-label': showsAll || !this.stepsLabel, 'hide-arrows': showsAll }}>
        <div class="info">
          {this.stepsCount} {this.stepsLabel}
        </div>
        <div class="steps">
          <slot />
        </div>
        <vyn-arrow
          class={{ left: true, idle: !hasMoreLeft }}
          direction="left"
          hideArrow={!hasMoreLeft}
          hideBackground={!hasMoreLeft}
          onClick={() => this.moveWindow(-1)}
        />
        <vyn-arrow
          class={{ right: true, idle: !this.canMove(1) }}
          direction="right"
          hideArrow={!this.canMove(1)}
          hideBackground={!hasMoreRight}
          onClick={() => this.moveWindow(1)}
        />
      </Host>
    );
  }
}
