/** A class map with that one class set. */
export function classFlag(name?: string): Record<string, boolean> {
  return name ? { [name]: true } : {};
}
