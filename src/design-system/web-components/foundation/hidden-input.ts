/** A form does not see into shadow roots: this input stands beside one and carries the element's value. */
export function addHiddenInput(element: Element): HTMLInputElement {
  const input = document.createElement('input');
  input.type = 'hidden';
  return element.appendChild(input);
}

/** Without a name, the form submits nothing for it. */
export function updateHiddenInput(input: HTMLInputElement, name: string | undefined, value: string): void {
  input.value = value;
  if (name) input.name = name;
  else input.removeAttribute('name');
}
