import { Directive, ElementRef, inject, Input } from '@angular/core';
import type { FlipDirection, IconName } from '@vyn/icon';
import type { Attribute } from './attribute';

export type { IconName };

/** Like the directives that are generated for all other elements: the compiler knows each icon by its name. */
@Directive({ selector: 'vyn-icon' })
export class VynIcon {
  private readonly element = inject(ElementRef).nativeElement;

  @Input({ required: true }) set iconName(value: IconName) {
    this.element.iconName = value;
  }
  @Input() set colorClass(value: string) {
    this.element.colorClass = value;
  }
  @Input() set size(value: Attribute<1 | 2 | 3 | 4 | 5 | 6>) {
    this.element.size = value;
  }
  @Input() set flip(value: FlipDirection) {
    this.element.flip = value;
  }
  @Input() set hidden(value: Attribute<boolean>) {
    this.element.hidden = value;
  }
  @Input() set srHint(value: string | undefined) {
    this.element.srHint = value;
  }
}
