/*
 * Moves the browser's focus into a layer and back. `moveInto` shuts off what lies beneath the
 * layer and returns how to open it again; `save` is called before that, while the old control
 * still has the focus.
 */
import type { Focus } from './types';

const page = (globalThis as { document?: Document }).document;

const isElement = (value: unknown): value is HTMLElement =>
  typeof HTMLElement !== 'undefined' && value instanceof HTMLElement;

const TITLES = 'h1, h2, h3, h4, h5, h6, [role="heading"]';

/** A layer without a name is called by its title; a menu, by the button that opened it. */
function nameLayer(layer: HTMLElement) {
  // An empty string counts as a name; just a missing attribute is filled in.
  if (layer.ariaLabel !== null) return;
  const title = layer.querySelector(TITLES)?.textContent;
  layer.ariaLabel = title ?? document.activeElement?.ariaLabel ?? null;
}

function setReachable(element: unknown, isReachable: boolean) {
  if (!isElement(element)) return;
  element.inert = !isReachable;
  element.ariaHidden = isReachable ? null : 'true';
}

export const focus: Focus = {
  setReachable,
  save() {
    const control = page?.activeElement;
    return () => {
      // Focus that has meanwhile gone to another control is left there; it is given back only if
      // it fell to the page itself.
      const isLost = page?.activeElement == null || page.activeElement === page.body;
      if (isLost && isElement(control)) control.focus({ preventScroll: true });
    };
  },
  moveInto(view) {
    const layer: unknown = view;
    if (!isElement(layer)) return () => undefined;
    // Comes before the focus moves, because a menu borrows the label of the button that still has
    // it.
    nameLayer(layer);

    const covered: HTMLElement[] = [];
    for (const element of layer.parentElement?.children ?? []) {
      // Siblings after the layer are drawn above it by default, so they stay reachable.
      if (element === layer) break;
      // What is already inert belongs to someone else's closing; listing it would make the answer
      // below open it too early.
      if (isElement(element) && !element.inert) covered.push(element);
    }
    covered.forEach((element) => setReachable(element, false));
    if (!layer.contains(document.activeElement)) {
      // Without a tab index a plain element cannot take the focus; -1 allows it from code but
      // keeps it out of the tab order.
      layer.tabIndex = -1;
      layer.style.outline = 'none';
      layer.focus({ preventScroll: true });
    }
    return () => covered.forEach((element) => setReachable(element, true));
  },
};
