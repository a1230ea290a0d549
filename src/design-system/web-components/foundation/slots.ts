/** The slot through which an element shows its content. Without native slots, it is a marked element in the content. */
function findSlot(element: Element): Element | undefined {
  if (!element.shadowRoot) return undefined;
  const fallback = `.sc-${element.tagName.toLowerCase()}-s`;
  return element.shadowRoot.querySelector('slot') ?? element.querySelector(fallback) ?? undefined;
}

function isSlotNode(node: Node): node is HTMLSlotElement {
  return node instanceof Element && node.tagName.toLowerCase() === 'slot';
}

/** The nodes an element shows through its slot; a slot among them stands for its own nodes. */
export function collectSlottedNodes(element: Element, slot = findSlot(element), collected: Node[] = []): Node[] {
  if (!slot) return [];
  if (!isSlotNode(slot)) {
    collected.push(...slot.childNodes);
    return collected;
  }
  for (const node of slot.assignedNodes()) {
    if (isSlotNode(node)) collectSlottedNodes(element, node, collected);
    else collected.push(node);
  }
  return collected;
}

/** Calls back whenever children or texts in the slotted content change, until the returned function is called. */
export function watchSlotContent(element: Element, callback: () => void): () => void {
  const slot = findSlot(element);
  const observer = new MutationObserver(() => callback());
  if (slot) {
    const content = isSlotNode(slot) ? element : slot;
    observer.observe(content, { childList: true, characterData: true, subtree: true });
  }
  return () => observer.disconnect();
}
