import { reportError } from '@/platform/reporting';

type Listener = (payload: never) => void;

const listeners = new Map<string, Set<Listener>>();

/** Tells screens of changes that others made. The names are in `AppKeys`; each payload is one object. */
export const EventBus = {
  /** Listens until the function that it returns is called. */
  on<Payload extends object>(name: string, listener: (payload: Payload) => void): () => void {
    const own = listeners.get(name) ?? new Set();
    listeners.set(name, own.add(listener));
    return () => own.delete(listener);
  },

  emit(name: string, payload: object) {
    for (const listener of [...(listeners.get(name) ?? [])]) {
      try {
        (listener as (payload: object) => void)(payload);
      } catch (error) {
        reportError(error);
      }
    }
  },
};
