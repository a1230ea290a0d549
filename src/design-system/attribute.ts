/** A value as templates may write it: [max]="5" or max="5", [open]="true" or just open. */
export type Attribute<Value> = Value | (Value extends number ? `${Value}` : Value extends true ? '' : never);
