type Listeners<Payload extends unknown[]> = Set<(...payload: Payload) => void>;

/** Events by name, and who listens to each: whatever tells others something has one. */
export class Emitter<Events extends Record<string, unknown[]>> {
  private readonly all = new Map<keyof Events, unknown>();

  private listeners<Name extends keyof Events>(event: Name) {
    return this.all.get(event) as Listeners<Events[Name]> | undefined;
  }

  /** Returns what ends the listening. */
  on<Name extends keyof Events>(event: Name, listener: (...payload: Events[Name]) => void) {
    const listeners: Listeners<Events[Name]> = this.listeners(event) ?? new Set();
    this.all.set(event, listeners.add(listener));
    return (): void => {
      listeners.delete(listener);
      if (listeners.size === 0 && this.all.get(event) === listeners) this.all.delete(event);
    };
  }

  emit<Name extends keyof Events>(event: Name, ...payload: Events[Name]): void {
    this.listeners(event)?.forEach((listener) => listener(...payload));
  }
}
