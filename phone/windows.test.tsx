// What gives way to another window must come back as she left it. On an iPhone nothing of it is seen meanwhile.
import { useRef, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Dialog } from '@/components/overlays/Dialog';
import { Text, TextInput } from '@/components/Text';

import { Phone } from './phone';

/**
 * The text lives in this component's own state, so it lasts only while the field stays mounted.
 * That is how the test can tell a dialog that was hidden from one that was built anew.
 */
function NameField() {
  const [name, setName] = useState('');
  return <TextInput aria-label="Name" value={name} onChangeText={setName} style={{ height: 50 }} />;
}

function Page({ isNested }: { isNested: boolean }) {
  const ref = useRef<BottomSheetRef>(null);
  // One element for both cases, placed either inside the dialog or after it; the button reaches it
  // through the same ref.
  const sheet = (
    <BottomSheetNew ref={ref} label="Cities">
      <Text>Surat</Text>
    </BottomSheetNew>
  );
  return (
    <SafeAreaProvider>
      <Dialog visible title="About you" actions={[{ label: 'City', onPress: () => ref.current?.show() }]}>
        <NameField />
        {isNested && sheet}
      </Dialog>
      {!isNested && sheet}
    </SafeAreaProvider>
  );
}

test.each([
  ['beside', false],
  ['within', true],
])('a dialog gives way to a sheet %s it, and comes back with what she typed', async (_, isNested) => {
  const phone = new Phone(<Page isNested={isNested} />);
  await phone.type('Name', 'Asha');
  await phone.press('City');
  await phone.sees('Surat');
  // With the sheet up, the dialog's title must not be found at all, so the search itself has to
  // fail with this message.
  await expect(phone.sees('About you')).rejects.toThrow('Nothing says');
  await phone.press('Close');
  await phone.sees('About you');
  // Fails if giving way unmounted the field, since its state would start again from an empty name.
  await phone.sees('Asha');
  expect(phone.takeFaults()).toEqual([]);
  phone.switchOff();
});
