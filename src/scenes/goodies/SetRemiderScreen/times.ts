export const slots = {
  morning: ['6:00', '7:00', '8:00', '9:00', '10:00', '11:00', '12:00'],
  afternoon: ['13:00', '14:00', '15:00', '16:00', '17:00'],
  evening: ['18:00', '19:00', '20:00', '21:00'],
  night: ['22:00', '23:00', '24:00'],
};

export type Slot = keyof typeof slots;
/** In each slot the hours that she has chosen, in the order of her choice. */
export type Selection = Record<Slot, string[]>;

export const names = Object.keys(slots) as Slot[];
export const nothing: Selection = { morning: [], afternoon: [], evening: [], night: [] };

export const timesOf = (selection: Selection) => names.flatMap((slot) => selection[slot]);

/** Reads what is stored; what can't be read is no choice. */
export function readSelection(text: string): Selection {
  try {
    const stored = JSON.parse(text) as Partial<Record<Slot, unknown>> | null;
    const chosen = (slot: Slot) => {
      const times = stored?.[slot];
      return Array.isArray(times) ? times.filter((time) => slots[slot].includes(time)) : [];
    };
    return Object.fromEntries(names.map((slot) => [slot, chosen(slot)])) as Selection;
  } catch {
    return nothing;
  }
}

export const toggled = (selection: Selection, slot: Slot, time: string): Selection => ({
  ...selection,
  [slot]: selection[slot].includes(time)
    ? selection[slot].filter((each) => each !== time)
    : [...selection[slot], time],
});
