/*
 * Holds an object outside React and tells its subscribers of each change, so that components
 * reading it through `useLive` are drawn anew.
 */
import { useSyncExternalStore } from 'react';

/** A value that outlives the screens which show it. */
export class LiveValue<T extends object> {
  private listeners = new Set<() => void>();

  constructor(private value: T) {}

  get = (): T => this.value;

  set = (change: Partial<T>) => {
    // A new object each time: `useSyncExternalStore` compares by identity and would miss a change
    // made in place.
    this.value = { ...this.value, ...change };
    this.listeners.forEach((listener) => listener());
  };

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };
}

export const useLive = <T extends object>(live: LiveValue<T>): T =>
  useSyncExternalStore(live.subscribe, live.get);
