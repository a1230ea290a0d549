import { Component, Element, Listen, Prop, State, Watch, h } from '@stencil/core';
import { animate } from '../foundation/animate';

const DURATION = 500;
const SHOWN = { opacity: '1', transform: 'translateY(0)' };
const SUNK = { opacity: '0', transform: 'translateY(112px)' };

/** Offers the way back up once the window is scrolled down by more than its height. */
@Component({ tag: 'vyn-scroll-to-top', styleUrl: 'vyn-scroll-to-top.scss', shadow: true })
export class VynScrollToTop {
  @Element() el!: HTMLElement;

  /** Anything but "fixed" leaves it where the page has put it */
  @Prop() position = 'fixed';
  /** Shows it wherever the window is scrolled to */
  @Prop() demo = false;

  @State() visible = false;

  componentWillLoad() {
    Object.assign(this.el.style, SUNK);
    this.followWindow();
    void this.updateDisplay();
  }

  @Listen('scroll', { target: 'window', passive: true })
  followWindow() {
    this.visible = this.demo || window.scrollY > window.innerHeight;
  }

  @Listen('click')
  onClick() {
    window.scrollTo({ top: 0, behavior: 'smooth' });
  }

  @Listen('touchstart', { passive: true })
  onTouchStart() {
    // iOS shows the pressed look only where somebody listens for touches.
  }

  @Watch('visible')
  async updateDisplay() {
    const { style } = this.el;
    if (!this.visible) {
      if (await animate(this.el, SUNK, DURATION)) style.display = 'none';
      return;
    }
    style.display = 'block';
    if (this.position === 'fixed') Object.assign(style, { position: 'fixed', bottom: '32px', right: '32px' });
    await animate(this.el, SHOWN, DURATION);
  }

  render() {
    return (
      <button type="button" class="scroll-to-top" aria-hidden="true" tabindex="-1">
        <vyn-icon iconName="icon-arrow-up" size={3} />
      </button>
    );
  }
}
