/** Each field holds the whole weight or height in its own unit, as text. */
export type Weight = Record<'weight' | 'w_stone' | 'w_lbs', string>;
export type Height = Record<'h_cm' | 'h_ft' | 'h_in', string>;

type Conversions<Unit extends string> = {
  [Edited in Unit]: { [Other in Exclude<Unit, Edited>]: (x: number) => number };
};

const weights: Conversions<keyof Weight> = {
  weight: { w_lbs: (kg) => kg * 2.20462, w_stone: (kg) => kg / 6.35029 },
  w_lbs: { weight: (lbs) => lbs / 2.20462, w_stone: (lbs) => lbs / 14 },
  w_stone: { weight: (st) => st * 6.35029, w_lbs: (st) => st * 14 },
};
const heights: Conversions<keyof Height> = {
  h_cm: { h_ft: (cm) => cm * 0.0328084, h_in: (cm) => cm * 0.393701 },
  h_ft: { h_cm: (ft) => ft * 30.48, h_in: (ft) => ft * 12 },
  h_in: { h_cm: (inches) => inches * 2.54, h_ft: (inches) => inches * 0.0833333 },
};

/** What she typed into one field, with the others in step; without a number they are empty. */
const reflect =
  <Unit extends string>(conversions: Conversions<Unit>) =>
  (unit: Unit, typed: string): Record<Unit, string> => {
    const value = Number.parseFloat(typed);
    const others = Object.entries<(x: number) => number>(conversions[unit]).map(([other, convert]) => [
      other,
      Number.isNaN(value) ? '' : convert(value).toFixed(2),
    ]);
    return { ...Object.fromEntries(others), [unit]: typed } as Record<Unit, string>;
  };

export const reflectWeight = reflect(weights);
export const reflectHeight = reflect(heights);

export const noWeight: Weight = { weight: '', w_stone: '', w_lbs: '' };
export const noHeight: Height = { h_cm: '', h_ft: '', h_in: '' };

/** A measure of nothing is none. */
export const isGiven = (text: string) => Number.parseFloat(text) > 0;

export interface Bmi {
  /** With two decimals. */
  bmi: string;
  bmiStatus: 'good' | 'bad' | 'low';
}

export function calculateBMI({ weight }: Weight, { h_cm }: Height): Bmi {
  const metres = Number.parseFloat(h_cm) / 100;
  const bmi = (Number.parseFloat(weight) / metres ** 2).toFixed(2);
  return { bmi, bmiStatus: Number(bmi) <= 18.5 ? 'bad' : Number(bmi) < 25 ? 'good' : 'low' };
}
