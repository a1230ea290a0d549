import { afterRenderEffect, Component, ElementRef, viewChild, ViewEncapsulation } from '@angular/core';
import {
  MenuFlyout,
  VynIcon,
  VynMenuFlyout,
  VynMenuFlyoutContent,
  VynMenuFlyoutCta,
  VynMenuFlyoutList,
  VynMenuFlyoutListItem,
  VynMenuFlyoutToggle,
} from '@design-system';

@Component({
  selector: 'care-flyouts-section',
  imports: [
    VynIcon,
    VynMenuFlyout,
    VynMenuFlyoutContent,
    VynMenuFlyoutCta,
    VynMenuFlyoutList,
    VynMenuFlyoutListItem,
    VynMenuFlyoutToggle,
  ],
  template: `
    <div class="examples">
      <h3>Menu flyout</h3>
      <div style="display: flex; align-items: center; justify-content: space-between">
        <vyn-menu-flyout>
          <vyn-menu-flyout-toggle>
            <vyn-icon iconName="icon-present" size="3" srHint="Angebot" />
          </vyn-menu-flyout-toggle>
          <vyn-menu-flyout-cta size="small"><a href="#angebot">Angebot ansehen</a></vyn-menu-flyout-cta>
        </vyn-menu-flyout>
        <vyn-menu-flyout direction="top-left">
          <vyn-menu-flyout-toggle><span>Was ist das?</span></vyn-menu-flyout-toggle>
          <vyn-menu-flyout-content
            >Archivierte Nachrichten bleiben, bis Sie sie selbst löschen.</vyn-menu-flyout-content
          >
        </vyn-menu-flyout>
        <vyn-menu-flyout closeOnClick>
          <vyn-menu-flyout-toggle>
            <vyn-icon iconName="icon-more" size="3" srHint="Nachricht verwalten" />
          </vyn-menu-flyout-toggle>
          <vyn-menu-flyout-list>
            <vyn-menu-flyout-list-item
              ><vyn-icon iconName="icon-download" size="2" />Herunterladen</vyn-menu-flyout-list-item
            >
            <vyn-menu-flyout-list-item disabled
              ><vyn-icon iconName="icon-lock" size="2" />Archivieren</vyn-menu-flyout-list-item
            >
            <vyn-menu-flyout-list-item><vyn-icon iconName="icon-bin" size="2" />Löschen</vyn-menu-flyout-list-item>
          </vyn-menu-flyout-list>
        </vyn-menu-flyout>
      </div>
      <h3>Flyout widget, placed below its toggle as in tabs</h3>
      <div class="tabs" style="position: relative">
        <button #toggle type="button" class="button button--link" data-target="#help-flyout">Hilfe, Feedback</button>
        <div id="help-flyout" class="flyout js-flyout">Wir rufen Sie zurück.</div>
      </div>
    </div>
  `,
  styleUrl: '../../design-system/vyn/menu/menu-flyout.scss',
  encapsulation: ViewEncapsulation.None,
})
export default class FlyoutsSection {
  private readonly toggle = viewChild.required<ElementRef<HTMLElement>>('toggle');

  constructor() {
    afterRenderEffect((onCleanup) => {
      const flyout = new MenuFlyout(this.toggle().nativeElement);
      onCleanup(() => flyout.destroy());
    });
  }
}
