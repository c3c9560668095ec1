import type { Focus } from './types';

const page = (globalThis as { document?: Document }).document;

const isElement = (value: unknown): value is HTMLElement =>
  typeof HTMLElement !== 'undefined' && value instanceof HTMLElement;

export const focus: Focus = {
  setReachable(view, isReachable) {
    const element: unknown = view;
    if (isElement(element)) element.inert = !isReachable;
  },
  save() {
    const control = page?.activeElement;
    return () => {
      const isLost = page?.activeElement == null || page.activeElement === page.body;
      if (isLost && isElement(control)) control.focus({ preventScroll: true });
    };
  },
  moveInto(view, onEscape) {
    const layer: unknown = view;
    if (!isElement(layer)) return () => undefined;

    const covered: HTMLElement[] = [];
    for (const element of layer.parentElement?.children ?? []) {
      if (element === layer) break;
      if (isElement(element) && !element.inert) covered.push(element);
    }
    covered.forEach((element) => (element.inert = true));
    if (!layer.contains(document.activeElement)) {
      layer.tabIndex = -1;
      layer.style.outline = 'none';
      layer.focus({ preventScroll: true });
    }
    const onKey = (event: KeyboardEvent) => {
      if (!onEscape || event.key !== 'Escape' || event.isComposing) return;
      event.stopPropagation();
      onEscape();
    };
    layer.addEventListener('keydown', onKey);
    return () => {
      layer.removeEventListener('keydown', onKey);
      covered.forEach((element) => (element.inert = false));
    };
  },
};
