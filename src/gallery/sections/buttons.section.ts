/*
 * Shows three button styles side by side and two of them again disabled. The component brings no
 * styles of its own, so the look depends on the page's classes, and no button does anything when
 * pressed.
 */
import { Component } from '@angular/core';

@Component({
  selector: 'care-buttons-section',
  template: `
    <div class="examples">
      <div class="buttons">
        <button type="button" class="button">Auftrag bestätigen</button>
        <button type="button" class="button button--secondary">Zurück</button>
        <button type="button" class="button button--link">Später aktivieren</button>
      </div>
      <h3>Disabled</h3>
      <div class="buttons">
        <button type="button" class="button" disabled>Weiter</button>
        <button type="button" class="button button--secondary" disabled>Zurück</button>
      </div>
    </div>
  `,
})
export default class ButtonsSection {}
