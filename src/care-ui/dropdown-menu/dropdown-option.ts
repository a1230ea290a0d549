export interface DropdownOptionModel {
  value: string;
  /** Shown as it stands: translated already, and never read as markup. */
  label: string;
  selected?: boolean;
  disabled?: boolean;
}
