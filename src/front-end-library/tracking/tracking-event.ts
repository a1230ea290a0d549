/** One thing that a customer did or saw, as the analytics know it. */
export class TrackingEvent {
  constructor(
    readonly action?: string | null,
    readonly location?: string | null,
    readonly category?: string | null,
    readonly label?: string | null,
    /** "selfCared" when the customer confirmed a change. */
    readonly interactionType?: string,
  ) {}
}
