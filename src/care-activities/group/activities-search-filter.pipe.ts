import { Pipe, PipeTransform } from '@angular/core';
import { Activity } from '@care-core';

/** Keeps the activities whose title or details hold a term, in any case. */
@Pipe({ name: 'careActivitiesSearchFilter' })
export class ActivitiesSearchFilterPipe implements PipeTransform {
  transform(activities: Activity[] | null | undefined, term?: string | null): Activity[] {
    if (!activities || !term) return activities ?? [];

    const holdsTerm = (text?: string) => text?.toLowerCase().includes(term.toLowerCase());
    return activities.filter(({ title, details }) => holdsTerm(title) || holdsTerm(details));
  }
}
