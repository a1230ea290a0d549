/*
 * Draws the gallery's sections, each under a heading that links to its own page. The route
 * parameters become a signal, the resource loads anew when they change, and the template puts each
 * loaded component into an outlet.
 */
import { NgComponentOutlet } from '@angular/common';
import { Component, inject, resource, ViewEncapsulation } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute, RouterLink } from '@angular/router';
import { sections } from './sections';

/** Every building block in its states, for the eye and the browser tests: all sections, or the one in the address. */
@Component({
  selector: 'care-gallery',
  imports: [NgComponentOutlet, RouterLink],
  template: `
    @for (section of shown.value(); track section.name) {
      <section>
        <h2 class="container">
          <a [routerLink]="['/gallery', section.name]">{{ section.name }}</a>
        </h2>
        <ng-container *ngComponentOutlet="section.component" />
      </section>
    }
  `,
  styles: `
    care-gallery {
      > section > h2 {
        padding-block: var(--space-6) var(--space-2);

        > a {
          display: block;
          padding-block: var(--space-2);
        }
      }

      /* A white block with examples under each other */
      .examples {
        display: grid;
        grid-template-columns: minmax(0, 1fr);
        gap: var(--space-4);
        margin-bottom: var(--space-2);
        padding: var(--space-5) max(var(--edge), (100% - var(--container, 100%)) / 2);
        background: var(--sheet);
      }
    }
  `,
  encapsulation: ViewEncapsulation.None,
})
export class GalleryComponent {
  /**
   * `requireSync` holds because the route's parameters emit as soon as they are subscribed to; a
   * source that emitted later would make `toSignal` throw.
   */
  protected readonly shown = resource({
    params: toSignal(inject(ActivatedRoute).params, { requireSync: true }),
    // Without a section in the address all entries pass the filter; with "tabs" just that one
    // does, and no other module is imported. An unknown name gives an empty list and so an empty
    // page. `Promise.all` keeps the order of the table, but one failed import fails the whole
    // list.
    loader: ({ params: { section } }) =>
      Promise.all(
        Object.entries(sections)
          .filter(([name]) => !section || name === section)
          .map(async ([name, load]) => ({ name, component: (await load()).default })),
      ),
  });
}
