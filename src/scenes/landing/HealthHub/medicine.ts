/*
 * Reads the one medicine kept in the phone's store, where each field has a key of its own and is
 * stored as text, and turns it into a typed record.
 */
import { LocalStore } from '@/platform/stores';

export interface Medicine {
  name: string;
  description: string;
  selectedValue: string;
  pills: number;
  times: string[];
  isCardDisabled: boolean;
}

/**
 * The value before the store is read: covered, with an empty list for times so that the card can
 * still map over it.
 */
export const noMedicine: Medicine = {
  name: '',
  description: '',
  selectedValue: '',
  pills: 0,
  times: [],
  isCardDisabled: true,
};

/**
 * The order has to match the destructuring in readMedicine, and the spelling has to match what is
 * stored, "SeletedTime" included.
 */
const keys = [
  'MedicineName',
  'MedicineDescription',
  'selectedValue',
  'pills',
  'SeletedTime',
  'isCardMedicineDisabled',
];

/** The medicine that is stored on the phone. Throws when the store fails or holds what can't be read. */
export async function readMedicine(): Promise<Medicine> {
  const [name = '', description = '', selectedValue = '', pills = '', times, isDisabled] = await Promise.all(
    keys.map((key) => LocalStore.get(key)),
  );
  const stored: unknown = JSON.parse(times || '[]');
  // Text that doesn't start with a number gives 0 pills. Only a stored "false" uncovers the card;
  // a missing value counts as true.
  return {
    name,
    description,
    selectedValue,
    pills: parseInt(pills, 10) || 0,
    times: Array.isArray(stored) ? stored.filter((time) => typeof time === 'string') : [],
    isCardDisabled: JSON.parse(isDisabled || 'true') !== false,
  };
}
